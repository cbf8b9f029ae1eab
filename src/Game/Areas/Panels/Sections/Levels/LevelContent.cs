using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Areas.Panels.Sections.Levels;

/// <summary>A row whose bar fills from the last rank's cap to this rank's.</summary>
public abstract class LevelContent(UpdateAreaType kind) : UpgradeContent(kind)
{
    public Slider progressSli = null!;
    public Label progressT = null!;

    protected override int Cap => CapOf(context.rankConfig);
    protected BuildingLevel? Row => AreaRows.Level(AreaID, Level);

    /// <summary>Null at the cap.</summary>
    protected BuildingLevel? NextRow => Level < Cap ? AreaRows.Level(AreaID, Level + 1) : null;

    protected abstract int CapOf(BuildingRank rank);

    protected override void DrawLevel()
    {
        int start = CapOf(context.lastRankConfig);
        MoveBar(progressSli, Cap > start ? (float)(Level - start) / (Cap - start) : 1);
        progressT.Text = $"Lv {Level}/{Cap}";
    }
}

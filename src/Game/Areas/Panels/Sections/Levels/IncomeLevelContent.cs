using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Areas.Panels.Sections.Levels;

/// <summary>The income level: what each person pays.</summary>
public abstract class IncomeLevelContent() : LevelContent(UpdateAreaType.upgrade)
{
    public Label nameT = null!;

    /// <summary>What the next level adds.</summary>
    [Node("valueT")] public Label nextStageAddT = null!;

    private readonly Shown<double> gain = new();

    protected override int Level => context.levelSaveData.incomeLevel;

    /// <summary>What this income is called, translated.</summary>
    protected abstract string Caption { get; }

    public override void Refresh()
    {
        base.Refresh();
        // The boosts change it while the level stays.
        double more = Gain();
        if (context.View == AreaPanelView.Levels && gain.Changes(more))
            nextStageAddT.Text = more > 0 ? "<sprite name=Coin> +" + NumberSuffix.GetDoubleString(more) : "";
    }

    protected override int CapOf(BuildingRank rank) => rank.IncomeLevelMax;

    protected override bool CanUpgrade(out double cost) => TrainingUtil.CanUpgradeIncome(Data, AreaID, out cost);

    protected override void Upgrade() => TrainingUtil.UpgradeIncome(Data, AreaID);

    protected override void DrawLevel()
    {
        base.DrawLevel();
        icon.Sprite = AreaTexts.Icon(AreaID);
        nameT.Text = Caption;
    }

    private double Gain() => Row is { } row && NextRow is { } next
        ? IncomeUtil.Boosted(AreaRows.Coins(next.Income) - AreaRows.Coins(row.Income), AreaID, calc_boost: true)
        : 0;
}

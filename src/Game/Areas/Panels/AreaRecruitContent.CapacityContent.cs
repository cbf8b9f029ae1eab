using Kelvory.Game.Areas.Panels.Sections.Levels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class AreaRecruitContent
{
    /// <summary>The speed level of the recruitment office, which is how many people the map holds.</summary>
    public sealed class CapacityContent() : LevelContent(UpdateAreaType.powerUp)
    {
        /// <summary>How many more people the next level allows.</summary>
        [Node("valueT")] public Label nextStageAddT = null!;

        protected override int Level => context.levelSaveData.speedLevel;

        protected override int CapOf(BuildingRank rank) => rank.SpeedLevelMax;

        protected override bool CanUpgrade(out double cost) => TrainingUtil.CanUpgradeSpeed(Data, AreaID, out cost);

        protected override void Upgrade() => TrainingUtil.UpgradeSpeed(Data, AreaID);

        protected override void DrawLevel()
        {
            base.DrawLevel();
            nextStageAddT.Text = NextRow?.Speed - Row?.Speed is > 0 and var more ? $"<sprite name=人数> +{more}" : "";
        }
    }
}

/*
 * Shows the seconds that one training takes, and supplies LevelContent with the speed level, its
 * cap, the price check and the purchase.
 */
using Kelvory.Game.Areas.Panels.Sections.Levels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>The speed level of a camp: how long one training takes.</summary>
    public sealed class SpeedContent() : LevelContent(UpdateAreaType.powerUp)
    {
        [Node("valueT")] public Label speedT = null!;

        private readonly Shown<float> seconds = new();

        protected override int Level => context.levelSaveData.speedLevel;

        public override void Refresh()
        {
            base.Refresh();
            // The boost rate can change without a new level, so the product is what is compared: a
            // row speed of 8 at a rate of 0.5 gives 4.0s. Without a row the time is 0.
            if (seconds.Changes((Row?.Speed ?? 0) * FactoryBoost.It.GetSpeedRate(AreaID)))
                speedT.Text = $"{seconds.Values:f1}s";
        }

        protected override int CapOf(BuildingRank rank) => rank.SpeedLevelMax;

        protected override bool CanUpgrade(out double cost) => TrainingUtil.CanUpgradeSpeed(Data, AreaID, out cost);

        protected override void Upgrade() => TrainingUtil.UpgradeSpeed(Data, AreaID);
    }
}

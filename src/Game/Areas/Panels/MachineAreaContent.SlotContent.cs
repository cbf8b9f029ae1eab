/*
 * Draws a camp's bought slots as a grid of toggles, and supplies UpgradeContent with the level,
 * the cap, the price check and the purchase. The level is simply the number of saved slots.
 * DrawLevel reuses the toggles in items from camp to camp.
 */
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Areas.Panels.Sections.Levels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>The training slots of a camp: a mark for each that the rank allows, lit once it is bought.</summary>
    public sealed class SlotContent() : UpgradeContent(UpdateAreaType.addSlot)
    {
        private const int MostLargeMarks = 14;

        private static readonly Vector2 LargeMark = new(50, 35);
        private static readonly Vector2 SmallMark = new(40, 30);

        [Node("nameT")] public Label slotT = null!;
        public GridGroup grid = null!;
        public Toggle slotItemPrefab = null!;

        private readonly List<Toggle> items = [];

        /// <summary>The row's button, which buys a slot.</summary>
        public Button btnAddSlot => btnFuncUpgrade.button;

        protected override int Level => context.levelSaveData.slots.Count;
        protected override int Cap => context.rankConfig.SlotLevelMax;

        protected override bool CanUpgrade(out double cost) => TrainingUtil.CanUpgradeSlot(Data, AreaID, out cost);

        protected override void Upgrade() => TrainingUtil.UpgradeSlot(Data, AreaID);

        protected override void DrawLevel()
        {
            slotT.Text = LanguageConfig.Format("训练位描述", Level);
            grid.CellSize = Cap <= MostLargeMarks ? LargeMark : SmallMark;
            // The larger of the two, so that slots beyond the cap would still get a mark.
            int count = Math.Max(Level, Cap);
            while (items.Count < count)
                items.Add(slotItemPrefab.Copy(grid.Object));
            // Toggles are added but never removed. With 10 left from another camp, a cap of 6 and
            // 4 slots, items 0 to 3 are lit, 4 and 5 unlit, and 6 to 9 hidden.
            for (int i = 0; i < items.Count; i++)
            {
                items[i].Object.Active = i < count;
                items[i].SetQuietly(i < Level);
            }
        }
    }
}

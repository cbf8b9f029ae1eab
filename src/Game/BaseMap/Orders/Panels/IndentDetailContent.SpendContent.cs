/*
 * Shows what soldiers an order needs, in the full order view and in the small widget, which share
 * this class with different row layouts. Refresh hands each requirement to the row of the same
 * index, and the row rewrites itself only if its values differ from the last ones. A row whose
 * camp level is not reached offers a button that leads to a camp of that line. Init wires those
 * buttons and belongs before use by the player.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

public sealed partial class IndentDetailContent
{
    /// <summary>The soldiers that an order asks for, one row a line, and how many have boarded.</summary>
    [Record]
    public sealed class SpendContent
    {
        private static readonly string[] TierWords = ["初级", "中级", "高级", "终级"];
        private static readonly string[] LineWords = ["战士", "射手", "盾兵"];

        public List<SpendItem> items = [];

        /// <summary>
        /// Levels count from 1, so level 2 takes "中级". The line words must stand in the order of
        /// the enum from Warrior on. An index outside a table gives null, which adds nothing to the
        /// key that LL looks up.
        /// </summary>
        public static string SoldierName(SoldierType type, int level) =>
            LL(TierWords.ElementAtOrDefault(level - 1) + LineWords.ElementAtOrDefault(type - SoldierType.Warrior));

        public void Init()
        {
            // The line is read at the click, so the button follows whatever requirement the row
            // shows by then.
            foreach (var item in items)
                item.btnNoAchieved?.Clicked += () => OnGoto(item.Line);
        }

        /// <summary>May be called in every frame: it writes only the rows that have changed.</summary>
        /// <param name="currentIndent">The order.</param>
        /// <param name="discount">Shows the numbers as the discount would leave them.</param>
        /// <param name="inMainContent">The short form of the home screen's widget.</param>
        public void Refresh(Indent currentIndent, bool discount, bool inMainContent)
        {
            for (int i = 0; i < items.Count; i++)
            {
                // With two requirements and three rows, the third row is hidden. Requirements
                // beyond the last row are not shown.
                items[i].go.Active = i < currentIndent.requires.Count;
                if (items[i].go.Active)
                    items[i].Show(currentIndent.requires[i], discount, inMainContent);
            }
        }

        /// <summary>Goes to the line's highest camp that is built or on offer.</summary>
        private static void OnGoto(SoldierType line)
        {
            var camps = TrainingUtil.GetTrainingLine(line).Select(id => Factory.It?.machines.GetValueOrDefault(id));
            // Ids without a machine, or a missing factory, give null and fail the pattern. If no
            // camp qualifies, the method returns before closing anything, so the order panel stays
            // open.
            if (camps.LastOrDefault(area => area is { Object.Active: true }) is not { } camp)
                return;
            UIManager.It.Close<IndentCenterContent>();
            camp.OnClick();
        }

        [Record]
        public sealed class SpendItem
        {
            [Node(".")] public SceneObject go = null!;
            public Image icon = null!;
            public Label titleT = null!;
            [Optional] public Label? countT;
            [Optional] public Slider? slider;
            [Optional] public Label? sliderT;
            [Optional] public Button? btnNoAchieved;
            [Optional] public SceneObject? finishTag;

            /// <summary>
            /// The values last written. Line is read back from here, so it means something only
            /// after the first Show.
            /// </summary>
            private readonly Shown<(int Line, int Tier, int Floor, int Done, int Wanted, bool HasCamp)> shown = new();

            public SoldierType Line => (SoldierType)shown.Values.Line;

            public void Show(IndentRequire require, bool discount, bool isShort)
            {
                var (line, tier, done) = (require.require_product_type, require.require_level, require.completeNum);
                int wanted = discount ? Discounted(require.require_num) : require.require_num;
                bool hasCamp = SoldierLevelIsAchieved(line, tier);
                if (!shown.Changes(((int)line, tier, require.require_product_property_value, done, wanted, hasCamp)))
                    return;

                icon.Sprite = SpriteHelper.GetSprite($"mission_icn_type{(int)line}", SpriteHelper.AtlasType.Indent);
                string floor = FloorText(require), locked = $"({LL("未解锁")})";
                // The short form gives "3/10", in red with the locked note if the camp level is
                // not reached. The full form names the soldier and reddens only the note. Trim
                // drops the space left by an empty floor text.
                titleT.Text = (isShort, hasCamp) switch
                {
                    (true, true) => $"{floor} {done}/{wanted}".Trim(),
                    (true, false) => Red($"{floor} {done}/{wanted} {locked}".Trim()),
                    (false, true) => $"{SoldierName(line, tier)} {floor}",
                    (false, false) => $"{SoldierName(line, tier)} {floor} {Red(locked)}",
                };
                countT?.Text = $"x{wanted}";
                // Nothing wanted counts as full, which also avoids a division by zero. The cast
                // keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
                slider?.Value = wanted > 0 ? (float)done / wanted : 1;
                sliderT?.Text = $"{done}/{wanted}";
                finishTag?.Active = done >= wanted;
                btnNoAchieved?.Object.Active = !hasCamp;
            }

            private static string Red(string text) => ColorHelper.SetColor(text, ColorHelper.text_red);

            private static string FloorText(IndentRequire require) =>
                require.require_product_property_type is var kind and not SoldierPropertyType.None
                    ? LanguageConfig.Format("({0}不低于{1})", LL($"{kind}"), require.require_product_property_value)
                    : "";
        }
    }
}

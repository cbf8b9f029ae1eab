/*
 * Shows the preview, price and building time of a camp that has no rank yet, and builds it on a
 * click. Refresh relies on context.View, so the panel's base Draw must have run first. DrawOffer
 * runs only for a new area or era, while the colour of the price is set at each visible refresh.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>The offer to build a camp: how it will look, what it costs and how long it takes.</summary>
    public sealed class UnlockContent : AreaSection
    {
        public Image icon = null!;
        public SceneObject timeContent = null!;
        public Label timeT = null!;
        public FuncButton btnUpgrade = null!;

        private readonly Shown<(int Area, int Era)> shown = new();
        /// <summary>
        /// Kept from DrawOffer so that Refresh can recolour the price when only the coins have
        /// changed.
        /// </summary>
        private double cost;

        public override void Init(RankedAreaContent context)
        {
            base.Init(context);
            btnUpgrade.AddListener(Build);
        }

        public override void Refresh()
        {
            Object.Active = context.View == AreaPanelView.Unlock;
            if (!Object.Active)
                return;
            if (shown.Changes((AreaID, Data.EvolutionLv.Value)))
                DrawOffer(shown.Values.Era);
            btnUpgrade.spendItem.countT.Color = ColourOf(cost);
        }

        private void DrawOffer(int era)
        {
            var row = context.baseConfig;
            var byEra = row.OverridePreviewIcons;
            // Icons start at era 1, and the last one serves all later eras: with 3 icons, era 5
            // takes index 2. Era 0 or an empty list gives index -1 and so null, and the row's
            // general icon is used.
            string? preview = byEra.ElementAtOrDefault(Math.Min(era, byEra.Count) - 1);
            icon.Sprite = SpriteHelper.GetSprite(string.IsNullOrEmpty(preview) ? row.PreviewIcon : preview);
            timeContent.Active = row.NeedSpendTime > 0;
            timeT.Text = Time.TimeString(row.NeedSpendTime);
            cost = row.NeedSpendCoin == "" ? 0 : AreaRows.Coins(row.NeedSpendCoin);
            if (cost > 0)
                btnUpgrade.SetSubText(NumberSuffix.GetDoubleString(cost));
            else
                btnUpgrade.HideSubContent();
        }

        private void Build()
        {
            // Unlock itself decides whether the camp can be built; a refusal leaves the panel
            // open.
            bool isPaid = TrainingUtil.Unlock(Data, AreaID, free: false);
            Sounds.Play(isPaid ? "amb_building_start" : "ui_popup_common_click_failed");
            if (isPaid)
                context.Panel.Close();
        }
    }
}

/*
 * Offers the step to the next rank, or shows the one under way. Refresh must run before the panel
 * chooses its view, because RankedAreaContent.Draw reads this section's Object.Active right after
 * it. A running upgrade is then drawn by progressContent; otherwise RefreshOffer asks TrainingUtil
 * for the result, price and time. The fields caps and offer hold what was last drawn, so that
 * labels are rebuilt only on a change. A click ends in Upgrade, which redraws the panel.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Areas.Rules.TrainingUtil.CanUpgradeRankResult;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>
    /// The next rank, once all levels of this one are bought: the caps that it raises, and below them its price, what
    /// blocks it, or its countdown.
    /// </summary>
    public sealed class RankContent : AreaSection
    {
        public Label stateT = null!;
        public Label rank1 = null!;
        public Label rank2 = null!;
        public PropertyItemContent propertyContent = null!;

        /// <summary>Holds the button and the time, or the tip that replaces them.</summary>
        public SceneObject btnUpgradeContent = null!;

        public FuncButton btnUpgrade = null!;
        public FuncButton.SpendItem spendItem1 = new();
        public FuncButton.SpendItem spendItem2 = new();
        public SceneObject timeContent = null!;
        public Label timeT = null!;
        public SceneObject tipsContent = null!;
        public Label tipsT = null!;

        /// <summary>How to get what the tip asks for.</summary>
        public Label adviceT = null!;

        public CountdownContent progressContent = null!;

        private readonly Shown<(int Area, int Rank)> caps = new();
        private readonly Shown<Offer> offer = new();

        public override void Init(RankedAreaContent context)
        {
            base.Init(context);
            btnUpgrade.AddListener(Upgrade);
        }

        public override void Refresh()
        {
            var record = context.rankSaveData;
            bool isRunning = record.rank_upgrading;
            // A running upgrade keeps the section open whatever the progress. Otherwise it takes a
            // next rank and a progress of at least 1, so 0.95 still leaves the levels on view.
            Object.Active = isRunning
                || (context.nextRankConfig != null && TrainingUtil.RankFinishProgress(Data, AreaID) >= 1);
            progressContent.Object.Active = isRunning;
            btnUpgradeContent.Active = !isRunning;
            if (!Object.Active)
                return;
            // The area is part of the key because the same instance moves between camps, and two
            // camps can share a rank. Without a next row the current one stands on both sides, so
            // AddCap finds no rise and adds nothing.
            if (caps.Changes((AreaID, record.rank)))
                DrawCaps(context.rankConfig, context.nextRankConfig ?? context.rankConfig);
            if (isRunning)
            {
                stateT.Text = LL("训练营_施工中");
                progressContent.Refresh();
            }
            else
            {
                RefreshOffer();
            }
        }

        private static void DrawPrice(FuncButton.SpendItem item, double price)
        {
            // A price of 0 hides its item, so an offer that costs only rank coins shows a single
            // price.
            item.go!.Active = price > 0;
            item.Set(NumberSuffix.GetDoubleString(price));
        }

        private static string NeedOf(int homeLevel) =>
            ColorHelper.SetColor($"{LL("Need")} {homeLevel}<sprite name=Star>", ColorHelper.text_red);

        private void DrawCaps(BuildingRank now, BuildingRank next)
        {
            rank1.Text = AreaTexts.Rank(caps.Values.Rank);
            rank2.Text = AreaTexts.Rank(caps.Values.Rank + 1);
            propertyContent.Clear();
            AddCap(LL("收益等级上限"), now.IncomeLevelMax, next.IncomeLevelMax, Sprites.Get("ty_icn_rank01"));
            AddCap(LL("容量等级上限"), now.SlotLevelMax, next.SlotLevelMax, Sprites.Get("ty_icn_rank02"));
            AddCap(context.SpeedCap.Name, now.SpeedLevelMax, next.SpeedLevelMax, context.SpeedCap.Icon);
        }

        private void AddCap(string name, int now, int next, Sprite icon)
        {
            // Only a cap that rises gets a line: 10 to 15 is shown, 10 to 10 is left out.
            if (now < next)
            {
                propertyContent.Show(
                    name, $"{now} <sprite name=arrow> {ColorHelper.SetColor($"{next}", ColorHelper.text_green)}", icon);
            }
        }

        private void RefreshOffer()
        {
            var result =
                TrainingUtil.CanUpgradeRank(Data, AreaID, out double coins, out int rankCoins, out long seconds);
            if (offer.Changes(new Offer(result, coins, rankCoins, seconds, context.rankConfig.NeedFactoryLevel)))
                DrawOffer(offer.Values);
            // State and colours are set on every call, outside the check above, because the
            // player's balance can change while the offer stays the same.
            stateT.Text = result == Seccess ? LL("训练营_升阶") : LL("训练营_本阶完成");
            spendItem1.countT.Color = ColourOf(coins);
            spendItem2.countT.Color =
                ColorHelper.CurrencyIsEnough(SaveMgr.It.InventoryCtrl.HasCountByID(TrainingUtil.RankCoinID, rankCoins));
        }

        private void DrawOffer(Offer next)
        {
            // Any result other than these two falls to the tip about the home level.
            bool isOpen = next.Result == Seccess, needsEra = next.Result == NeedAgeLevel;
            btnUpgrade.Object.Active = isOpen;
            timeContent.Active = isOpen && next.Seconds > 0;
            tipsContent.Active = !isOpen;
            tipsT.Text = needsEra ? ColorHelper.SetColor(LL("需要新的时代"), ColorHelper.text_red) : NeedOf(next.HomeLevel);
            adviceT.Text = needsEra ? LL("训练营_等新时代") : LL("训练营_星星来源");
            timeT.Text = Time.TimeString(next.Seconds);
            DrawPrice(spendItem1, next.Coins);
            DrawPrice(spendItem2, next.RankCoins);
            if (next.Coins > 0 || next.RankCoins > 0)
                btnUpgrade.ShowSubContent();
            else
                btnUpgrade.HideSubContent();
        }

        private void Upgrade()
        {
            // Asked again at the click, since the last drawn result may be out of date. A refusal
            // only adds a tip here: UpgradeRank is called either way, and its own answer picks the
            // sound.
            var result = TrainingUtil.CanUpgradeRank(Data, AreaID, out _, out _, out _);
            if (result != Seccess)
                UIManager.It.ShowTips(result == NeedFactoryLevel ? NeedOf(offer.Values.HomeLevel) : LL("当前等级已升满"));
            Sounds.Play(TrainingUtil.UpgradeRank(Data, AreaID) ? "amb_building_start" : "ui_popup_common_click_failed");
            context.RefreshView();
        }

        /// <summary>
        /// Compared by value in offer.Changes. Whatever DrawOffer draws has to be a member here, or
        /// a change in it would leave old text on the screen.
        /// </summary>
        private readonly record struct Offer(
            TrainingUtil.CanUpgradeRankResult Result, double Coins, int RankCoins, long Seconds, int HomeLevel);
    }
}

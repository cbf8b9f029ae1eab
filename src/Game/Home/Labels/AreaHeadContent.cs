/*
 * Turns an area's state into the one form of its label that fits. RefreshView computes an
 * AreaStatus, stops if neither it nor the language has changed, swaps the area's tap behaviour
 * when the home-level lock begins or ends, and lets the matching nested class fill its nodes and
 * return its root. That root replaces the one shown before; a status of None leaves no form
 * visible. Status describes the last refresh, so it may lag behind the game while the label is out
 * of sight.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using static Kelvory.Game.Home.Labels.AreaStatus;

namespace Kelvory.Game.Home.Labels;

/// <summary>Shows an <see cref="AreaStatus"/> in one of four forms.</summary>
public sealed class AreaHeadContent : Component
{
    private const float TipSeconds = 3;

    public CanUnlockUI canUnlockShow = null!;
    public StarTipsUI cantUnlockShow = null!;
    public CanUpgradeRankUI canUpgradeRankShow = null!;
    public UpgradeRankingUI upgradeRankingShow = null!;

    private SceneObject? lastShow;
    private SystemLanguage language;

    /// <summary>What it shows.</summary>
    public AreaStatus Status { get; private set; }

    public void RefreshView(Area area)
    {
        var status = Of(SaveMgr.It.mainFactory, area.AreaID);
        // For an area on sale, Have is the full price or 0, so coins rising from 300 to 400
        // against a price of 500 leave the status equal and cause no redraw. The language is
        // compared too because the texts are translated.
        if (status == Status && language == LanguageConfig.CurrentLanguage)
            return;
        // Must run before Status is overwritten: the old Kind tells whether a click override has
        // to be taken off.
        if (status.Kind == Step.NeedsHomeLevel)
            Lock(area);
        else if (Status.Kind == Step.NeedsHomeLevel)
            area.ResetClickFunc();
        (Status, language) = (status, LanguageConfig.CurrentLanguage);

        string name = LanguageConfig.Get(AreaRows.Base(area.AreaID)?.NameKey ?? "");
        var shown = status.Kind switch
        {
            Step.NeedsHomeLevel => cantUnlockShow.Fill(status, name),
            Step.CanUnlock => canUnlockShow.Fill(status, name),
            Step.CanUpgradeRank => canUpgradeRankShow.Fill(status),
            Step.Building or Step.UpgradingRank => upgradeRankingShow.Fill(status),
            _ => null,
        };
        // The texts are already filled by now; a form that stays the same, such as a running
        // countdown, needs no switching.
        if (shown == lastShow)
            return;
        lastShow?.Active = false;
        lastShow = shown;
        lastShow?.Active = true;
    }

    private static void ShowPrice(Label costT, AreaStatus status)
    {
        costT.Text = "<sprite name=Coin> " + NumberSuffix.GetDoubleString(status.Need);
        costT.Color = ColorHelper.CurrencyIsEnough(status.IsMet);
        // Red with a dark outline is unreadable when zoomed out.
        costT.Outlined = status.IsMet;
    }

    /// <summary>
    /// Captures the area and not the status, so that each tap works out the state afresh.
    /// </summary>
    private static void Lock(Area area) => area.OverrideClickFunc(() => TapWhileLocked(area));

    /// <summary>A label out of sight is not refreshed, so the home level may have been reached meanwhile.</summary>
    private static void TapWhileLocked(Area area)
    {
        if (Of(SaveMgr.It.mainFactory, area.AreaID) is { Kind: Step.NeedsHomeLevel } status)
            UIManager.It.ShowTips(LanguageConfig.Format("需要家园达到", status.Need), TipSeconds)?.MakeWayForWindows();
        else
            area.OnClick();
    }

    /// <summary>The area is for sale. The label hops once the player can pay.</summary>
    [Record]
    public sealed class CanUnlockUI
    {
        public SceneObject root = null!;
        public Label nameT = null!;
        public Label costT = null!;
        public Label freeT = null!;
        public SceneObject affordable = null!;
        public Beckoning bubble = null!;

        internal SceneObject Fill(AreaStatus status, string name)
        {
            nameT.Text = name;
            ShowPrice(costT, status);
            (costT.Object.Active, freeT.Object.Active) = (status.Need > 0, status.Need <= 0);
            // A free area has Have 0 and Need 0, which counts as met, so it beckons as well.
            affordable.Active = bubble.Enabled = status.IsMet;
            return root;
        }
    }

    /// <summary>The area waits for a higher home level.</summary>
    [Record]
    public sealed class StarTipsUI
    {
        public SceneObject root = null!;
        public Label nameT = null!;
        public Slider progress = null!;
        public Label progressT = null!;

        internal SceneObject Fill(AreaStatus status, string name)
        {
            (nameT.Text, progressT.Text, progress.Value) = (name, $"{status.Have}/{status.Need}", status.Share);
            return root;
        }
    }

    /// <summary>The next rank is due and the coins for it are there.</summary>
    [Record]
    public sealed class CanUpgradeRankUI
    {
        public SceneObject root = null!;
        public Label costT = null!;

        /// <summary>
        /// AreaStatus gives this kind only when the coins suffice, with the cost as both amounts,
        /// so the price is drawn as affordable here.
        /// </summary>
        internal SceneObject Fill(AreaStatus status)
        {
            ShowPrice(costT, status);
            return root;
        }
    }

    /// <summary>The area is being built, or raised to its next rank.</summary>
    [Record]
    public sealed class UpgradeRankingUI
    {
        public SceneObject root = null!;
        public Label nameT = null!;
        public Slider progress = null!;
        public Label progressT = null!;

        internal SceneObject Fill(AreaStatus status)
        {
            nameT.Text = status.Kind == Step.Building ? LanguageConfig.Get("建造中") : LanguageConfig.Get("进阶中");
            // With 45 of 60 seconds elapsed this shows 15 seconds left, and the bar stands at
            // 0.75.
            progressT.Text = Time.TimeStringWithIcon((long)(status.Need - status.Have));
            progress.Value = status.Share;
            return root;
        }
    }
}

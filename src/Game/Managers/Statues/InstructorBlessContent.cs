/*
 * Draws one blessing track at a time and feeds it stones. The tabs and the two arrow buttons lead
 * to Select, which changes blessType and redraws; both upgrade buttons lead to Feed, which leaves
 * the payment and the rise to InstructorBlessSystem and redraws only on success. Level, experience
 * and stones are read anew from that system at each draw, so blessType is the one choice kept
 * here.
 */
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Managers.Statues.InstructorBlessSystem;

namespace Kelvory.Game.Managers.Statues;

/// <summary>The statue: one track of blessings at a time, what its next star brings, and the stones for it.</summary>
public sealed class InstructorBlessContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, ISample
{
    /// <summary>The tabs and the statues, in the order of <see cref="BlessType"/>.</summary>
    public List<Toggle> typeTogs = [];

    /// <summary>
    /// Draw indexes this list with the positions of typeTogs, so it needs at least as many entries.
    /// </summary>
    public List<SceneObject> TypeShows = [];
    public Button btnLast = null!;
    public Button btnNext = null!;
    public Label titleT = null!;
    public Label levelChangeT1 = null!;
    public SceneObject levelArrow = null!;
    public Label levelChangeT2 = null!;
    /// <summary>
    /// Feed picks a star by level % StarsInATier, so indexes 0 to 9 must exist.
    /// </summary>
    public List<Image> stars = [];
    public Slider starSli = null!;
    public Label starProgressT = null!;
    public PropertyItemContent propertyContent = null!;
    public FuncButton btnUpgrade = null!;
    public FuncButton btnUpgredeToNextLv = null!;
    public SceneObject upgradeEffectPrefab = null!;

    public BlessType blessType { get; private set; }

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_雕像升级, btnUpgredeToNextLv.button)];

    private static InstructorBlessSystem Statue => GameApp.GetSystem<InstructorBlessSystem>();

    public override void OnInit()
    {
        foreach (var (index, tab) in typeTogs.Index())
        {
            tab.Changed += isOn =>
            {
                // Only the tab that turns on selects; reacting to one that turns off would choose
                // the track being left.
                if (isOn)
                    Select((BlessType)index);
            };
        }

        btnLast.Clicked += SelectOther;
        btnNext.Clicked += SelectOther;
        btnUpgrade.AddListener(() => Feed(1));
        btnUpgredeToNextLv.AddListener(FeedToNextLevel);
    }

    public override void OnOpen() => blessType = BlessType.battle;

    public override void OnClose() => GameApp.SendCommand(new Command_appenUI_afterExitDiaoxiang());

    public override void RefreshView()
    {
        Draw();
        // The open track gets no red point on its tab, since its stones and price are already in
        // view.
        foreach (var (index, tab) in typeTogs.Index())
            UIManager.It.SetRedpoint(tab, (BlessType)index != blessType && Statue.HasRedPoint((BlessType)index));
        ShowCounters(Statue.GetCostTopbarKey(blessType));
    }

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>
    /// Skips the red points and counters that RefreshView adds.
    /// </summary>
    public void ShowSample() => Draw();

    private void Draw()
    {
        foreach (var (index, tab) in typeTogs.Index())
        {
            TypeShows[index].Active = (BlessType)index == blessType;
            // Set quietly, because a raised Changed would run Select, which logs an opening and
            // redraws from inside this draw.
            tab.SetQuietly((BlessType)index == blessType);
        }

        var (level, exp) = Statue.GetData(blessType);
        bool canRise = Statue.CanUpgrade(blessType, out int need);
        titleT.Text = LL(Statue.GetTitleKey(blessType));
        (levelChangeT1.Text, levelChangeT2.Text) = (Statue.GetLevelShow(level), Statue.GetLevelShow(level + 1));
        levelArrow.Active = levelChangeT2.Object.Active = canRise;
        // At level 23 the remainder is 3, so stars 0 to 2 are lit and 3 to 9 are not. At the last
        // level all are lit, as a last level of 30 would otherwise leave remainder 0 and show
        // none.
        foreach (var (index, star) in stars.Index())
            star.Sprite = canRise && index >= level % StarsInATier ? Sprites.Get("蓝星底") : Sprites.Get("蓝星");
        // At the last level need is 0, so the bar is set full instead of dividing by it.
        starSli.Value = canRise ? (float)exp / need : 1;
        starProgressT.Text = canRise ? $"{exp}/{need}" : LL("Max");
        // Level 0 has no row, so a blank one stands in. At the last level both arguments are the
        // same row, and no arrow appears.
        DrawShares(RowOf(level) ?? new InstructorBlessData(), RowOf(canRise ? level + 1 : level)!);
        btnUpgrade.Object.Active = btnUpgredeToNextLv.Object.Active = canRise;
        DrawPrice(btnUpgrade, 1);
        DrawPrice(btnUpgredeToNextLv, Statue.UpgradeToNextLvNeedBlessStoneCount(blessType));
    }

    private void DrawShares(InstructorBlessData now, InstructorBlessData next)
    {
        propertyContent.Clear();
        if (blessType == BlessType.factory)
        {
            propertyContent.Show(LL("收益加成"), Change(row => row.Income_Append), Sprites.Get("aii_icn_goldup"));
            return;
        }

        propertyContent.Show(LL("攻击力加成"), Change(row => row.ATK_Append), Sprites.Get("攻击"));
        propertyContent.Show(LL("生命加成"), Change(row => row.HP_Append), Sprites.Get("生命"));
        propertyContent.Show(LL("暴击率加成"), Change(row => row.Crit_Append), Sprites.Get("暴击"));

        // The formatted texts are compared, so a gain too small to alter the shown percentage gets
        // no arrow.
        string Change(Func<InstructorBlessData, float> share) =>
            HeroLooks.Change(EffectCfgTool.ParamShow(share(now), "百分比"), EffectCfgTool.ParamShow(share(next), "百分比"));
    }

    private void DrawPrice(FuncButton button, int stones)
    {
        button.SetSubIcon(ItemRows.Of(Statue.GetCostID(blessType)).Icon());
        button.SetSubText($"{stones}", ColorHelper.CurrencyIsEnough(Statue.GetStoneCount(blessType) >= stones));
    }

    /// <summary>
    /// With two tracks on offer, back and forward both lead to the other one.
    /// </summary>
    private void SelectOther() => Select(blessType == BlessType.battle ? BlessType.factory : BlessType.battle);

    private void Select(BlessType track)
    {
        blessType = track;
        SDKManager.LogOpenPanel(track == BlessType.battle ? "雕像暴击祝福界面" : "雕像经营祝福界面");
        RefreshView();
    }

    /// <summary>Feeds what is missing, or all that is held. With none held the refusal names the whole price.</summary>
    private void FeedToNextLevel()
    {
        // With 12 missing, 5 held feeds 5 and 30 held feeds 12; 0 held still asks for 12, so that
        // the payment is refused for that amount.
        int missing = Statue.UpgradeToNextLvNeedBlessStoneCount(blessType), held = Statue.GetStoneCount(blessType);
        Feed(held > 0 ? Math.Min(held, missing) : missing);
    }

    private void Feed(int stones)
    {
        // Read before Upgrade, which overwrites the saved level.
        int level = Statue.GetData(blessType).level;
        if (!Statue.Upgrade(blessType, stones))
            return;
        UpgradeBurst.Play(upgradeEffectPrefab, isNewStar: false);
        // The old level's remainder is the index of the star just won: going from 12 to 13
        // animates index 2, the third star.
        if (Statue.GetData(blessType).level > level)
            FuncButton.DoClickAnim(stars[level % StarsInATier]);
        GameApp.SendCommand(new Command_battle_instructor_flushAll());
        RefreshView();
    }
}

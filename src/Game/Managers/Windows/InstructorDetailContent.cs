/*
 * Shows one hero and carries out unlocking, levelling and ranking up against the save. SetData
 * picks the hero, and RefreshView redraws everything from the save, including whether the rank-up
 * panel may stay open. A successful purchase changes the save first; then OnUpgradeLevel or
 * OnUpgradeRank works out the former state, and Celebrate shows the difference and redraws. The
 * rank-up panel reports back through the two callbacks given to it in OnInit.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Managers.InstructorUtil;
using static Kelvory.Game.Progression.Tutorial.E_click_action;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Managers.Windows;

/// <summary>One hero, to unlock, level up and rank up. One who is not owned is shown as fully raised.</summary>
public sealed class InstructorDetailContent : UIPanelModule, ITargets, IGuideTargets, IBackHandler, ISample
{
    private const float RankHintSeconds = 1.2f;

    public Image bg = null!;
    [Node("frame/bg/iconContent/icon")] public InstructorIconTable icon = null!;
    public Image typeIcon = null!;
    public Image qualityTagIcon = null!;
    public SceneObject workingTag = null!;
    public SceneObject previewTag = null!;
    public Label nameT = null!;
    public Label battleForceT = null!;
    public List<Image> stars = [];
    public Slider levelSli = null!;
    public Label levelT = null!;
    public List<PropertyItemUI> itemUIs = [];
    public InstructorSkillContent skillContent = null!;

    public Button btnLast = null!;
    public Button btnNext = null!;
    public Button btnPropertyList = null!;

    /// <summary>All that gives way to the rank-up panel.</summary>
    public SceneObject bottomContent = null!;

    public FuncButton upgradeBtn = null!;
    public Button btnRank = null!;
    public SceneObject btnRankTipsEffect = null!;

    public InstructorUpgradeRankContent instructorUpgradeRankContent = null!;
    public InstructorPropertyContent propertyListContent = null!;
    public InstructorGains gains = null!;

    public int instructorId { get; private set; }

    public IEnumerable<(E_btn Type, IPlaced? Button)> Targets => [(E_btn.经理升级, upgradeBtn)];

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(按钮_经理界面点击升级, upgradeBtn.button), new(按钮_Caspery点击升星箭头, btnRank),
        new(按钮_Caspery点击升星, instructorUpgradeRankContent.btnUpgrade.button),
        new(按钮_Caspery关闭, Panel.ExitBtns[0]),
    ];

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>
    /// Decides three things in RefreshView: the rank button, its red dot and whether the rank-up
    /// panel stays open. A hero who is not owned or has the highest rank gets none of them.
    /// </summary>
    private bool CanRankUp => IsOwned(instructorId) && !IsMax(Home, instructorId);

    public override void OnInit()
    {
        upgradeBtn.AddListener(OnUpgradeClicked);
        btnRank.Clicked += ShowUpgradeRankContent;
        btnLast.Clicked += () => Step(-1);
        btnNext.Clicked += () => Step(1);
        btnPropertyList.Clicked += () => propertyListContent.Show(instructorId);
        // OnUpgradeRank is called once the save holds the new rank. The closing callback redraws,
        // which brings back the content that the panel had displaced.
        instructorUpgradeRankContent.Init(OnUpgradeRank, onClosed: RefreshView);
    }

    public override void OnClose()
    {
        // Both overlays are hidden here so that the next opening doesn't start with one of them
        // over another hero.
        instructorUpgradeRankContent.Object.Active = propertyListContent.Object.Active = false;
        gains.Clear();
        GameApp.SendCommand(new Command_battle_instructor_flushAll());
    }

    public void SetData(int instructorId)
    {
        this.instructorId = instructorId;
        // Gains still rising belong to the hero shown before, so they go before the new one is
        // drawn.
        gains.Clear();
        RefreshView();
    }

    public override void RefreshView()
    {
        DrawPortrait();
        DrawValues();
        DrawUpgradeButton();
        btnRank.Object.Active = CanRankUp;
        UIManager.It?.SetRedpoint(btnRank, CanRankUp && CanAffordRank(instructorId));
        // The panel follows the hero who is shown, or its button would spend another one's chips.
        var rankUp = instructorUpgradeRankContent;
        if (rankUp.Object.Active && CanRankUp)
            rankUp.Show(instructorId);
        else
            rankUp.Object.Active = false;
        // Comes after the panel has been kept or hidden, since it mirrors the outcome: exactly one
        // of the two is active.
        bottomContent.Active = !rankUp.Object.Active;
    }

    public void ShowUpgradeRankContent()
    {
        // The panel has to be active before RefreshView, which only keeps an open panel and
        // doesn't open one itself.
        instructorUpgradeRankContent.Show(instructorId);
        RefreshView();
    }

    /// <summary>
    /// Call only after the save has been raised by one level. The former state is derived from the
    /// new one: a hero now at level 8 is compared with level 7 at the same rank.
    /// </summary>
    public void OnUpgradeLevel()
    {
        var (rank, level) = Home.ManagerDatas[instructorId];
        Celebrate(new(rank, level - 1));
    }

    public void OnUpgradeRank()
    {
        var (rank, level) = Home.ManagerDatas[instructorId];
        Celebrate(new(rank - 1, level));
        // Follows Celebrate because that redraws the portrait and assigns its skeleton and skin
        // again; the skill animation then starts on the finished portrait.
        icon.Perform();
    }

    /// <summary>
    /// Closes one overlay per call, the property list before the rank-up panel. True means that the
    /// step back was used up here; false means that neither was open.
    /// </summary>
    public bool OnBack()
    {
        if (propertyListContent.Object.Active)
            propertyListContent.Close();
        else if (instructorUpgradeRankContent.Object.Active)
            instructorUpgradeRankContent.Close();
        else
            return false;
        return true;
    }

    public void ShowSample()
    {
        SampleHeroes.Own();
        SetData(11);
    }

    private void DrawPortrait()
    {
        icon.Show(instructorId);
        bg.Sprite = HeroLooks.Card(instructorId);
        typeIcon.Sprite = HeroLooks.LineIcon(instructorId);
        qualityTagIcon.Sprite = HeroLooks.QualityTag(instructorId);
        nameT.Text = GetShowName(instructorId);
        workingTag.Active = InstructorIsPlaned(instructorId, out _);
        previewTag.Active = !IsOwned(instructorId);
    }

    private void DrawValues()
    {
        var (rank, level) = IsOwned(instructorId) ? Home.ManagerDatas[instructorId] : HeroLooks.Preview;
        // Without a row for this rank the level serves as its own cap, so the bar below is full.
        // With a row, level 15 under a cap of 20 fills it to 0.75.
        int cap = InstructorRows.Rank(instructorId, rank)?.MaxLevel ?? level;
        levelT.Text = IsOwned(instructorId) ? $"Lv.{level}/{cap}" : $"Lv.{level}";
        levelSli.Value = (float)level / cap;
        HeroLooks.DrawStars(stars, rank);
        battleForceT.Text =
            HeroLooks.PowerText(GameApp.GetSystem<FightSystem>().GetPowerByInstructorID(instructorId, rank, level));
        // Tiles count from 0 and effects from 1, so the first tile shows effect 1. Each tile needs
        // an existing effect, since a missing one throws here.
        foreach (var (index, tile) in itemUIs.Index())
            tile.Show(HeroLooks.Effect(instructorId, rank, level, index + 1)!.Value);
        skillContent.Show(instructorId, 0);
    }

    private void DrawUpgradeButton()
    {
        var result = CanUpgrade(Home, instructorId, out int coins);
        // Success here is read as "still locked" and doesn't say that the chips suffice; that is
        // why they are compared separately on the next line.
        bool isLocked = CanUnlock(Home, instructorId, out int chips) == CanUpgradeResult.Seccess;
        bool hasChips = GetChipCount(instructorId) >= chips;
        // With 3 of 10 chips the button leads to getting more as long as the manager chest is open
        // in the shop. While that is closed the player can do nothing here, so the button is
        // disabled.
        bool isOutOfReach = isLocked && !hasChips
            && !GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.商城_经理箱子);
        upgradeBtn.button.Interactable = !isOutOfReach;
        // The order matters: a locked hero must be dealt with before the level results, which only
        // concern an owned one. Results other than the two limits, such as too few coins, still
        // end in an offer, and the price then turns red.
        if (isOutOfReach)
            Refuse("暂未获得");
        else if (isLocked)
            Offer(hasChips ? LL("解锁") : LL("前往获得"), InstructorItems.ChipOf(instructorId), chips);
        else if (result == CanUpgradeResult.LevelMax)
            Refuse("Max");
        else if (result == CanUpgradeResult.RankLimit)
            Refuse("Rank限制");
        else
            Offer(LL("升级"), Const.ManagerCoinID, coins);
    }

    /// <summary>
    /// Offer and Refuse both set the grey state, the caption and the price area, so nothing is left
    /// over from the hero shown before.
    /// </summary>
    private void Offer(string caption, int itemId, int price)
    {
        upgradeBtn.SetGray(false);
        upgradeBtn.SetMainText(caption);
        upgradeBtn.ShowHeldOf(itemId, price);
    }

    private void Refuse([LanguageKey] string reason)
    {
        upgradeBtn.SetGray(true);
        upgradeBtn.SetMainText(LL(reason));
        upgradeBtn.HideSubContent();
    }

    private void Step(int by)
    {
        var order = Sort(All());
        // Adding the count keeps the sum from going negative at the first hero. Among 5 heroes, a
        // step of -1 from position 0 gives (0 + 5 - 1) % 5 = 4, and a step of 1 from position 4
        // gives 0.
        SetData(order[(order.IndexOf(instructorId) + order.Count + by) % order.Count]);
    }

    private void OnUpgradeClicked()
    {
        if (!IsOwned(instructorId))
        {
            // No chest has sounded its fanfare for this hero.
            if (Unlock(Home, instructorId))
                audio_controller.Instance.Play("ui_box_rare");
            RefreshView();
        }
        else if (CanUpgrade(Home, instructorId, out _) == CanUpgradeResult.RankLimit)
        {
            // The button is grey at the rank limit but still takes taps, because only an
            // unreachable hero disables it. The tap is answered by pointing to the button that
            // lifts the limit.
            PointAtRankButton();
        }
        else if (Upgrade(Home, instructorId))
        {
            // Sent only after the upgrade has gone through, so a refused tap doesn't count towards
            // a task.
            GameApp.SendCommand(new Command_task_addValue
            {
                type = Command_task_addValue.E_countType.updateInstructorTimes,
                value = 1,
            });
            OnUpgradeLevel();
        }
    }

    private void PointAtRankButton()
    {
        // The active effect doubles as a guard: more taps within its 1.2 seconds are dropped, so
        // the punches don't pile up and shift the arrow from its place.
        if (btnRankTipsEffect.Active)
            return;
        btnRankTipsEffect.Active = true;
        btnRankTipsEffect.PunchPosition(new Vector2(0, 30), RankHintSeconds, vibrato: 4).OnRealTime()
            .OnComplete(() => btnRankTipsEffect.Active = false);
    }

    private void Celebrate(FactoryData.ManagerData before)
    {
        // The save already holds the new state here, so it supplies the "after" side, and the
        // caller has to supply the "before" side.
        gains.ShowUpgradeEffect(instructorId, before, Home.ManagerDatas[instructorId]);
        RefreshView();
    }
}

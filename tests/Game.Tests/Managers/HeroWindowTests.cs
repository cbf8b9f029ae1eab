using Kelvory.Engine.Audio;
using Kelvory.Engine.Input;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Managers;

public class HeroWindowTests : HeroTest
{
    private const int Warrior = 1;
    private const int Course = 31;

    public HeroWindowTests()
    {
        Open(E_unlock.底部五个按钮可见, E_unlock.经理按钮, E_unlock.训练营_分配经理, E_unlock.雕像, E_unlock.商城,
            E_unlock.商城_经理箱子);
        Grow(Dummies, 1, levelsLeft: 1);
        Settle();
    }

    [Fact]
    public void Income_follows_every_assignment_level_restart_and_era_and_returns_exactly()
    {
        Grow(Course, 1, levelsLeft: 1);
        Own(Warrior);
        Items.AppendByID(Const.ManagerCoinID, 1000);
        int power = InstructorUtil.GetPower(Warrior);
        (string Step, Action Act, double First, double Second, bool IsStronger)[] steps =
        [
            ("assigned", () => InstructorUtil.Assign(Warrior, Dummies), .2, 0, false),
            ("raised", () => InstructorUtil.Upgrade(Base, Warrior), .21, 0, true),
            ("restarted", () => Restart(), .21, 0, true),
            ("moved", () => InstructorUtil.Assign(Warrior, Course), 0, .21, true),
            ("third era", EnterNextEra, 0, .21, true),
            ("fourth era", EnterNextEra, 0, .21, true),
            ("removed", () => InstructorUtil.CanclePlanByAreaID(Course), 0, 0, true),
        ];
        var (first, second) = (Income(Dummies), Income(Course));

        foreach (var (step, act, firstShare, secondShare, isStronger) in steps)
        {
            act();
            Assert.Equal((step, firstShare, secondShare), (step, Share(Dummies, first), Share(Course, second)));
            Assert.Equal((step, isStronger), (step, InstructorUtil.GetPower(Warrior) > power));
            bool works = InstructorUtil.InstructorIsPlaned(Warrior, out int camp);
            var figure = Factory.It!.managers.managers[Warrior].Object;
            Assert.Equal((step, works), (step, figure.Active));
            if (Factory.It.view!.Get(camp) is FactoryView.TrainingAreaConfigBase config)
                Assert.Equal(config.instructorStandPoint!.Position, figure.Position);
        }

        Assert.Equal((first, second), (Income(Dummies), Income(Course)));

        static double Income(int camp) => TrainingUtil.GetMachineIncome_PerMin(Base, camp, calc_boost: true)
            / FactoryBoost.It.EvolutionIncomeRate.Value;

        static double Share(int camp, double plain) => Math.Round(Income(camp) / plain - 1, 5);
    }

    [Fact]
    public void A_hero_is_unlocked_levelled_and_ranked_up_from_the_home_screen()
    {
        GiveChips(Warrior, InstructorRows.Base(Warrior).UnlockNeedChipCount);
        var list = Use<InstrtuctorContent>(Lobby.btnInstructor);
        var detail = Use<InstructorDetailContent>(list.Guide_btn!);
        Picture("hero-unowned");
        int fanfares = 0;
        Sounds.Played += sound => fanfares += sound == "ui_box_rare" ? 1 : 0;
        var popup = Use<NewInstructorAutoPopopContent>(detail.upgradeBtn);
        Assert.Equal(1, fanfares);
        Picture("hero-new");
        Use<InstructorDetailContent>(popup.Panel.ExitBtns[0]!);
        Assert.Equal("Lv.1/20", detail.levelT.Text);

        Items.AppendByID(Const.ManagerCoinID, 100);
        Use<InstructorDetailContent>(detail.upgradeBtn);
        Picture("hero-raised");
        Assert.Equal("Lv.2/20", detail.levelT.Text);

        Base.ManagerDatas[Warrior] = new(2, 40);
        InstructorUtil.CanUpgradeRank(Base, Warrior, out int chips, out int coins);
        Items.AppendByID(InstructorItems.UniversalChipOf(Warrior), chips + 1);
        Items.AppendByID(Const.ManagerRankCoinID, coins);
        detail.RefreshView();
        Use<InstructorDetailContent>(detail.upgradeBtn);
        Picture("hero-capped");
        Assert.True(detail.btnRankTipsEffect.Active);

        var rankUp = Use<InstructorDetailContent>(detail.btnRank).instructorUpgradeRankContent;
        var exchange = Use<Popup_InstructorChipExchange>(rankUp.btnExchangeChip);
        Click(exchange.countSlider.countInput);
        Type("999");
        Click(exchange.countSlider.btnSub);
        Picture("hero-exchange");
        Use<InstructorDetailContent>(exchange.btnFunc);
        Assert.Equal(chips, InstructorUtil.GetChipCount(Warrior));
        Picture("hero-rank");
        Use<InstructorDetailContent>(rankUp.btnUpgrade);
        Assert.Equal(new(3, 40), Base.ManagerDatas[Warrior]);
    }

    [Fact]
    public void The_rank_panel_follows_the_shown_hero_and_closes_for_one_without_a_next_rank()
    {
        (Base.ManagerDatas[11], Base.ManagerDatas[2], Base.ManagerDatas[1]) = (new(15, 160), new(4, 50), new(0, 1));
        InstructorUtil.Assign(1, Dummies);
        GiveChips(6, 20);
        var list = Use<InstrtuctorContent>(Lobby.btnInstructor);
        Picture("hero-list");
        var detail = Use<InstructorDetailContent>(list.Guide_btn!);
        Picture("hero-top");
        Click(detail.btnPropertyList);
        Picture("hero-values");
        Press(Key.Escape);
        var rankUp = detail.instructorUpgradeRankContent;
        Click(detail.btnNext);
        Click(detail.btnRank);
        Click(detail.btnNext);
        Assert.Equal((1, 1, true), (detail.instructorId, rankUp.instructorId, rankUp.Object.Active));
        Click(detail.btnNext);
        Assert.Equal((6, false), (detail.instructorId, rankUp.Object.Active));
    }

    [Fact]
    public void Heroes_who_come_together_are_presented_in_turn()
    {
        GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray("(1104,1)|(1109,2)"));
        Settle();
        var popup = OnTop<NewInstructorAutoPopopContent>()!;
        Assert.Equal(4, popup.currentInstructorId);
        Assert.Equal(9, Use<NewInstructorAutoPopopContent>(popup.Panel.ExitBtns[0]!).currentInstructorId);
        Use<HomeContent>(popup.Panel.ExitBtns[0]!);
    }

    [Fact]
    public void A_camp_offers_its_own_line_and_asks_before_it_takes_a_busy_hero()
    {
        Grow(Course, 1, levelsLeft: 1);
        Own(Warrior, 2, 14);
        InstructorUtil.Assign(14, Course);
        var camp = Tap<MachineAreaContent>(Dummies);
        var plan = Use<InstructorPlanContent>(camp.instructorContent.btn);
        Assert.Equal([Warrior, 14], plan.instructorIds);
        Use<MachineAreaContent>(FirstCandidate(plan).btnFunc);
        Picture("hero-camp");

        Use<InstructorPlanContent>(camp.instructorContent.btn);
        Picture("hero-plan");
        Use<PublishPanel>(FirstCandidate(plan).btnFunc);
        Assert.Equal(2, Base.managerPlanDatas.Count);
        Continue<MachineAreaContent>();
        Assert.Equal([new(14, Dummies)], Base.managerPlanDatas.Value);

        static InstructorPlanItem FirstCandidate(InstructorPlanContent plan) =>
            plan.canSelects.m_InstantiateItems[0].GO.Get<InstructorPlanItem>()!;
    }

    [Fact]
    public void The_idle_hero_button_leads_to_a_camp_of_his_line()
    {
        Open(E_unlock.经理上阵提醒);
        Grow(Archery, 1, levelsLeft: 1);
        Own(Warrior);
        PlayUntil(() => Lobby.btnPlanTips.Object.Active, seconds: 2);
        Click(Lobby.btnPlanTips);
        PlayUntil(() => OnTop<MachineAreaContent>()?.AreaID == Dummies, seconds: 4);
        InstructorUtil.Assign(Warrior, Dummies);
        Settle();
        Use<HomeContent>(OnTop<MachineAreaContent>()!.Panel.ExitBtns[0]!);
        Assert.False(Lobby.btnPlanTips.Object.Active);
    }

    [Fact]
    public void The_debug_label_over_a_hero_says_whether_the_camp_trains_by_itself()
    {
        Own(Warrior);
        InstructorUtil.Assign(Warrior, Dummies);
        CameraManager.FocusPos(AreaOf(Dummies).center.Position);
        Play(2, framesPerSecond: 10);
        new HeroDebugEntries().ShowHeadLabels();
        var label = Factory.It!.managers.managers[Warrior].headUI!.go!;
        Assert.Equal((true, false), (label.Find("auto")!.IsActiveInTree, label.Find("noAuto")!.IsActiveInTree));
    }

    [Fact]
    public void The_blessing_of_trade_raises_the_income_at_once()
    {
        IncomeUtil.ForceRefresh();
        double income = IncomeUtil.GetAllMachineIncome_PerMin(Base, calc_boost: true);
        Items.AppendByID(Const.BlessID2, 25);
        var statue = Use<InstructorBlessContent>(Lobby.btnInstructorBless);
        Click(statue.typeTogs[1]);
        Click(statue.btnUpgredeToNextLv);
        Use<InstructorBlessContent>(statue.btnUpgredeToNextLv);
        Picture("statue");
        Assert.Equal("5/24", statue.starProgressT.Text);
        Assert.Equal(1.01, IncomeUtil.GetAllMachineIncome_PerMin(Base, calc_boost: true) / income, 4);
    }

    private void EnterNextEra()
    {
        GameControl.It.Debug_EnterNextEra();
        PlayUntil(() => GameControl.S_updateEvolutionEnd);
        Settle();
        UIPanelStack.It.ClosePopPanelExceptConstView();
        CameraManager.FocusPos(AreaOf(Course).center.Position);
        Play(3, framesPerSecond: 10);
        Picture($"hero-era{Base.EvolutionLv.Value}");
    }
}

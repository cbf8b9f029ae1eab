using Kelvory.Engine.Input;
using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.Eras.Panels;
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Home;
using static Kelvory.Game.Activities.Landmarks.LandmarkSystem.UpgradeReward;

namespace Kelvory.Game.Tests.Activities;

public class LandmarkTests : HomeTest
{
    private static readonly SoldierType[] Lines = [SoldierType.Warrior, SoldierType.Shooter, SoldierType.Knight];

    private static LandmarkSystem Landmark => GameApp.GetSystem<LandmarkSystem>();

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    [Fact]
    public void Buying_everything_leads_through_every_era_to_the_last_step()
    {
        Boot();
        Assert.Equal(CostNotEnough, Landmark.Upgrade(SoldierType.Warrior));
        Inventory.AppendByID(Const.MineID, 1_000_000);
        Base.FactoryLevel.Value = Const.FactoryMaxLevel;
        GameControl.It.UpgradeEvolutionLv();
        Assert.True(GameControl.S_updateEvolutionEnd, "The landmark is still missing.");

        // The warriors, who are bought first, always stand at their cap.
        foreach (var (step, warriors) in ((int, int)[])[(4, 5), (12, 22), (24, 60)])
        {
            BuyAll();
            Assert.Equal(step, Landmark.GetCurrentStep());
            Assert.Equal(warriors, Landmark.GetLevel(SoldierType.Warrior).Level);
            Assert.Equal(NeedAge, Landmark.Upgrade(SoldierType.Knight));
            GameControl.It.UpgradeEvolutionLv();
            PlayUntil(() => GameControl.S_updateEvolutionEnd);
            Play(2, 10);
        }

        Assert.Equal(EraProgress.MaxEvoLevel, EraProgress.Era);
        Assert.Equal(100, FactoryBoost.It.IndentCoolingTimeReduce, .01);
        Restart();
        Assert.Equal(180, Landmark.GetTotalLevel());
        Assert.Equal(100, FactoryBoost.It.IndentCoolingTimeReduce, .01);
    }

    [Fact]
    public void The_button_founds_the_landmark_and_its_rows_raise_the_income_of_their_line_up_to_a_step()
    {
        Boot();
        Open(E_unlock.时代地标);
        Inventory.AppendByID(Const.MineID, 30);
        Click(Lobby.btnLandmark);
        Settle();
        Click(OnTop<AreaLandmarkUnlockContent>()!.btnUnlock);
        Play(1);
        Click(Lobby.btnLandmark);
        Play(1);
        var window = OnTop<LandmarkContent>()!;
        double income = IncomeUtil.current_income;

        for (int i = 0; i < 3; i++)
        {
            Picture($"landmark {i}");
            Assert.Same(window, OnTop<LandmarkContent>());
            Click(window.upgradeUis[0].btnUpgrade);
            Play(.6);
        }

        Assert.Equal("-10.0s", OnTop<Popup_LandmarkStepChange>()?.valueT.Text);
        Assert.Equal(0, Inventory.GetCountByID(Const.MineID));
        Assert.Equal([.06f, .06f, 0, 0], ((int[])[21, 131, 22, 101]).Select(Landmark.GetIncomeRate));
        Assert.True(IncomeUtil.current_income > income);
    }

    [Fact]
    public void The_era_window_names_what_is_missing_and_then_leads_to_the_new_era_and_its_gifts()
    {
        Boot();
        Open(E_unlock.时代变迁预告);
        var window = Enter<EvolutionLevelContentNew>(Lobby.evolutionUI.btn);
        Click(window.consumeInfoClass.changesBtn);
        Assert.Equal(LanguageConfig.Format("需要家园达到", 25), Toast);
        Picture("era");
        Base.FactoryLevel.Value = 25;
        Play(1.1);
        Click(window.consumeInfoClass.changesBtn);
        Assert.Equal(LanguageConfig.Format("需要时代地标达到", "Lv.12"), Toast);
        Click(window.evolutionInfoClass.contentBtn);
        Picture("era strip");
        Press(Key.Escape);

        Inventory.AppendByID(Const.MineID, 1000);
        BuyAll();
        int keys = Inventory.GetCountByID(11);
        Click(window.consumeInfoClass.changesBtn);
        Picture("era question");
        Click(window.changesInfoClass.sureBtn);
        for (int i = 0; i < 6; i++)
        {
            Play(.3, 20);
            Picture($"era change {i}");
        }

        PlayUntil(() => OnTop<EvolutionRewardContent>() != null);
        Assert.Equal((3, keys + 2), (EraProgress.Era, Inventory.GetCountByID(11)));
        Play(2, 20);
        Click(OnTop<EvolutionRewardContent>()!.btnBack);
        Play(1, 20);
        Assert.Null(OnTop<EvolutionRewardContent>());
    }

    /// <summary>Buys one line at a time, which makes it hit the caps.</summary>
    private static void BuyAll()
    {
        while (Lines.FirstOrDefault(Landmark.CanUpgrade) is not SoldierType.None and var line)
            Assert.Equal(Seccess, Landmark.Upgrade(line));
    }
}

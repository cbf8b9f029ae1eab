using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.Eras.Panels;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Shell;

// Building the base, and building it again for the next era.
public sealed partial class GameControl
{
    private const int EraRewardKind = 33;

    private SceneObject? factoryGo;

    static GameControl() => Loop.Restarted += static () => S_updateEvolutionEnd = true;

    /// <summary>False while one era gives way to the next.</summary>
    public static bool S_updateEvolutionEnd { get; private set; } = true;

    /// <summary>The record of the base in play.</summary>
    public FactoryData FactoryData { get => field ?? SaveMgr.It.mainFactory; set; }

    /// <param name="isFirst">True at start-up, which has its own loading screen.</param>
    public async Task EnterFactory(bool isFirst)
    {
        load_finished = false;
        if (!isFirst)
            UIManager.It.loadingContent.AutoProgress(2, () => load_finished);
        Camera_control.It?.ExitBattle();
        FactoryData = SaveMgr.It.mainFactory;
        await Wait.Frame();
        if (!factoryGo.Exists())
            await LoadFactory();
        load_finished = true;
    }

    /// <summary>Enters the next era behind clouds. Refused while that is under way, and until it is earned.</summary>
    public void UpgradeEvolutionLv()
    {
        if (EraProgress.CanEnterNext)
            BeginEra(SaveMgr.It.mainFactory.EvolutionLv.Value + 1);
        else
            Log.Warning("The requirements of the next era are not met.");
    }

    /// <summary>Enters the next era without its requirements: for tests and cheats.</summary>
    public void Debug_EnterNextEra() => BeginEra(SaveMgr.It.mainFactory.EvolutionLv.Value + 1);

    /// <summary>Builds the current era again, and pays its rewards again.</summary>
    public void Debug_Test_ResetFactory() => BeginEra(SaveMgr.It.mainFactory.EvolutionLv.Value);

    /// <summary>Shows another era's map while the base keeps running.</summary>
    public async Task TestChangeFactoryView(int index)
    {
        var (old, view) = (Factory.It!.view, EraView.Build(index));
        view.Init();
        await Wait.Frame();
        Factory.It!.SetView(view);
        old?.Object.Destroy();
    }

    public Task TestChangeFactoryView1() => TestChangeFactoryView(1);

    public Task TestChangeFactoryView2() => TestChangeFactoryView(2);

    private static void Celebrate(int era, List<RewardSystem.RewardData> rewards)
    {
        SDKManager.LogUpgradeEvLv();
        GameApp.SendCommand(new Command_evolutionLevel_change());
        UIManager.It.OpenWhenFree<EvolutionRewardContent>(UILayer.front, (window, _) => window.rewards = rewards);
        foreach (var reward in rewards)
            SDKManager.LogCurrencyChange(reward.ID, reward.Count, "ERAGet");
        SDKManager.LogRewardGet(EraRewardKind, era);
    }

    private async Task LoadFactory()
    {
        factoryGo = Stage.Add(Templates.Load(Factory.Address).Copy());
        var factory = factoryGo.Get<Factory>()!;
        factory.Init(FactoryData);
        await Wait.Frame();
        var view = EraView.Build(FactoryData.EvolutionLv.Value);
        view.Init();
        factory.SetView(view);
        await Wait.Frame();
    }

    private void BeginEra(int era)
    {
        if (!S_updateEvolutionEnd || era > EraProgress.MaxEvoLevel
            || !TableManager.It.table.EvolutionDataByID.TryGetValue(era, out var row))
        {
            Log.Warning($"Era {era} cannot begin now.");
            return;
        }

        // Nothing is saved during the change, and the window may be closed in the middle of it.
        ForceSave();
        ChangeEra(era, RewardSystem.ParseArray(row.Reward)).Forget();
    }

    private async Task ChangeEra(int era, List<RewardSystem.RewardData> rewards)
    {
        S_updateEvolutionEnd = load_finished = false;
        Failures.Catch(static () => EventManager.instance.Raise(new Event_EvolutionLevel_change_start()));
        Failures.Catch(GameApp.SendEvent<Event_EvolutionLevel_change_start>);
        var clouds = UIManager.It.Open<UpgradeEvolutionLvLoadingContent>(UILayer.front)?.Panel;
        await Wait.Until(() => clouds is not { State: UIPanel.PanelState.Opening });
        await Wait.Frames(2);

        // Era and rewards in one step: no save may come between them.
        factoryGo?.Destroy();
        FactoryData = SaveMgr.It.mainFactory;
        if (FactoryData.EvolutionLv.Value < era)
            FactoryData.UpgradeEvolutionLv();
        Failures.Catch(() => GameApp.GetSystem<RewardSystem>().AddReward(rewards));
        try
        {
            await Wait.Frame();
            await LoadFactory();
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            // The player keeps the new era anyway, and the game continues to save.
            Log.Error($"Era {era} cannot be built.", failure);
        }

        load_finished = true;
        clouds?.Close();
        Failures.Catch(() => Celebrate(era, rewards));
        S_updateEvolutionEnd = true;
        await CloudSave.SaveAndUpload();
    }
}

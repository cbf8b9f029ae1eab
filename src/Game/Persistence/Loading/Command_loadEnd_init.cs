using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Orders.Voyage;
using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Persistence.Loading;

/// <summary>The second late initialisation, once the home screen is up. The order of its steps matters.</summary>
public sealed class Command_loadEnd_init : Command
{
    protected override void OnExecute()
    {
        GameApp.GetSystem<GuideSystem>().Deinit();
        GameApp.GetSystem<FightSystem>().Deinit();
        GameApp.GetSystem<EffectSystem>().Deinit();
        GameApp.GetSystem<TaskSystem>().Deinit();
        GameApp.GetSystem<MapSystem>().Deinit();
        GameApp.GetSystem<VIPSystem>().Deinit();
        GameApp.GetSystem<IndentActiveSystem>().Deinit();
        Camera_control.It?.FlushDragRectByAge();
        PrepareBattles().Forget();
        GameApp.SendCommand(new Command_mail_check_timePass());
        GameApp.GetUtility<UnlockUtility>().CheckForceOpenSoon();
        GameApp.GetUtility<UIUtility>().UIUtility_init();
        MapParam.S_Building_Flush();
        GameApp.InitOver = true;
        GameApp.GetUtility<TimeUtility>().CheckAnyCanRunByTimeReach();
        GameApp.SendCommand(new Command_start_circle_saveToNet());

        var name = SaveMgr.It.playerName;
        if (!IsChosen(name.Value))
            name.Value = "我";
    }

    /// <summary>What is not needed for the first frame is prepared a moment later.</summary>
    private static async Task PrepareBattles()
    {
        await Wait.Seconds(.2);
        if (!UIManager.It.Exists())
            return;
        GameApp.SendCommand(new Command_battleIdlePlay_create());
        await Wait.Seconds(.8);
        await GameControl.It.ReadyEnterBattle();
    }

    /// <summary>Whether the player gave this name: a new game's is a prefix followed by the user id.</summary>
    private static bool IsChosen(string name)
    {
        string prefix = LanguageConfig.Get("默认名字前缀");
        if (name.Length <= prefix.Length || !name.StartsWith(prefix, StringComparison.Ordinal))
            return name != "";
        string rest = name[prefix.Length..];
        return rest != "#NoId" && !(SaveMgr.It.IsFirstEnter && rest.All(char.IsAsciiDigit));
    }
}

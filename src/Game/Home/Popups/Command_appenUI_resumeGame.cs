using Kelvory.Game.Config;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Offline;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Popups;

/// <summary>Offers the offline income, at the start or after the machine has slept.</summary>
public sealed class Command_appenUI_resumeGame : Command
{
    private const float Delay = .2f;

    /// <summary>True at the start: the offers of a new session follow.</summary>
    public bool showPopUI;

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected override void OnExecute() => Run().Forget();

    /// <summary>It waits outside the queue, which drops what it holds whenever it gets new offers.</summary>
    private static async Task OfferWhenUndisturbed()
    {
        await Wait.Until(static () =>
            GameApp.GetSystem<BackLobbyExcuteSystem>().IsOnTop && !GameApp.GetSystem<GuideSystem>().ShowGuide());

        long away = GameClock.GetOfflineRealTime();
        int least = Const.GetIntFromParamater("弹出离线需要最小时间");
        bool isOpen = Unlocks.CheckForceOpen(E_unlock.离线收益);
        Log.Info($"离线时间:{away}/{least}     离线收益开启了吗：{isOpen}");
        if (away > least && isOpen)
        {
            UIManager.It.Open<OfflinePanel>(UILayer.front)?.SetOfflineTime(away);
            return;
        }

        GameClock.SettleOfflineTime(away);
        Save.leavelTime = 0;
        GameApp.SendCommand(new Command_save());
    }

    private async Task Run()
    {
        if (Save.leavelTime != 0)
        {
            await Wait.Seconds(Delay);
            await OfferWhenUndisturbed();
        }

        if (!showPopUI)
            return;
        // The offline income is on top by now, so these wait until it is claimed.
        await Wait.Until(static () => Startup.Inited);
        Unlocks.checkLevelGift();
        GameApp.SendCommand(new Command_appenUI_afterLogin());
    }
}

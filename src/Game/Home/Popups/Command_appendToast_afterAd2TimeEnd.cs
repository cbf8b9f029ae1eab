using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Popups;

/// <summary>Tells the player, once back on the home screen, that the double income has run out.</summary>
public sealed class Command_appendToast_afterAd2TimeEnd : Command
{
    protected override void OnExecute()
    {
        var actions = new Stack<Action>();
        if (Startup.Inited && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.双倍收益))
            actions.Push(static () => UIManager.It.ShowTips(LanguageConfig.Get("双倍收入效果已结束")));
        GameApp.GetSystem<BackLobbyExcuteSystem>().AppendActions(actions);
    }
}

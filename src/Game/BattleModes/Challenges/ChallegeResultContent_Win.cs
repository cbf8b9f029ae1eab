/*
 * Shows the rewards of a won challenge and offers two ways out: on into the next level's battle,
 * or closing the window. SetData stores the rewards and the next command, and OnOpen turns that
 * command into a countdown, so the next button appears only if SetData ran first. Both exits check
 * CanLeave, which shuts the other one out once a handover to a battle has begun.
 */
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>The victory window of a challenge. Its rewards are granted by then.</summary>
public sealed class ChallegeResultContent_Win : HandOverWindow, IOpensSilently, IBackHandler, IGuideTargets
{
    public ItemListView itemList = null!;
    public Button btnBack = null!;
    [Node(".")] public AutoNextCountdown countdown = null!;

    private List<RewardSystem.RewardData> rewards = [];
    private Command? _nextAction;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_副本结算, btnBack)];

    /// <param name="datas">What was granted.</param>
    /// <param name="nextAction">Enters the battle of the next level; null if that cannot be fought.</param>
    public void SetData(List<RewardSystem.RewardData> datas, Command? nextAction)
    {
        rewards = datas;
        _nextAction = nextAction;
        itemList.ShowWithDetails(rewards);
    }

    public override void OnInit() => btnBack.Clicked += Back;

    public override void OnOpen()
    {
        countdown.Offer(_nextAction != null ? StartNextLevel : null, E_unlock.挑战自动下一关);
        ResultSounds.Play(isWin: true);
    }

    public override void RefreshView() => ShowCounters();

    public override void OnClose()
    {
        // The base clears autoNext unless a battle was handed over to. Cancel then only stops the
        // countdown, so the player's choice lives on into the next battle.
        base.OnClose();
        countdown.Cancel();
    }

    public bool OnBack()
    {
        Back();
        return true;
    }

    private void StartNextLevel()
    {
        if (CanLeave)
            HandOverToBattle(_nextAction!);
    }

    private void Back()
    {
        if (!CanLeave)
            return;
        // Stops the countdown before closing, so that it can't start the next battle while the
        // window goes.
        countdown.Switch(false);
        GameApp.GetSystem<RewardSystem>().FlyGranted(rewards, itemList.itemUIs);
        Panel.Close();
    }
}

using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>The victory window of a challenge. Its rewards are granted by then.</summary>
public sealed class ChallegeResultContent_Win : BattleModeWindow, IOpensSilently, IBackHandler, IGuideTargets
{
    public ItemListView itemList = null!;
    public Button btnBack = null!;
    [Node(".")] public AutoNextCountdown countdown = null!;

    private List<RewardSystem.RewardData> rewards = [];
    private Action? _nextAction;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_副本结算, btnBack)];

    /// <param name="datas">What was granted.</param>
    /// <param name="showNext">Whether the next level can be fought.</param>
    /// <param name="nextAction">Starts its battle.</param>
    public void SetData(List<RewardSystem.RewardData> datas, bool showNext, Action nextAction)
    {
        rewards = datas;
        _nextAction = showNext ? nextAction : null;
        itemList.ShowWithTooltips(rewards);
    }

    public override void OnInit() => btnBack.Clicked += Back;

    public override void OnOpen()
    {
        countdown.Offer(_nextAction != null ? StartNextLevel : null, E_unlock.挑战自动下一关);
        ResultSounds.Play(isWin: true);
    }

    public override void RefreshView() => ShowCounters();

    public override void OnClose() => countdown.Cancel();

    public bool OnBack()
    {
        Back();
        return true;
    }

    private void StartNextLevel()
    {
        if (!TryLeave())
            return;
        _nextAction!();
        CloseBehind(nameof(BattleView));
    }

    private void Back()
    {
        if (!TryLeave())
            return;
        countdown.Switch(false);
        GameApp.GetSystem<RewardSystem>().FlyGranted(rewards, itemList.itemUIs);
        GameControl.It.ExitBattle_enterFactory();
        Panel.Close();
    }
}

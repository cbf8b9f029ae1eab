using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>The campaign's victory window: the reward, the new idle income, and the way on or back.</summary>
public sealed class Play_Result_Victory_Common : HandOverWindow, IOpensSilently, IBackHandler, IGuideTargets
{
    private const float IconScale = 1.3f;

    /// <summary>The tutorial goes on with collecting idle income, so there must be some.</summary>
    private const int TutorialIdleIncome = 500;

    public Button btnBack = null!;
    public SceneObject awards_container = null!;
    public SceneObject incoming_node = null!;
    public Label incoming_txt = null!;
    [Node(".")] public AutoNextCountdown countdown = null!;

    private List<RewardSystem.RewardData> rewards = [];
    private bool _getNewHero;

    /// <summary>Which of the stage's rewards is granted.</summary>
    public enum E_openType
    {
        normal = 0,

        /// <summary>The plain reward with chances.</summary>
        rate = 1,

        /// <summary>The richer reward with chances, for an advert.</summary>
        rate_ad = 2,
    }

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_战斗领取宝箱, btnBack)];

    private static bool InTutorial => GameApp.GetSystem<GuideSystem>()._guideShow;

    private static AwardUtility Awards => GameApp.GetUtility<AwardUtility>();

    public override void OnInit()
    {
        btnBack.Clicked += BackToMap;
        GameApp.RegisterEvent<Event_getNewHero_stopAutoNextBattle>(_ =>
        {
            Log.Info("受到新经理弹出的消息了");
            _getNewHero = true;
            countdown.Switch(false);
        }, Life);
    }

    /// <summary>Pays the victory and shows it. A second call for the same battle does nothing.</summary>
    public void SetData(E_openType type)
    {
        _getNewHero = false;
        if (StageVictory.Settle(type) is not { } victory)
            return;
        rewards = victory.Rewards;
        Awards.ParseAwardsForUI(rewards, awards_container, IconScale);
        incoming_txt.Text = $"<sprite name=tech> {victory.RateBefore}/min  <sprite name=arrow_light>  "
            + $"<sprite name=tech> <color=#46FF2D>{victory.RateAfter}/min</color>";
    }

    public override void OnOpen()
    {
        bool hasNext = Stages.Next != null && !InTutorial;
        countdown.Offer(hasNext ? StartNextStage : null, E_unlock.关卡自动下一关, mayCount: !_getNewHero);
        ResultSounds.Play(isWin: true);
    }

    public override void OnClose()
    {
        base.OnClose();
        countdown.Cancel();
        Awards.Despawner(awards_container);
    }

    public bool OnBack()
    {
        BackToMap();
        return true;
    }

    private void StartNextStage()
    {
        if (CanLeave)
            HandOverToBattle(new Command_battle_enterBattle { map = Stages.Next! });
    }

    private void BackToMap()
    {
        if (!CanLeave)
            return;
        countdown.Switch(false);
        var save = GameApp.GetModel<SaveModel>();
        if (InTutorial)
            save.battle_idle_income = Math.Max(save.battle_idle_income, TutorialIdleIncome);
        HandOverTo(Battle_map_select.Enter(Battle_map_select.CurrentChapter));
        GameApp.GetSystem<RewardSystem>().FlyGranted(rewards, awards_container.Children);
    }

    /// <summary>The popup of a new hero has come up, and no battle may start behind it.</summary>
    public sealed class Event_getNewHero_stopAutoNextBattle;
}

using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Campaign.Idle;
using Kelvory.Game.BattleModes.Campaign.Strongholds;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>The map of one chapter. It starts the next stage and carries the idle income.</summary>
public sealed class Battle_map_select : HandOverWindow, IBackHandler, IGuideTargets, BtnUtility.ITargets, ISample
{
    /// <summary>Asks for the chapter of the next stage.</summary>
    public const int CurrentChapter = -1;

    /// <summary>Asks for the chapter that was shown last.</summary>
    public const int LastChapter = 0;

    public FuncButton startBtn = null!;
    public Button exitBtn = null!;
    public Button backWorldBtn = null!;
    public Label chapterT = null!;
    public ChapterRoad road = null!;
    [Node("road/maps_container/strongholds")] public StrongholdLayer strongholds = null!;
    public IdleBox Idle = null!;
    public IdlePanel Idle_panel = null!;

    private int _lastSelectChapter;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_战斗进入关卡, startBtn.button), new(E_click_action.按钮_战斗选关关闭, exitBtn),
        new(E_click_action.按钮_战斗选关宝箱, Idle.idle_box_btn),
        new(E_click_action.按钮_战斗选关宝箱领取, Idle_panel.idle_panel_getBtn.button),
        new(E_click_action.按钮_战斗选关宝箱关闭, Idle_panel.idle_closeBtn),
    ];

    public IEnumerable<(BtnUtility.E_btn Type, IPlaced? Button)> Targets => [(BtnUtility.E_btn.开始战斗, startBtn)];

    /// <summary>Opens the map with its music.</summary>
    /// <inheritdoc cref="ShowMapWithChapter" path="/param"/>
    public static Battle_map_select? Enter(int chapter)
    {
        audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.battle_select);
        var map = UIManager.It.Open<Battle_map_select>();
        map?.ShowMapWithChapter(chapter);
        return map;
    }

    public override E_status_dynamic Status_show() => E_status_dynamic.managerCoin;

    public override void OnInit()
    {
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.引导_订单完成);
        startBtn.AddListener(_enterFight);
        backWorldBtn.Clicked += () =>
        {
            if (CanLeave)
                HandOverTo(UIManager.It.Open<Battle_map_world>());
        };
        Idle.idle_box_btn.Clicked += OpenIdlePanel;
    }

    /// <param name="chapter">A chapter from 1 on, <see cref="CurrentChapter"/> or <see cref="LastChapter"/>.</param>
    public void ShowMapWithChapter(int chapter)
    {
        if (chapter != LastChapter)
            _lastSelectChapter = chapter == CurrentChapter ? Stages.Chapter : Math.Max(chapter, 0);
        Draw();
    }

    public void OpenIdlePanel() => Idle_panel.Open();

    public override void OnOpen()
    {
        if (StageVictory.SettleUnclaimed() is { } victory)
        {
            _lastSelectChapter = Stages.Chapter;
            UIManager.It.ShowRewards(victory.Rewards, UILayer.front);
        }

        IdleClaims.StartCounting();
        Draw();
        road.Animate(WhileOpen);
        Idle.Animate(WhileOpen);
    }

    public override void RefreshView()
    {
        ShowCounters(Const.Jewelkey);
        road.RefreshReward();
    }

    public override void OnClose()
    {
        base.OnClose();
        Idle_panel.Close();
        strongholds.Show([]);
    }

    public bool OnBack() => Idle_panel.CloseTop();

    void ISample.ShowSample()
    {
        GameApp.GetModel<SaveModel>().battle_map_index = 7;
        Draw();
    }

    private void Draw()
    {
        if (_lastSelectChapter == 0)
            _lastSelectChapter = Stages.Chapter;
        chapterT.Text = Stages.ContinentName(_lastSelectChapter);
        road.Show(_lastSelectChapter);
        Idle.Object.Active = Stages.NextId > 1;
        Idle.RefreshView();
        startBtn.Object.Active = Stages.Next != null;
        if (Stages.Next is { } next)
            startBtn.SetMainText($"{LL("战斗_出击")} {Stages.NameOf(next.ID)}");
    }

    private void _enterFight()
    {
        if (Stages.Next is not { } stage || !CanLeave)
            return;
        _lastSelectChapter = stage.Chapter;
        HandOverToBattle(new Command_battle_enterBattle { map = stage });
    }

    /// <summary>A quick claim of idle income has been paid.</summary>
    public sealed class Event_idle_2hour_get : BaseEvent;
}

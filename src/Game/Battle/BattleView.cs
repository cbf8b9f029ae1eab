using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle;

/// <summary>The battle window. It leads a battle from the formation stage through the fight to its one exit.</summary>
public sealed partial class BattleView : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IBackHandler
{
    /// <summary>The physics layer of the player's units.</summary>
    public const int s_self_layer = 10;

    /// <summary>The physics layer of the enemies.</summary>
    public const int s_enemy_layer = 11;

    /// <summary>How long the field stays in sight after the last unit of a side has fallen.</summary>
    private const float EndSeconds = 1;

    private const float UncoverDelay = .1f;

    /// <summary>Lies in the layer "ground" while the game runs, below the units.</summary>
    public Image bgImg = null!;

    /// <summary>The formation editor.</summary>
    public BattleView_drag_fighter _dragPanel = null!;

    public battle_info_ui battle_Info_Ui = null!;
    public battle_info_ui battle_Info_Ui_arena = null!;
    public BattleControls controls = null!;
    public TimeStop timeStop = null!;

    private Battlefield battlefield = null!;
    private Battle_map_data? battle;
    private double _battle_start_time;
    private bool isLeaving;

    static BattleView() => Loop.Restarted += static () =>
    {
        (s_bg_load_end, debug_enemyStr) = (false, "");
        S_enemyPos.Clear();
    };

    /// <summary>True while a battle's background is shown.</summary>
    public static bool s_bg_load_end { get; private set; }

    /// <summary>The markers of the enemy's slots, in slot order. The formation editor fills the list.</summary>
    public static List<SceneObject> S_enemyPos { get; } = [];

    /// <summary>Unless it is empty, this formation text replaces that of every battle.</summary>
    public static string debug_enemyStr { get; set; } = "";

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    public E_status_dynamic Status_show() => E_status_dynamic.hideHomeStar;

    public override void OnInit()
    {
        battlefield = new Battlefield();
        bgImg.Object.Active = false;
        bgImg.Object.Parent = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.ground);
        bgImg.Object.MoveToBack();
        Life.OnEnd(bgImg.Object.Destroy);
        HitResolution.Listen(Life);
        _dragPanel.Init();
        timeStop.shootTime_init(bgImg);
        controls.Init();
        controls.ExitAsked += Exit;
        controls.RestartAsked += Restart;
        EventManager.instance.AddListener<BattleView_drag_fighter.Event_buzhenEnd_startFight>(_ => StartFight(), Life);
        EventManager.instance.AddListener<BattleView_drag_fighter.Event_recordDefenceZhenrong>(_ => Exit(), Life);
        GameApp.RegisterEvent<Event_battleEnd>(e => LeaveByEnd(e.isWin).Forget(), Life);
        EventManager.instance.AddListener<Event_guide_end_resume_fight>(_ => ResumeAfterTutorial(), Life);
    }

    /// <summary>Sets the window up for a battle, in its formation stage.</summary>
    public void SetData(Battle_map_data data)
    {
        (battle, isLeaving) = (data, false);
        SDKManager.LogEnterBattle(data.id);
        bgImg.Sprite = Sprites.Get(data.bgId);
        s_bg_load_end = true;
        _dragPanel.OnOpen().Forget();
        EnemyLineup._createFighters(data, S_enemyPos);
        controls.SetUIData();
        battle_Info_Ui_arena.Show(data.type == E_battleMapType.arena_fight).SetData();
        battle_Info_Ui.Show(data.type is not (E_battleMapType.arena_fight or E_battleMapType.arena_setDefenceZhenrong))
            .SetData();
        if (data.IsChallenge)
            SDKManager.LogOpenPanel("挑战副本备战界面");
        else if (data.type is E_battleMapType.guanqia or E_battleMapType.guanqia_boss)
            SDKManager.LogOpenPanel("关卡副本备战界面");
    }

    public override void OnOpen() => ShowCounters();

    public override void OnClose()
    {
        GameControl.It.ExitBattle();
        EventManager.instance.Raise(new BattleView_drag_fighter.Event_buzhenEnd_startFight_clear_drag());
        battlefield.Clear();
        controls.Stop();
        timeStop._setShootTimeEnd();
        EventManager.instance.Raise(new BattleIdlePlay.Event_battle_end_idlePlay_resume());
    }

    public bool OnBack()
    {
        controls.HandleBack();
        return true;
    }

    /// <summary>Leaves the battle without a result.</summary>
    public void Exit() => LeaveEarly(new Command_battle_leave_notEnd());

    /// <summary>Leaves the battle and enters it anew.</summary>
    public void Restart() => LeaveEarly(new Command_battle_reOpenBattle());

    /// <summary>Stops the fight and closes the window, behind the transition.</summary>
    public async Task StopBattle()
    {
        // The units stay in sight until the mask has covered them.
        Model.Stop();
        controls._closeOpenView();
        timeStop._setShootTimeEnd();
        s_bg_load_end = false;
        await Battle_pass_mask.CoverScreen(Life);
        Panel.Close();
        GameControl.It.BattleViewToggle_forceHideLobby();
    }

    protected override void OnEnable() => bgImg.Object.Active = true;

    protected override void OnDisable() => bgImg.Object.Active = false;

    protected override void OnUpdate()
    {
        if (battle == null)
            return;
        battlefield.Step();
        timeStop._shootTime_update();
    }

    /// <summary>Takes the units of the formation stage into the fight, and starts it.</summary>
    private void StartFight()
    {
        _battle_start_time = Clocks.RealNow;
        BattleSounds.Start(battle!);
        controls.ShowStart().Forget();
        controls.heads.Bind(battlefield._setBuZhenPersonIntoFightMap(_dragPanel.drag_container_all));
        EventManager.instance.Raise(new BattleView_drag_fighter.Event_buzhenEnd_startFight_clear_drag());
        battlefield.Start().Forget();
    }

    private void ResumeAfterTutorial()
    {
        BattleModel.s_fight_pause = false;
        battlefield.StartTrees();
    }

    private void LeaveEarly(Command next)
    {
        if (isLeaving)
            return;
        isLeaving = true;
        Model.autoNext = false;
        Leave(next).Forget();
    }

    private async Task LeaveByEnd(bool isWin)
    {
        if (isLeaving || battle == null)
            return;
        isLeaving = true;
        controls._closeOpenView();
        GameApp.SendCommand(new Command_tower_recordLife());
        SDKManager.LogBattleResult(isWin, (float)(Clocks.RealNow - _battle_start_time), battle.type, battle.id);
        await Wait.Seconds(EndSeconds, life: Model.Battle);
        await Leave(new Command_battle_leave_End { isWin = isWin });
    }

    private async Task Leave(Command next)
    {
        await StopBattle();
        Failures.Catch(() => GameApp.SendCommand(next));
        await Wait.Seconds(UncoverDelay, life: Life);
        // A battle that has begun meanwhile opens the mask itself, when its formation stands.
        if (Model.Battle.IsOver)
            GameApp.SendEvent<Battle_pass_mask.Event_pass_end>();
    }
}

using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Effects;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Hud;

/// <summary>What the player can press in a battle: exit, pause, speed and automatic skills, with their hints.</summary>
public sealed class BattleControls : Component
{
    private const float StartShowSeconds = 1.4f;

    /// <summary>Leaves the formation editor.</summary>
    public Button exit_btn = null!;

    /// <summary>All that shows only during the fight.</summary>
    public SceneObject battle_start_ui = null!;

    public HeadRow heads = null!;

    /// <summary>The buttons of the fight, which the tutorial hides.</summary>
    public SceneObject ControlNode = null!;

    public Button pause_btn = null!;
    public Button speed_btn = null!;
    public Button auto_btn = null!;
    public SceneObject tip_speed = null!;
    public SceneObject tip_auto = null!;

    /// <summary>Takes all clicks while the fight starts and after it has ended.</summary>
    public SceneObject ControlNode_maskStopClick = null!;

    public BattleStartUIControl BattleStartEffectVs = null!;
    public SceneObject pause_panel = null!;
    public Button pause_panel_continue = null!;
    public Button pause_panel_refresh = null!;
    public Button pause_panel_exit = null!;

    [Node("speed_btn")] private SpeedButton speed = null!;
    [Node("auto_btn")] private AutoButton auto = null!;

    /// <summary>The arena's defence formation as it was before it was edited; null in other battles.</summary>
    private int[]? _whenOpenDefenceZhenrong;

    /// <summary>The player wants to leave the battle without a result.</summary>
    public event Action? ExitAsked;

    public event Action? RestartAsked;

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static bool InTutorial => GameApp.GetSystem<GuideSystem>()._guideShow;

    /// <summary>Called once, by the battle's window.</summary>
    public void Init()
    {
        exit_btn.Clicked += LeaveFormation;
        pause_btn.Clicked += () => DuringFight(Pause);
        speed_btn.Clicked += () => DuringFight(speed.Step, tip_speed);
        auto_btn.Clicked += () => DuringFight(auto.Toggle, tip_auto);
        pause_panel_continue.Clicked += _resumeGame;
        pause_panel_exit.Clicked += () => LeavePause(Exit);
        pause_panel_refresh.Clicked += () => LeavePause(RestartAsked);
    }

    /// <summary>Prepares the controls for the current battle's formation stage.</summary>
    public void SetUIData()
    {
        var type = Model.currentBattleMapData?.type;
        _whenOpenDefenceZhenrong = type == E_battleMapType.arena_setDefenceZhenrong
            ? [.. Save.battle_drag_pos_defence] : null;
        // A rival's fight cannot be fled or tried again.
        exit_btn.Object.Active = pause_panel_exit.Object.Active = type != E_battleMapType.arena_fight;
        pause_panel_refresh.Object.Active = type is not (E_battleMapType.arena_fight or E_battleMapType.tower);
        Stop();
        ControlNode_maskStopClick.Active = false;
        ControlNode.Active = !InTutorial;
        speed.Prepare();
        auto._flushBtnsStatus();
    }

    /// <summary>Plays the banner that starts the fight, then gives the player the controls.</summary>
    public async Task ShowStart()
    {
        var battle = Model.Battle;
        exit_btn.Object.Active = false;
        battle_start_ui.Active = ControlNode_maskStopClick.Active = BattleStartEffectVs.Object.Active = true;
        BattleStartEffectVs.Play();
        await Wait.Seconds(StartShowSeconds, life: battle);
        HideBanner();
        ControlNode_maskStopClick.Active = !Model.battle_run;
        // The tutorial leaves the player only the heads. It may end or be skipped in the middle of the fight.
        if (InTutorial)
            await Wait.Until(() => !InTutorial, battle);
        else
            _tips_check();
        ControlNode.Active = true;
    }

    /// <summary>The battle is over or being left: nothing can be pressed any more.</summary>
    public void _closeOpenView()
    {
        ControlNode_maskStopClick.Active = true;
        _resumeGame();
    }

    /// <summary>Hides all that belongs to a running fight.</summary>
    public void Stop()
    {
        battle_start_ui.Active = tip_auto.Active = tip_speed.Active = false;
        HideBanner();
        _resumeGame();
    }

    /// <summary>The back key leaves the formation editor, and pauses or continues the fight.</summary>
    public void HandleBack()
    {
        if (ControlNode_maskStopClick.Active || InTutorial)
            return;
        if (pause_panel.Active)
            _resumeGame();
        else if (exit_btn.Object.Active)
            LeaveFormation();
        else
            DuringFight(Pause);
    }

    private static void DuringFight(Action action, SceneObject? hint = null)
    {
        if (!Model.battle_run)
            return;
        hint?.Active = false;
        action();
    }

    private void HideBanner()
    {
        BattleStartEffectVs.Reset();
        BattleStartEffectVs.Object.Active = false;
    }

    /// <summary>Points at automatic skills in the first stages, and at the speed a little later.</summary>
    private void _tips_check()
    {
        tip_auto.Active = Save.battle_map_index is >= 1 and <= 9 && !Save.battle_skill_auto;
        tip_speed.Active = Save.battle_map_index is >= 11 and <= 15 && Save.battle_speed_select == SpeedChoice.Normal;
    }

    private void Pause() => BattleModel.s_fight_pause = GameSpeed.Paused = pause_panel.Active = true;

    private void _resumeGame() => BattleModel.s_fight_pause = GameSpeed.Paused = pause_panel.Active = false;

    private void LeavePause(Action? leave)
    {
        _resumeGame();
        leave?.Invoke();
    }

    private void LeaveFormation()
    {
        foreach (var (slot, id) in (_whenOpenDefenceZhenrong ?? []).Index())
            Save.battle_drag_pos_defence[slot] = id;
        Exit();
    }

    private void Exit()
    {
        Model.autoNext = false;
        ExitAsked?.Invoke();
    }
}

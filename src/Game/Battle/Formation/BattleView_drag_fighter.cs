/*
 * Runs the step before a battle in which the player picks who fights. Init wires cards, slot
 * markers, figures and listeners together and must come before OnOpen, which prepares each battle:
 * it cleans the saved formation, draws the cards and places at most one figure a frame before it
 * lets the player act. The formation is not kept here but read afresh from FightSystem, while
 * TakesInput gates both buttons. Start checks the formation, then either announces a finished
 * defence or hands over to StartFight, which hides the editor.
 */
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Formation;

/// <summary>
/// The formation editor, in which every battle begins: the hero cards, the slots on the field, the start button and
/// the one-key deploy. It edits the saved formation in place.
/// </summary>
public sealed partial class BattleView_drag_fighter : Component, IGuideTargets
{
    /// <summary>
    /// Seconds for which the one-key button stays grey and ignores presses: after one at 10.0, the
    /// next counts from 13.0.
    /// </summary>
    private const double OneKeyPause = 3;

    /// <summary>A press on start this soon after a drag is taken for a slip.</summary>
    private const double StartPauseAfterDrag = .5;

    /// <summary>The parent of the cards.</summary>
    public SceneObject import_container = null!;

    public ScrollView scrollRect = null!;

    /// <summary>The parent of all that stands on the field, both sides.</summary>
    public SceneObject drag_container_all = null!;

    /// <summary>The parent of the player's figures.</summary>
    public SceneObject drag_container_self = null!;

    public Button startBtn = null!;
    public Label startBtn_txt = null!;

    /// <summary>Fills the open slots with the strongest heroes.</summary>
    public Button autoUpBtn = null!;

    /// <summary>Says that more heroes could be placed.</summary>
    public SceneObject weakGuide_alter = null!;

    [Node] private SceneObject dragHint = null!;
    [Node("prepare_battle")] private prepare_battle pool = null!;

    private SlotMarkers slots = null!;
    private FormationField figures = null!;
    /// <summary>
    /// The open slots as OpenSlots last counted them; a slot unlocked later counts from the next
    /// OnOpen.
    /// </summary>
    private int _onlineNum;
    /// <summary>
    /// Minus infinity lets the first press through, as the time since then is infinite and so not
    /// below OneKeyPause.
    /// </summary>
    private double _oneKeyUpTime = double.NegativeInfinity;
    private bool _arenaZhenrongType, isOneKeyGrey;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_战斗点击经理1, pool._waitUseClickInstructor.Find(card => card.HaveData())?.click_btn),
        new(E_click_action.按钮_战斗一键上阵, autoUpBtn),
        new(E_click_action.按钮_战斗_开始, startBtn),
    ];

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    /// <summary>False until the figures stand, and again from the start of the fight.</summary>
    private bool TakesInput
    {
        get => Object.CG().Interactable;
        set => Object.CG().Interactable = value;
    }

    /// <summary>Called once, by the battle's window.</summary>
    public void Init()
    {
        // Comes first because it creates the slot markers that the figures are given below.
        _flushDragRectPos();
        pool.Fill(import_container);
        figures = new(pool, slots, drag_container_self);
        figures.Subscribe(Life);
        startBtn.Clicked += Start;
        autoUpBtn.Clicked += DeployBest;
        GameApp.GetUtility<UnlockUtility>().ToggleShow(E_unlock.战斗_一键上阵, autoUpBtn.Object);
        EventManager.instance.AddListener<Event_flushHeadShow>(_ => _flushHeadShow(), Life);
        EventManager.instance.AddListener<Event_flushPosFromSaveIndex>(_ => _flushAllPersonPos(), Life);
    }

    /// <summary>Prepares the editor for the current battle. A battle that stops meanwhile cancels it.</summary>
    public async Task OnOpen()
    {
        GameControl.It.EnterBattle();
        (Object.Active, TakesInput, startBtn.Object.Active) = (true, false, false);
        _arenaZhenrongType =
            Model.currentBattleMapData?.type == Battle_map_data.E_battleMapType.arena_setDefenceZhenrong;
        startBtn_txt.Text = LanguageConfig.Get(_arenaZhenrongType ? "保存阵容" : "开始战斗");
        OpenSlots();
        figures.Clear();
        _flushHeadShow();
        scrollRect.NormalizedPosition = new(0, 1);

        var battle = Model.Battle;
        await Wait.Frames(2, battle);
        GameApp.SendCommand(new Command_tower_checkBuzhenNeedRemoveDeadInstructor());
        // The loop spans several frames, so it walks a copy that later changes to the formation
        // cannot disturb. The copy is taken after the command above, so that a hero removed by it
        // gets no figure.
        foreach (int id in Rules.GetBuzhenList().ToArray())
        {
            if (id != FightSystem.EmptySlot)
                figures.Place(id);
            await Wait.Frame(battle);
        }

        _flushHeadShow();
        EventManager.instance.Raise(new PB_battle_map_drag_pos.Event_flush_rect_showOrHide());
        (TakesInput, startBtn.Object.Active) = (true, true);
        // Start returns at once unless TakesInput is set, so this must follow the line above. With
        // an empty formation it only shows the tip, and the editor stays open.
        if (Model.autoNext)
            Start();
        GameApp.SendEvent<Battle_pass_mask.Event_pass_end>();
    }

    protected override void OnUpdate()
    {
        // A preview of the template is never initialised.
        if (figures is null || !startBtn.Object.Active)
            return;
        figures.Update();
        int placed = FormationSlots.CountFilled(Rules.GetBuzhenList());
        bool inTutorial = GameApp.GetSystem<GuideSystem>()._guideShow;
        // The smaller of open slots and heroes is the goal: with 5 slots and 3 heroes, the hint
        // goes once 3 are placed. The drag hint waits for that, so the two never show together.
        weakGuide_alter.Active = !inTutorial && placed < Math.Min(_onlineNum, Rules.FightInstructors.Count);
        dragHint.Active = !inTutorial && !weakGuide_alter.Active && placed > 0;
        // The flag holds what the button shows now. It is flipped only when it disagrees with the
        // clock, so the button is redrawn twice for a press, not in each frame.
        if (isOneKeyGrey != (Clocks.Now - _oneKeyUpTime < OneKeyPause))
            UIManager.It.SetIsGray(autoUpBtn, isOneKeyGrey = !isOneKeyGrey);
    }

    private void _flushDragRectPos()
    {
        var markers = Object.AllBelow<PB_battle_map_drag_pos>();
        slots = new(markers);
        BattleView.S_enemyPos.Clear();
        // The enemy list is static and may hold markers of an earlier editor, hence the clearing.
        // Sorting by posIndex makes its order independent of the scene tree.
        BattleView.S_enemyPos.AddRange(
            markers.Where(one => !one.IsOwn).OrderBy(one => one.posIndex).Select(one => one.Object));
    }

    private void OpenSlots()
    {
        Rules.Online_maxNum = _onlineNum = FormationSlots.OpenCount;
        FormationSlots.Clean(Rules.GetBuzhenList(), _onlineNum, Rules.FightInstructors.ContainsKey);
        slots.ShowLocks(FormationSlots.UnlockLevels);
    }

    /// <summary>Shows the heroes on the cards, strongest first.</summary>
    private void _flushHeadShow()
    {
        var heroes = Rules.FightInstructors.Values.OrderBy(hero => hero.power).Reverse().ToList();
        // Cards beyond the last hero get null; if there are more heroes than cards, the weakest
        // are left out.
        foreach (var (index, card) in pool._waitUseClickInstructor.Index())
            card.FlushInfo(heroes.ElementAtOrDefault(index));
    }

    private void _flushAllPersonPos()
    {
        EventManager.instance.Raise(new Event_flush_drag_container_after_drag());
        EventManager.instance.Raise(new PB_battle_map_drag_pos.Event_flush_rect_showOrHide());
    }

    private void DeployBest()
    {
        if (!TakesInput || Clocks.Now - _oneKeyUpTime < OneKeyPause)
            return;
        _oneKeyUpTime = Clocks.Now;
        GameApp.SendCommand(new Command_battle_oneKey_up { onlineMaxNum = _onlineNum });
    }

    private void Start()
    {
        if (!TakesInput)
            return;
        if (FormationSlots.CountFilled(Rules.GetBuzhenList()) == 0)
        {
            UIManager.It.ShowTips(LanguageConfig.Get("起码上阵一个"));
            return;
        }

        if (Clocks.Now - PB_battle_map_person_drag.s_lastDragTime < StartPauseAfterDrag)
            return;
        // Closed before anything is raised, so a second press ends at the first check. OnOpen
        // opens it again.
        TakesInput = false;
        if (_arenaZhenrongType)
        {
            Log.Info("保存阵容  关闭");
            EventManager.instance.Raise(new Event_recordDefenceZhenrong());
        }
        else
        {
            StartFight().Forget();
        }
    }

    private async Task StartFight()
    {
        figures.SnapToSlots();
        GameApp.SendCommand(
            new Command_task_addValue { type = Command_task_addValue.E_countType.joinBattleTimes, value = 1 });
        // Taken before the event, so the wait belongs to this battle even if a listener changes
        // the model's. If the battle stops during that frame, the steps after the wait are
        // skipped.
        var battle = Model.Battle;
        EventManager.instance.Raise(new Event_buzhenEnd_startFight());
        await Wait.Frame(battle);
        Object.Active = false;
        GameApp.SendCommand(new Command_tower_recordLife());
    }
}

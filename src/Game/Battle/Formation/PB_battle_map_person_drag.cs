using Kelvory.Engine.Input;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Formation;

/// <summary>
/// A figure of the formation editor: a hero with his soldiers, who can be dragged to another slot or tapped away.
/// They are the real fighters; the battle takes them over when it starts.
/// </summary>
public sealed class PB_battle_map_person_drag : Component, IPointerHandler
{
    /// <summary>Below this height over the middle of the slots the hero list begins, and a drag ends.</summary>
    private const float LowestDrag = -330;

    private const float SettleSeconds = .14f;
    private const float LiftedScale = 1.1f;

    public SceneObject manager_container = null!;
    public Button clickBtn = null!;
    public PB_instructorLv _InstructorLv = null!;

    private prepare_battle pool = null!;

    /// <summary>From the pointer to the figure, while it is dragged.</summary>
    private Vector2 offset;

    static PB_battle_map_person_drag() => Loop.Restarted += static () => s_lastDragTime = double.NegativeInfinity;

    /// <summary>When any figure was last moved by the pointer.</summary>
    public static double s_lastDragTime { get; private set; } = double.NegativeInfinity;

    /// <summary>The hero's id, or -1 while the figure is idle.</summary>
    public int _personId { get; private set; } = FightSystem.EmptySlot;

    public bool IsDragged { get; private set; }

    public PointerEventKind Handles => PointerEventKind.Dragging;

    public void Init(prepare_battle owner)
    {
        pool = owner;
        clickBtn.Clicked += () => GameApp.SendCommand(new Command_battle_instructor_click { id = _personId });
    }

    /// <summary>Creates the hero's fighters.</summary>
    public void SetData(int id)
    {
        _personId = id;
        _InstructorLv.SetInstructorId(id);
        if (GameApp.GetSystem<FightSystem>().GetInstructorByMonsterID(id) is { } hero)
            OwnTroop.Create(hero, manager_container);
        else
            Log.Error($"错误：上阵人物数据{id}不存在于佣兵列表");
    }

    /// <summary>Moves the figure to its hero's slot, at once or with a short glide.</summary>
    public void FlushPos(SlotMarkers slots, bool glide = false)
    {
        int slot = GameApp.GetSystem<FightSystem>().GetBuzhenList().IndexOf(_personId);
        if (slot < 0)
        {
            Log.Error("【收到一个没上阵经理的刷新位置请求】");
            return;
        }

        Object.KillTweens();
        (IsDragged, Object.LocalScale) = (false, Vector2.One);
        if (glide)
            Object.MoveTo(slots.PositionOf(slot), SettleSeconds).Ease(Ease.OutQuad);
        else
            Object.Position = slots.PositionOf(slot);
    }

    /// <summary>Returns the fighters that it still holds to their pools, and then itself.</summary>
    public void _recyleSoldier()
    {
        foreach (var fighter in manager_container.AllBelow<Fighter_control>())
            fighter.Despawn();
        SetUnuse();
    }

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (kind == PointerEventKind.DragBegin)
            Lift(e.PressPosition);
        else if (IsDragged && kind == PointerEventKind.Drag)
            Follow(e.Position + offset);
        else if (IsDragged && kind == PointerEventKind.DragEnd)
            Drop();
    }

    private void SetUnuse()
    {
        Object.KillTweens();
        (_personId, IsDragged) = (FightSystem.EmptySlot, false);
        pool.BackDragPerson(this);
    }

    private void Lift(Vector2 pointer)
    {
        if (!clickBtn.IsUsable)
            return;
        Object.KillTweens();
        Object.MoveToFront();
        (IsDragged, offset, Object.LocalScale) = (true, Object.Position - pointer, new(LiftedScale));
    }

    private void Follow(Vector2 position)
    {
        s_lastDragTime = Clocks.Now;
        if (position.Y - Object.Parent!.Position.Y < LowestDrag)
            Drop();
        else
            Object.Position = position;
    }

    private void Drop()
    {
        IsDragged = false;
        EventManager.instance.Raise(
            new PB_battle_map_drag_pos.Event_check_person_near { personId = _personId, dragPos = Object.Position });
        EventManager.instance.Raise(new BattleView_drag_fighter.Event_flushPosFromSaveIndex());
    }
}

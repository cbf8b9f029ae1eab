using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Field;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Formation.BattleView_drag_fighter;

namespace Kelvory.Game.Battle.Formation;

/// <summary>Keeps the figures and slot markers on the field in step with the formation that is edited.</summary>
public sealed class FormationField(prepare_battle pool, SlotMarkers slots, SceneObject container)
{
    private static List<int> Formation => GameApp.GetSystem<FightSystem>().GetBuzhenList();

    public void Subscribe(Life life)
    {
        var bus = EventManager.instance;
        bus.AddListener<Event_addNewInstructorOnline>(e => Place(e.personId), life);
        bus.AddListener<Event_InstructorDown>(e => FigureOf(e.personId)?._recyleSoldier(), life);
        bus.AddListener<Event_flush_drag_container_after_drag>(_ => Settle(), life);
        bus.AddListener<Event_buzhenEnd_startFight_clear_drag>(_ => Clear(), life);
        bus.AddListener<PB_battle_map_drag_pos.Event_flush_rect_showOrHide>(_ => slots.ShowFrames(Formation), life);
        bus.AddListener<PB_battle_map_drag_pos.Event_check_person_near>(Drop, life);
    }

    /// <summary>Stands a hero of the formation on his slot, unless he has a figure already.</summary>
    public void Place(int id)
    {
        if (FigureOf(id) != null || pool.GetNoUseDragPerson(container) is not { } figure)
            return;
        figure.SetData(id);
        figure.FlushPos(slots);
        DepthOrder.Sort(container);
    }

    public void Clear()
    {
        while (pool.PlacedFigures is [.., var last])
            last._recyleSoldier();
    }

    /// <summary>Ends all glides, so that the fighters start from their slots.</summary>
    public void SnapToSlots() => pool.PlacedFigures.ForEach(figure => figure.FlushPos(slots));

    /// <summary>Lights the slot under a dragged figure; else draws lower figures over higher ones.</summary>
    public void Update()
    {
        var dragged = pool.PlacedFigures.Find(static figure => figure.IsDragged);
        slots.ShowAimed(dragged == null ? null : slots.NearestOpen(dragged.Object.Position));
        if (dragged == null)
            DepthOrder.Sort(container);
    }

    private PB_battle_map_person_drag? FigureOf(int id) => pool.PlacedFigures.Find(figure => figure._personId == id);

    private void Drop(PB_battle_map_drag_pos.Event_check_person_near e)
    {
        // The back key may leave the editor in the middle of a drag, and has restored the formation by then.
        if (!GameApp.GetModel<BattleModel>().Battle.IsOver && slots.NearestOpen(e.dragPos) is { posIndex: var slot })
            GameApp.SendCommand(new Command_battle_exchange_person_pos { personId = e.personId, posIndex = slot });
    }

    private void Settle()
    {
        foreach (var figure in pool.PlacedFigures.ToArray())
        {
            if (Formation.Contains(figure._personId))
                figure.FlushPos(slots, glide: true);
            else
                figure._recyleSoldier();
        }
    }
}

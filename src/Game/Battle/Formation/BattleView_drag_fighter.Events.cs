namespace Kelvory.Game.Battle.Formation;

// The events of the formation editor. All travel on the event bus.
public sealed partial class BattleView_drag_fighter
{
    /// <summary>A hero was put on a slot.</summary>
    public sealed class Event_addNewInstructorOnline : BaseEvent
    {
        public int index;
        public int personId;
    }

    /// <summary>A hero was taken off his slot.</summary>
    public sealed class Event_InstructorDown : BaseEvent
    {
        public int index;
        public int personId;
    }

    /// <summary>The cards are to be drawn again.</summary>
    public sealed class Event_flushHeadShow : BaseEvent;

    /// <summary>Heroes may have changed their slots.</summary>
    public sealed class Event_flushPosFromSaveIndex : BaseEvent;

    /// <summary>Each figure goes to its slot, or back to the pool if it has none.</summary>
    public sealed class Event_flush_drag_container_after_drag : BaseEvent;

    /// <summary>All figures go back to the pool.</summary>
    public sealed class Event_buzhenEnd_startFight_clear_drag : BaseEvent;

    /// <summary>The formation is done: the fight starts.</summary>
    public sealed class Event_buzhenEnd_startFight : BaseEvent;

    /// <summary>The arena's defence formation is done: the battle is left and the formation kept.</summary>
    public sealed class Event_recordDefenceZhenrong : BaseEvent;
}

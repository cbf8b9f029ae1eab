namespace Kelvory.Game.Managers;

/// <summary>A hero was put in charge of an area, or taken off one.</summary>
public sealed class InstructorPlanEvent : BaseEvent
{
    /// <summary>0 when the hero was taken off.</summary>
    public int areaId;

    public int instructorId;
}

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Sent through the root: a main task has opened the panel of an area.</summary>
public sealed class Event_ClickTaskJumpAreaUI
{
    public int taskID;
    public int areadID;
}

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Where a box that points open stands.</summary>
public enum box_status
{
    locked = 0,
    canOpen = 1,
    opened = 2,
}

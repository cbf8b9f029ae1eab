using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Input;

/// <summary>
/// Hands pointer events to actions. It takes the kinds that have one and lets all others pass upwards.
/// </summary>
public class PointerRelay : Component, IPointerHandler
{
    private readonly List<(PointerEventKind Kinds, Action<PointerEvent> Action)> entries = [];

    public PointerEventKind Handles { get; private set; }

    /// <summary>Adds an action for one or more kinds. Actions run in the order in which they were added.</summary>
    public PointerRelay On(PointerEventKind kinds, Action<PointerEvent> action)
    {
        entries.Add((kinds, action));
        Handles |= kinds;
        return this;
    }

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        for (int i = 0, count = entries.Count; i < count; i++)
        {
            if ((entries[i].Kinds & kind) != 0)
                entries[i].Action(e);
        }
    }
}

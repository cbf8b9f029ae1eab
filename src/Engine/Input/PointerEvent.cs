using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Input;

/// <summary>What the pointer did, in screen units.</summary>
/// <param name="Hit">The topmost object under the pointer; during a drag the one that was pressed.</param>
/// <param name="Position">Where the pointer is.</param>
public readonly record struct PointerEvent(SceneObject? Hit, Vector2 Position)
{
    public Vector2 PressPosition { get; init; }

    /// <summary>In a drag the way since the last event or the press; for the wheel its notches.</summary>
    public Vector2 Delta { get; init; }

    /// <summary>1 for a click, 2 for a double click, and so on.</summary>
    public int ClickCount { get; init; }
}

using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui;

/// <summary>
/// Fades its object with all below it, and takes them out of the pointer's way. Nested groups multiply.
/// </summary>
public sealed class CanvasGroup : Component
{
    /// <summary>From 0 to 1. What is faded away still runs and still takes the pointer.</summary>
    public float Alpha
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>
    /// Fades all descendants as one image. Otherwise each fades by itself and overlapping ones show through. This
    /// needs a layer while it is half faded: fine for a window, too costly for many small objects.
    /// </summary>
    public bool FadesAsOne { get; set; }

    /// <summary>False lets the pointer through to what lies behind.</summary>
    public bool BlocksPointer { get; set; } = true;

    /// <summary>False makes the controls below it ignore the pointer.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>The opacity that all groups on and above the object leave it.</summary>
    public static float AlphaOf(SceneObject? one) =>
        one == null ? 1 : (On(one)?.Alpha ?? 1) * AlphaOf(one.Parent);

    /// <summary>Whether all groups on and above the object let its controls work.</summary>
    public static bool IsInteractable(SceneObject? one) =>
        one == null || (On(one) is not { Interactable: false } && IsInteractable(one.Parent));

    internal static bool BlocksPointerAt(SceneObject? one) =>
        one == null || (On(one) is not { BlocksPointer: false } && BlocksPointerAt(one.Parent));

    private static CanvasGroup? On(SceneObject one) => one.Get<CanvasGroup>() is { Enabled: true } group ? group : null;
}

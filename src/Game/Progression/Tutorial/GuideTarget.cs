namespace Kelvory.Game.Progression.Tutorial;

/// <summary>The control that performs a click action of the tutorial.</summary>
/// <param name="Action">What the script calls it.</param>
/// <param name="Control">A button or a toggle; null while the window does not have it.</param>
/// <param name="Offset">From the middle of the control to the tip of the finger.</param>
public readonly record struct GuideTarget(E_click_action Action, Control? Control, Vector2 Offset = default);

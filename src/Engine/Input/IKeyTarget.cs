using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Input;

/// <summary>What the player writes into while it is <see cref="Keyboard.Focus"/>.</summary>
public interface IKeyTarget
{
    /// <summary>Where the writing happens, in screen units. An input method opens its list beside it.</summary>
    Rect TextArea { get; }

    /// <summary>A key went down or repeats. Returning true consumes it.</summary>
    bool OnKey(Key key, KeyModifiers modifiers);

    void OnText(string text);

    /// <summary>The input method's unfinished text has changed; it is empty when the method is done.</summary>
    void OnComposition(string text);

    void OnFocusLost();
}

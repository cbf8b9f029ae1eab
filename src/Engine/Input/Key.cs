namespace Kelvory.Engine.Input;

/// <summary>The keys that have a meaning of their own. What is written arrives as text, not as keys.</summary>
public enum Key
{
    Other,

    /// <summary>The back key.</summary>
    Escape,
    Enter,
    Tab,
    Space,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    A,
    C,
    V,
    X,
    F1,
    F2,
    F3,
    F4,
    F5,
    F11,
    F12,
}

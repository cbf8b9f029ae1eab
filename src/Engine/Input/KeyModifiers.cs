namespace Kelvory.Engine.Input;

/// <summary>What is held together with a key.</summary>
[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,

    /// <summary>The key for shortcuts such as copy and paste, whatever the system calls it.</summary>
    Command = 2,
}

namespace Kelvory.Game.Shell.Debugging;

/// <summary>
/// A feature's entries in the debug console, which finds the class by itself. Each public member with a
/// <see cref="System.ComponentModel.DescriptionAttribute"/> is listed: an <c>int</c> as a value, a method as a button.
/// </summary>
public interface IDebugEntries;

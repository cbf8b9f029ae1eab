namespace Kelvory.Desktop;

/// <summary>What the command line asks for; <see cref="GameCommand"/> describes each option.</summary>
public sealed record Options(
    string? Folder, (int Width, int Height)? Size, bool FullScreen, string? Template, bool Strict);

namespace Kelvory.Art.Packing;

/// <summary>The pixels at each edge of a picture that keep their size when it is stretched.</summary>
public readonly record struct Border(int Left, int Top, int Right, int Bottom);

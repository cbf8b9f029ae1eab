namespace Kelvory.Art.Sound.Music;

/// <summary>A note of a song, in beats from its start.</summary>
public sealed record Note(double Beat, double Length, int Pitch, int Velocity);

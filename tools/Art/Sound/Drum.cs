namespace Kelvory.Art.Sound;

/// <summary>Drums by their number in a kit.</summary>
public static class Drum
{
    public const int Bass = 36, Rim = 37, Snare = 38, Clap = 39, HiHat = 42, FloorTom = 43, Tom = 45;
    public const int Cymbal = 49, Tambourine = 54, HighBongo = 60, LowConga = 64, Maracas = 70, WoodBlock = 77;
}

namespace Kelvory.Art.Sound;

/// <summary>Instruments by their General MIDI number, counted from 0.</summary>
public static class Instrument
{
    // Struck
    public const int Piano = 0, ElectricPiano = 4, Glockenspiel = 9, Vibraphone = 11, Marimba = 12, Xylophone = 13;
    public const int TubularBells = 14, Dulcimer = 15, Timpani = 47, Kalimba = 108, Taiko = 116;

    // Plucked
    public const int Guitar = 24, JazzGuitar = 26, CleanGuitar = 27, DoubleBass = 32, BassGuitar = 33;
    public const int Pizzicato = 45, Harp = 46;

    // Sung and bowed
    public const int Strings = 48, SlowStrings = 49, Choir = 52, Voices = 53, WarmPad = 89;

    // Blown
    public const int Trumpet = 56, Trombone = 57, Tuba = 58, MutedTrumpet = 59, Brass = 61, EnglishHorn = 69;
    public const int Clarinet = 71, Flute = 73, Recorder = 74, PanFlute = 75, Ocarina = 79;

    // Drum kits
    public const int Drums = 0, BrushedDrums = 40, OrchestraDrums = 48;
}

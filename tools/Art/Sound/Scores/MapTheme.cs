using Kelvory.Art.Sound.Music;

namespace Kelvory.Art.Sound.Scores;

/// <summary>The campaign map: a waltz for people who plan great journeys.</summary>
public static class MapTheme
{
    private const string Journey =
        "d5/1.5 g5/.5 b5/1 | a5/2 f#5/1 | g5/1.5 f#5/.5 e5/1 | e5/2 g5/1 | " +
        "b5/1.5 a5/.5 g5/1 | e5/1 g5/1 c6/1 | a5/1.5 g5/.5 e5/1 | f#5/2 r/1 | " +
        "d5/1.5 g5/.5 b5/1 | a5/2 f#5/1 | g5/1.5 f#5/.5 e5/1 | e5/2 g5/1 | " +
        "c6/1.5 b5/.5 g5/1 | b5/1.5 a5/.5 g5/1 | a5/1 f#5/1 a5/1 | g5/2 r/1";

    private const string JourneyBelow =
        "b4/2 d5/1 | d5/2 d5/1 | b4/2 b4/1 | c5/2 e5/1 | d5/2 b4/1 | c5/2 e5/1 | c5/2 c5/1 | d5/2 r/1 | " +
        "b4/2 d5/1 | d5/2 d5/1 | b4/2 b4/1 | c5/2 e5/1 | e5/2 e5/1 | d5/2 b4/1 | d5/2 c5/1 | b4/2 r/1";

    private const string Sea =
        "e5/1.5 f#5/.5 g5/1 | f#5/2 d5/1 | e5/1.5 d5/.5 c5/1 | d5/2 b4/1 | " +
        "c5/1.5 d5/.5 e5/1 | g5/2 e5/1 | e5/1 g5/1 c6/1 | a5/2 r/1 | " +
        "b5/1.5 a5/.5 g5/1 | f#5/2 d5/1 | g5/1.5 e5/.5 c5/1 | b4/1 d5/1 g5/1 | " +
        "a5/1.5 g5/.5 e5/1 | e5/1 g5/1 c6/1 | f#5/1 a5/1 c6/1 | a5/1 f#5/1 d5/1";

    private const string JourneyChords = "G D/F# Em C G/B C Am D G D/F# Em C C G/D D7 G";
    private const string SeaChords = "Em Bm C G Am Em C D Em Bm C G Am C D D7";

    private const string Waves = "123432";
    private const string Calm = "x-----";

    public static Song StageSelection() => new("战斗选关界面bgm", "g a b c d e f#", 125)
    {
        FileName = "map",
        BeatsPerBar = 3,
        Melodies = [Journey, Sea],
        Voices = new Dictionary<string, Voice>
        {
            ["flute"] = new(Instrument.Flute, -20, 58) { Room = .3 },
            ["horn"] = new(Instrument.Brass, -21, 78) { Octave = -1, Dark = 2200, Room = .4 },
            ["clarinet"] = new(Instrument.Clarinet, -24, 84) { Octave = -1, Room = .3 },
            ["harp"] = new(Instrument.Harp, -27, 44) { Low = "d4", Room = .3 },
            ["pluck"] = new(Instrument.Pizzicato, -30, 84) { Low = "b3" },
            ["bass"] = new(Instrument.DoubleBass, -28) { Low = "e2", Dark = 2500, Room = .05 },
            ["strings"] = new(Instrument.SlowStrings, -31) { Low = "g3", Dark = 3000, Room = .4 },
            ["bell"] = new(Instrument.Glockenspiel, -33, 90) { Low = "g5", Room = .4 },
            ["drum"] = new(Instrument.OrchestraDrums, -33, 56) { Drum = Drum.Snare },
            ["low drum"] = new(Instrument.OrchestraDrums, -33) { Drum = Drum.Bass },
        },
        Sections =
        [
            new("G C/G G D")
            {
                ["harp"] = Waves,
                ["strings"] = Calm,
                ["pluck"] = "..x.x.",
                ["bass"] = "b---f-",
                ["bell"] = "3.....|......",
            },
            new(JourneyChords)
            {
                ["flute"] = Journey,
                ["harp"] = Waves,
                ["pluck"] = "..x.x.",
                ["bass"] = "b---f-",
            },
            new(SeaChords)
            {
                ["horn"] = Sea,
                ["clarinet"] = Sea,
                ["strings"] = Calm,
                ["harp"] = "1.2.3.",
                ["bass"] = "b-----",
                ["low drum"] = "X.....|......",
            },
            new("C G/B Am G C G/B Am D")
            {
                ["harp"] = Waves,
                ["strings"] = Calm,
                ["pluck"] = "..x.x.",
                ["bass"] = "b---f-",
                ["bell"] = "3.....|1.....",
            },
            new(JourneyChords)
            {
                ["flute"] = Journey,
                ["clarinet"] = JourneyBelow,
                ["bell"] = "3.....|......",
                ["strings"] = Calm,
                ["harp"] = Waves,
                ["pluck"] = "..x.x.",
                ["bass"] = "b---f-",
                ["drum"] = "x...x.|x.oox.",
                ["low drum"] = "X.....",
            },
        ],
    };
}

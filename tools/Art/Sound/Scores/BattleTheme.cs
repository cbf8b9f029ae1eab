using Kelvory.Art.Sound.Music;

namespace Kelvory.Art.Sound.Scores;

/// <summary>Battles: the hook of the base turns serious, and the heroes answer it.</summary>
public static class BattleTheme
{
    private const string Charge =
        "c5/.5 e5/1 c5/.5 b4/1 a4/1 | c5/.5 f5/1 e5/.5 c5/2 | d5/.5 g5/1 f5/.5 d5/1 b4/1 | " +
        "e5/1.5 d5/.5 c5/.5 b4/.5 a4/1 | c5/.5 e5/1 c5/.5 b4/1 a4/1 | a5/1.5 g5/.5 f5/1 c5/1 | " +
        "b4/.5 d5/.5 g5/1 f5/.5 d5/.5 b4/1 | e5/1 g#4/.5 b4/.5 e5/1 r/1";

    private const string ChargeBelow =
        "a4/.5 c5/1 a4/.5 e4/1 e4/1 | a4/.5 c5/1 a4/.5 a4/2 | b4/.5 d5/1 d5/.5 b4/1 g4/1 | " +
        "c5/1.5 a4/.5 a4/.5 e4/.5 e4/1 | a4/.5 c5/1 a4/.5 e4/1 e4/1 | f5/1.5 c5/.5 c5/1 a4/1 | " +
        "g4/.5 b4/.5 d5/1 d5/.5 b4/.5 g4/1 | b4/1 e4/.5 g#4/.5 b4/1 r/1";

    private const string Heroes =
        "e5/1.5 f5/.5 g5/2 | d5/1.5 g5/.5 b5/2 | a5/1.5 g5/.5 e5/1 c5/1 | f5/1 a5/.5 g5/.5 f5/2 | " +
        "g5/1.5 e5/.5 c6/2 | b5/1 a5/.5 g5/.5 d5/2 | a5/.5 g5/.5 f5/1 a5/1 c6/1 | b5/2 g#5/1 e5/1";

    private const string HeroesBelow =
        "c5/2 e5/2 | b4/2 d5/2 | c5/2 c5/1 a4/1 | a4/2 c5/2 | " +
        "e5/2 g5/2 | d5/2 b4/2 | c5/2 f5/1 a5/1 | e5/2 e5/1 b4/1";

    /// <summary>Short looks across the field while the drums go on.</summary>
    private const string Looks =
        "r/2 e5/.5 c5/.5 a4/1 | r/4 | r/2 f5/.5 d5/.5 a4/1 | r/4 | " +
        "r/2 a5/.5 f5/.5 c5/1 | r/4 | r/2 b5/.5 g#5/.5 e5/1 | r/4";

    private const string ChargeChords = "Am F G Am Am F G E";
    private const string HeroesChords = "C G Am F C G F E";

    private const string Runs = "1.1.2.1.3.1.2.1.";
    private const string Bass = "B..b..b.B..b..f.";
    private const string Kick = "X.....x.X..x....";
    private const string Snare = "....x..o....x.oo*7|....x..xx.xxXxXX";
    private const string Shaker = "x.oox.oox.oox.oo";
    private const string FirstBeat = "X...............|................*7";

    public static Song Battle() => new("战斗bgm", "a b c d e f g", 134)
    {
        FileName = "battle",
        Melodies = [Charge, Heroes],
        Voices = new Dictionary<string, Voice>
        {
            ["trumpet"] = new(Instrument.Trumpet, -19, 58) { Dark = 3000, Room = .3 },
            ["xylophone"] = new(Instrument.Xylophone, -21, 74) { Dark = 4000, Room = .2 },
            ["trombone"] = new(Instrument.Trombone, -20, 70) { Dark = 3000, Room = .3 },
            ["flute"] = new(Instrument.Flute, -22, 52) { Room = .3 },
            ["second"] = new(Instrument.Trombone, -29, 80) { Dark = 3000, Room = .35 },
            ["runs"] = new(Instrument.Pizzicato, -28, 48) { Low = "a3" },
            ["marimba"] = new(Instrument.Marimba, -30, 84) { Low = "e4" },
            ["strings"] = new(Instrument.Strings, -29, 48) { Low = "a3", Dark = 5000, Room = .35 },
            ["bass"] = new(Instrument.DoubleBass, -27) { Low = "e2", Dark = 2500, Room = .05 },
            ["stabs"] = new(Instrument.Brass, -31, 70) { Low = "e3", Dark = 5000, Room = .3 },
            ["kick"] = new(Instrument.Drums, -28) { Drum = Drum.Bass, Room = .1 },
            ["snare"] = new(Instrument.OrchestraDrums, -31, 56) { Drum = Drum.Snare },
            ["tom"] = new(Instrument.Drums, -31, 76) { Drum = Drum.Tom },
            ["shaker"] = new(Instrument.Drums, -40, 84) { Drum = Drum.Maracas },
            ["cymbal"] = new(Instrument.OrchestraDrums, -36, 44) { Drum = Drum.Cymbal, Room = .3 },
        },
        Sections =
        [
            new("Am Am F E")
            {
                ["runs"] = Runs,
                ["bass"] = "B...b.b.B...b.b.",
                ["kick"] = "X.....x.X.......",
                ["tom"] = "....x..x....x.xx",
                ["cymbal"] = FirstBeat,
            },
            new(ChargeChords)
            {
                ["xylophone"] = Charge,
                ["marimba"] = "1.2.3.2.1.2.3.2.",
                ["bass"] = Bass,
                ["kick"] = "X.....x.X.......",
                ["snare"] = "....x.......x..o",
                ["shaker"] = Shaker,
            },
            new(ChargeChords)
            {
                ["trumpet"] = Charge,
                ["flute"] = Charge,
                ["second"] = ChargeBelow,
                ["runs"] = Runs,
                ["bass"] = Bass,
                ["stabs"] = "X...............|........X.......",
                ["kick"] = Kick,
                ["snare"] = Snare,
                ["shaker"] = Shaker,
            },
            new(HeroesChords)
            {
                ["trombone"] = Heroes,
                ["strings"] = "x-------x-------",
                ["marimba"] = "1.2.3.4.3.2.3.2.",
                ["bass"] = "b-..b-..f-..b-..",
                ["kick"] = "X.......X.......",
                ["snare"] = "x.oox.oox.oox.xx",
                ["cymbal"] = FirstBeat,
            },
            new("Am Am Dm Dm F F E E")
            {
                ["xylophone"] = Looks,
                ["runs"] = Runs,
                ["bass"] = "B...............",
                ["kick"] = "X.......X.......",
                ["tom"] = "X..x..x.X..x.xxx",
            },
            new(HeroesChords)
            {
                ["trumpet"] = Heroes,
                ["flute"] = Heroes,
                ["second"] = HeroesBelow,
                ["runs"] = Runs,
                ["bass"] = Bass,
                ["kick"] = Kick,
                ["snare"] = Snare,
                ["shaker"] = Shaker,
                ["cymbal"] = FirstBeat,
            },
            new(ChargeChords)
            {
                ["trumpet"] = Charge,
                ["flute"] = Charge,
                ["xylophone"] = Charge,
                ["second"] = ChargeBelow,
                ["marimba"] = "1.2.3.2.1.2.3.2.",
                ["bass"] = Bass,
                ["stabs"] = "X...............|........X.......",
                ["kick"] = Kick,
                ["snare"] = Snare,
                ["shaker"] = Shaker,
            },
        ],
    };
}

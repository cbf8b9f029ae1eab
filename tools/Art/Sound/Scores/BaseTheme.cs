using Kelvory.Art.Sound.Music;

namespace Kelvory.Art.Sound.Scores;

/// <summary>The home base: one theme that grows up with the eras.</summary>
public static class BaseTheme
{
    /// <summary>The hook of the whole game. The battles, the rewards and the stings quote its first bars.</summary>
    private const string Hook =
        "e5/.5 g5/1 e5/.5 d5/1 c5/1 | e5/.5 g5/1 a5/.5 g5/2 | f5/.5 a5/1 f5/.5 e5/1 d5/1 | d5/.5 g5/1 f5/.5 d5/2 | " +
        "e5/.5 g5/1 e5/.5 d5/1 c5/1 | e5/.5 g5/1 a5/.5 c6/2 | a5/.5 f5/1 d5/.5 g5/.5 f5/.5 d5/.5 b4/.5 | " +
        "c5/1 e5/.5 d5/.5 c5/1 r/1";

    private const string HookHigh =
        "e5/.5 g5/1 e5/.5 d5/1 c5/1 | e5/.5 g5/1 a5/.5 g5/2 | f5/.5 a5/1 f5/.5 e5/1 d5/1 | d5/.5 g5/1 f5/.5 d5/2 | " +
        "e5/.5 g5/1 e5/.5 d5/1 c5/1 | e5/.5 g5/1 a5/.5 c6/2 | a5/.5 c6/1 a5/.5 g5/.5 f5/.5 e5/.5 d5/.5 | " +
        "c5/1 g5/.5 e5/.5 c5/1 r/1";

    /// <summary>Goes along below the hook, mostly a third away.</summary>
    private const string HookBelow =
        "c5/.5 e5/1 c5/.5 g4/1 e4/1 | c5/.5 e5/1 e5/.5 e5/2 | c5/.5 f5/1 c5/.5 c5/1 a4/1 | b4/.5 d5/1 d5/.5 b4/2 | " +
        "c5/.5 e5/1 c5/.5 g4/1 e4/1 | c5/.5 e5/1 e5/.5 a5/2 | f5/.5 a5/1 f5/.5 d5/.5 d5/.5 b4/.5 b4/.5 | " +
        "g4/1 e5/.5 c5/.5 g4/1 r/1";

    /// <summary>Speaks while the hook holds its long notes.</summary>
    private const string Counter =
        "e4/2 g4/2 | a4/2 c5/.5 b4/.5 a4/1 | a4/2 c5/2 | b4/2 d5/.5 c5/.5 b4/1 | " +
        "g4/2 e4/2 | a4/2 e4/.5 g4/.5 a4/1 | f4/2 g4/2 | e4/1 g4/1 c5/2";

    private const string Song =
        "a5/1.5 g5/.5 a5/1 c6/1 | b5/1.5 a5/.5 g5/1 d5/1 | g5/1.5 f5/.5 g5/1 b5/1 | a5/1.5 g5/.5 e5/2 | " +
        "f5/1.5 e5/.5 f5/1 a5/1 | g5/1.5 f5/.5 d5/1 b4/1 | e5/.5 g5/1 e5/.5 d5/1 c5/1 | d5/.5 e5/1 d5/.5 c5/1 r/1";

    private const string SongBelow =
        "c5/2 f5/2 | d5/2 b4/2 | b4/2 e5/2 | c5/2 c5/.5 b4/.5 a4/1 | a4/2 d5/2 | b4/2 g4/2 | " +
        "c5/.5 e5/1 c5/.5 g4/1 e4/1 | g4/2 e4/1 r/1";

    /// <summary>When the fires are lit and the recruits are tired.</summary>
    private const string Evening =
        "a4/.5 c5/.5 e5/2 d5/.5 c5/.5 | b4/1 g4/1 b4/2 | a4/.5 c5/.5 f5/2 e5/.5 d5/.5 | e5/1 c5/1 g4/2 | " +
        "d5/.5 f5/.5 a5/2 g5/.5 f5/.5 | e5/1 c5/1 a4/2 | f5/1 e5/.5 f5/.5 a5/1 f5/1 | g5/1.5 f5/.5 d5/1 b4/1";

    /// <summary>Two voices toss each other small phrases; in between the ear may rest.</summary>
    private const string Call =
        "r/2 e5/.5 g5/.5 r/1 | r/4 | r/2 e5/.5 c5/.5 r/1 | r/4 | " +
        "r/2 g5/.5 e5/.5 r/1 | r/4 | r/2 f5/.5 d5/.5 r/1 | r/4";

    private const string Reply =
        "r/4 | r/2 a4/.5 c5/.5 r/1 | r/4 | r/2 d5/.5 b4/.5 r/1 | " +
        "r/4 | r/2 c5/.5 a4/.5 r/1 | r/4 | r/1 b4/1 d5/1 g5/1";

    private const string Pickup = "r/4 | r/4 | r/4 | r/2.5 g4/.5 c5/.5 d5/.5";

    public static Song StoneAge() => Compose("bgm_factory", 99, .58, new()
    {
        ["lead"] = new(Instrument.Marimba, -20, 54) { Room = .2 },
        ["double"] = new(Instrument.Kalimba, -25, 60) { Octave = -1 },
        ["answer"] = new(Instrument.PanFlute, -21, 74) { Room = .3 },
        ["second"] = new(Instrument.Ocarina, -28, 84) { Room = .35 },
        ["bass"] = new(Instrument.DoubleBass, -28) { Low = "e2", Dark = 2500, Room = .05 },
        ["chords"] = new(Instrument.Guitar, -30, 40) { Bank = 8, Low = "e4" },
        ["ripple"] = new(Instrument.Kalimba, -29, 90) { Low = "e4" },
        ["pad"] = new(Instrument.Voices, -32) { Low = "g3", Room = .4, Dark = 3000 },
        ["low drum"] = new(Instrument.Drums, -29) { Drum = Drum.LowConga },
        ["drum"] = new(Instrument.Drums, -32, 50) { Drum = Drum.HighBongo },
        ["shaker"] = new(Instrument.Drums, -40, 84) { Drum = Drum.Maracas },
        ["knock"] = new(Instrument.Drums, -37, 40) { Drum = Drum.WoodBlock },
    }, new()
    {
        ["bass"] = "b-----b-f---b-f-",
        ["slow bass"] = "b-------f-----b-",
        ["chords"] = "....x-.x....x-x-",
        ["ripple"] = "1.3.2.4.3.2.5.3.",
        ["low drum"] = "X.....x.x.......",
        ["drum"] = "....x..o....x.oo*7|....x..ox.xox.xx",
        ["shaker"] = "x.o.x.o.x.o.x.o.",
        ["pad"] = "x---------------",
        ["knock"] = "............x...|......x.....x...",
    });

    public static Song MiddleAges() => Compose("bgm_factory_3", 94, .52, new()
    {
        ["lead"] = new(Instrument.Recorder, -21, 54) { Room = .3, Dark = 5000 },
        ["double"] = new(Instrument.Dulcimer, -27, 60) { Octave = -1, Dark = 5000 },
        ["answer"] = new(Instrument.EnglishHorn, -21, 74) { Room = .35, Dark = 4000 },
        ["second"] = new(Instrument.Clarinet, -28, 84) { Dark = 4000, Room = .4 },
        ["bass"] = new(Instrument.Pizzicato, -27) { Bank = 50, Low = "e2", Dark = 2500, Room = .1 },
        ["chords"] = new(Instrument.Guitar, -28, 40) { Low = "d4" },
        ["ripple"] = new(Instrument.Harp, -28, 90) { Low = "g4" },
        ["pad"] = new(Instrument.SlowStrings, -31) { Low = "g3", Room = .4, Dark = 3000 },
        ["low drum"] = new(Instrument.Drums, -31) { Drum = Drum.FloorTom },
        ["drum"] = new(Instrument.OrchestraDrums, -33, 50) { Drum = Drum.Snare },
        ["shaker"] = new(Instrument.Drums, -38, 84) { Drum = Drum.Tambourine },
        ["knock"] = new(Instrument.Drums, -36, 40) { Drum = Drum.Clap },
    }, new()
    {
        ["bass"] = "b-------f---b---",
        ["slow bass"] = "b-------f-------",
        ["chords"] = "x-..x-x-x-..x-x-",
        ["ripple"] = "1.2.3.4.5.4.3.2.",
        ["low drum"] = "X.....x.X.x.....",
        ["drum"] = "x...x.oox...x.o.*7|x...x.oox.xxx.xx",
        ["shaker"] = "....x.......x...",
        ["pad"] = "x---------------",
        ["knock"] = "................|............x...",
    });

    public static Song Today() => Compose("bgm_factory_4", 104, .6, new()
    {
        ["lead"] = new(Instrument.Vibraphone, -20, 54) { Room = .25 },
        ["double"] = new(Instrument.CleanGuitar, -27, 60) { Octave = -1 },
        ["answer"] = new(Instrument.Flute, -21, 74) { Room = .3 },
        ["second"] = new(Instrument.MutedTrumpet, -27, 84) { Room = .3 },
        ["bass"] = new(Instrument.BassGuitar, -27) { Low = "e2", Dark = 2500, Room = .02 },
        ["chords"] = new(Instrument.ElectricPiano, -27, 44) { Low = "d4" },
        ["ripple"] = new(Instrument.JazzGuitar, -30, 90) { Low = "e4" },
        ["pad"] = new(Instrument.WarmPad, -32) { Low = "g3", Room = .4, Dark = 3000 },
        ["low drum"] = new(Instrument.BrushedDrums, -28) { Drum = Drum.Bass, Room = .05 },
        ["drum"] = new(Instrument.BrushedDrums, -31, 60) { Drum = Drum.Snare, Room = .1 },
        ["shaker"] = new(Instrument.BrushedDrums, -39, 80) { Drum = Drum.HiHat, Room = .05 },
        ["knock"] = new(Instrument.Drums, -36, 40) { Drum = Drum.Rim },
    }, new()
    {
        ["bass"] = "b--b--..f-b-..f-",
        ["slow bass"] = "b-----b-f-------",
        ["chords"] = "..x---.x--..x---",
        ["ripple"] = "1..3..2..4..3.2.",
        ["low drum"] = "X.....x..x......",
        ["drum"] = "....x..o....x..o*7|....x..o..x.x.xx",
        ["shaker"] = "x.o.x.o.x.o.x.oo",
        ["pad"] = "x---------------",
        ["knock"] = "................|..........x.....",
    }, chords => chords.Replace("C", "Cadd9").Replace("Am", "Am7").Replace("Dm", "Dm7").Replace("F", "F6"));

    /// <summary>The course of the day is the same in all eras; each brings its own voices and patterns.</summary>
    private static Song Compose(string name, double tempo, double swing, Dictionary<string, Voice> voices,
        Dictionary<string, string> groove, Func<string, string>? colour = null)
    {
        return new Song(name, "c d e f g a b", tempo)
        {
            Swing = swing,
            Voices = voices,
            Melodies = [Hook, HookHigh, Song, Evening],
            Sections =
            [
                Part("C F C G", "ripple, slow bass, pad, low drum, shaker", ("lead", Pickup)),
                Part("C Am F G C Am Dm,G C", "bass, chords, low drum, shaker, knock", ("lead", Hook), ("double", Hook)),
                Part("C Am F G C Am Dm,G C", "bass, chords, ripple, low drum, drum, shaker",
                    ("answer", HookHigh), ("second", Counter)),
                Part("F G Em Am Dm G C C", "slow bass, ripple, pad, low drum, shaker", ("answer", Song)),
                Part("C F C G C F Dm G", "slow bass, ripple, pad, shaker", ("lead", Call), ("answer", Reply)),
                Part("Am Em F C Dm Am F G", "slow bass, ripple, pad, low drum", ("answer", Evening)),
                Part("F G Em Am Dm G C C", "bass, chords, pad, low drum, drum, shaker",
                    ("lead", Song), ("double", Song), ("second", SongBelow)),
                Part("C Am F G C Am Dm,G C", "bass, chords, ripple, low drum, drum, shaker, knock",
                    ("lead", HookHigh), ("double", HookHigh), ("answer", HookHigh), ("second", HookBelow)),
            ],
        };

        Section Part(string chords, string patterns, params (string Voice, string Tune)[] tunes)
        {
            var section = new Section(colour?.Invoke(chords) ?? chords);
            foreach (var pattern in patterns.Split(", "))
                section[pattern.Replace("slow ", "")] = groove[pattern];
            foreach (var (voice, tune) in tunes)
                section[voice] = tune;
            return section;
        }
    }
}

using Kelvory.Art.Sound.Music;

namespace Kelvory.Art.Sound.Scores;

/// <summary>Bosses: a heavy theme from below, answered by the hook of the base in full armour.</summary>
public static class BossTheme
{
    private const string Villain =
        "d5/2 f5/1 a5/1 | g5/1.5 f5/.5 d5/2 | bb4/1 d5/1 f5/1.5 e5/.5 | e5/2 c#5/1 a4/1 | " +
        "d5/1.5 e5/.5 f5/1 a5/1 | bb5/1.5 a5/.5 g5/2 | f5/1 d5/1 g5/1 e5/1 | e5/1 c#5/1 a4/2";

    private const string Answer =
        "a5/.5 c6/1 a5/.5 g5/1 f5/1 | g5/.5 c6/1 d6/.5 c6/2 | " +
        "f5/.5 a5/1 f5/.5 e5/1 d5/1 | f5/.5 bb5/1 a5/.5 f5/2 | " +
        "a5/.5 c6/1 a5/.5 g5/1 f5/1 | g5/.5 c6/1 d6/.5 e6/2 | d6/1 bb5/1 c6/.5 bb5/.5 g5/1 | a5/2 e5/2";

    private const string VillainChords = "Dm Gm Bb A Dm Gm Bb,C A";
    private const string AnswerChords = "F C Dm Bb F C Bb,C A";

    private const string Runs = "1.11.1.12.21.1.1";
    private const string Bass = "B..b..b.B..b..b.";
    private const string BigDrum = "B.....b.B..b....";
    private const string Snare = "....x..o....x.oo*7|....x..xx.xxXxXX";
    private const string Shaker = "x.oox.oox.oox.oo";
    private const string Chorus = "x---------------";
    private const string FirstBeat = "X...............|................*7";

    public static Song Boss() => new("战斗bgm_boss", "d e f g a bb c", 144)
    {
        FileName = "battle_boss",
        Melodies = [Villain, Answer],
        Voices = new Dictionary<string, Voice>
        {
            ["trombone"] = new(Instrument.Trombone, -18, 50) { Octave = -1, Dark = 4000, Room = .3 },
            ["trumpet"] = new(Instrument.Trumpet, -18, 74) { Octave = -1, Dark = 6000, Room = .3 },
            ["flute"] = new(Instrument.Flute, -23, 80) { Room = .35 },
            ["choir"] = new(Instrument.Choir, -30) { Low = "f3", Dark = 4000, Room = .5 },
            ["piano"] = new(Instrument.Piano, -29, 48) { Bank = 8, Low = "d3", Dark = 3000 },
            ["strings"] = new(Instrument.Strings, -29, 78) { Low = "a3", Dark = 5000, Room = .35 },
            ["tuba"] = new(Instrument.Tuba, -28) { Low = "e2", Room = .1 },
            ["big drum"] = new(Instrument.Taiko, -29) { Low = "d2", Room = .25 },
            ["snare"] = new(Instrument.OrchestraDrums, -32, 56) { Drum = Drum.Snare },
            ["tom"] = new(Instrument.Drums, -32, 76) { Drum = Drum.FloorTom },
            ["shaker"] = new(Instrument.Drums, -40, 84) { Drum = Drum.Maracas },
            ["cymbal"] = new(Instrument.OrchestraDrums, -36, 44) { Drum = Drum.Cymbal, Room = .3 },
        },
        Sections =
        [
            new("Dm Dm Bb A")
            {
                ["strings"] = Chorus,
                ["piano"] = Runs,
                ["tuba"] = "B.......B.......",
                ["big drum"] = "B.....b.B.......",
                ["cymbal"] = FirstBeat,
            },
            new(VillainChords)
            {
                ["trombone"] = Villain,
                ["piano"] = Runs,
                ["tuba"] = Bass,
                ["big drum"] = BigDrum,
                ["snare"] = "....x.......x..o",
            },
            new(VillainChords)
            {
                ["trombone"] = Villain,
                ["choir"] = Chorus,
                ["piano"] = Runs,
                ["tuba"] = Bass,
                ["big drum"] = BigDrum,
                ["snare"] = Snare,
                ["tom"] = "..........x.x...",
                ["shaker"] = Shaker,
            },
            new(AnswerChords)
            {
                ["trumpet"] = Answer,
                ["strings"] = "x-------x-------",
                ["tuba"] = "b-..b-..f-..b-..",
                ["big drum"] = "B.......b.......",
                ["snare"] = "x.oox.oox.oox.xx",
                ["cymbal"] = FirstBeat,
            },
            new("Dm Bb Gm A Dm Bb Gm A")
            {
                ["choir"] = Chorus,
                ["strings"] = Chorus,
                ["piano"] = Runs,
                ["tuba"] = "b-------........",
                ["big drum"] = "B..b..b.........",
                ["tom"] = "........x..x.xxx",
            },
            new(AnswerChords)
            {
                ["trumpet"] = Answer,
                ["flute"] = Answer,
                ["choir"] = Chorus,
                ["piano"] = Runs,
                ["tuba"] = Bass,
                ["big drum"] = BigDrum,
                ["snare"] = Snare,
                ["shaker"] = Shaker,
                ["cymbal"] = FirstBeat,
            },
            new(VillainChords)
            {
                ["trombone"] = Villain,
                ["flute"] = Villain,
                ["choir"] = Chorus,
                ["piano"] = Runs,
                ["tuba"] = Bass,
                ["big drum"] = BigDrum,
                ["snare"] = Snare,
                ["tom"] = "..........x.x...",
                ["shaker"] = Shaker,
            },
        ],
    };
}

using Kelvory.Art.Sound.Music;

namespace Kelvory.Art.Sound.Noises;

/// <summary>A sound effect: instrument notes and synthetic tones, mixed and brought to one loudness.</summary>
/// <remarks>
/// Pitches are written "c5 e5 g5". Where variants play different notes, "|" separates them: "c5 e5 | d5 g5".
/// </remarks>
public sealed class Sfx(string name, SfxKind kind, int variants = 1)
{
    /// <summary>The instrument set plays softly; this makes a note as strong as a synthetic tone of gain 1.</summary>
    private const float NoteGain = 7;

    private readonly List<Action<SfxCanvas, int>> layers = [];
    private readonly List<Notes> notes = [];
    private double offset;

    public string Name => name;

    public SfxKind Kind => kind;

    public int Variants => variants;

    public double Loudness => kind.Loudness + offset;

    /// <summary>Every pitch that is heard as a note, for the check of keys.</summary>
    public List<int> Pitches { get; } = [];

    /// <summary>A file name, for names that not every file system accepts.</summary>
    public string? FileName { get; init; }

    public IEnumerable<string> Files =>
        Enumerable.Range(1, variants).Select(v => $"effects/{FileName ?? name}{(v == 1 ? "" : "_" + v)}.ogg");

    /// <summary>Makes a sound softer or louder than its family.</summary>
    public Sfx Louder(double decibels)
    {
        offset = decibels;
        return this;
    }

    /// <summary>Notes of an instrument; step is the time between them, 0 makes a chord.</summary>
    public Sfx Play(int instrument, string pitches, double at = 0, double length = .25, int velocity = 96,
        double step = 0)
    {
        var choices = Alternatives(pitches);
        Pitches.AddRange(choices.SelectMany(p => p));
        notes.Add(new Notes(instrument, choices, at, length, velocity, step));
        return this;
    }

    /// <summary>A tune such as "e5/.5 g5/1", written as in the songs.</summary>
    public Sfx Tune(int instrument, string tune, double at, double beatsPerMinute, int velocity = 92)
    {
        var beat = 60 / beatsPerMinute;
        foreach (var note in MusicPart.Tune(tune))
        {
            var (start, length) = (at + note.Beat * beat, note.Length * beat * .95);
            notes.Add(new Notes(instrument, [[note.Pitch]], start, length, note.Velocity - 80 + velocity, 0));
            Pitches.Add(note.Pitch);
        }

        return this;
    }

    /// <summary>One stroke on a drum of the orchestra, or a roll.</summary>
    public Sfx Drum(int drum, int strokes, double at = 0, int velocity = 96, double step = 0)
    {
        var pitches = Enumerable.Repeat(drum, strokes).ToArray();
        notes.Add(new Notes(Instrument.OrchestraDrums, [pitches], at, .3, velocity, step, IsDrum: true));
        return this;
    }

    /// <summary>A struck thing at tuned pitches.</summary>
    public Sfx Strike(Material material, string pitches, double at = 0, double gain = 1, double step = 0)
    {
        var choices = Alternatives(pitches);
        Pitches.AddRange(choices.SelectMany(p => p));
        layers.Add((canvas, variant) =>
        {
            var chosen = choices[variant % choices.Length];
            for (var i = 0; i < chosen.Length; i++)
                canvas.Strike(material, 440 * Math.Pow(2, (chosen[i] - 69) / 12.0), at + i * step, gain);
        });
        return this;
    }

    /// <summary>A struck thing without a clear pitch; each variant has a slightly different frequency.</summary>
    public Sfx Hit(Material material, double frequency, double at = 0, double gain = 1) =>
        Paint(canvas => canvas.Strike(material, frequency * (1 + canvas.Spread(.07)), at, gain));

    public Sfx Noise(double at, double length, double from, double to, double gain,
        double sharpness = 1.2, double attack = .005)
    {
        return Paint(canvas =>
        {
            var shift = 1 + canvas.Spread(.08);
            canvas.Noise(at, length, from * shift, to * shift, gain, sharpness, attack);
        });
    }

    public Sfx Tone(double at, double length, double from, double to, double gain,
        double attack = .003, double ratio = 0, double index = 0)
    {
        return Paint(canvas =>
        {
            var shift = 1 + canvas.Spread(.05);
            canvas.Tone(at, length, from * shift, to * shift, gain, attack, ratio, index);
        });
    }

    /// <summary>Renders all effects and reports those that are out of tolerance.</summary>
    public static void Build(IReadOnlyList<Sfx> all, string folder)
    {
        Directory.CreateDirectory(folder + "/effects");
        var played = PlayNotes(all);
        var jobs = all.SelectMany(effect => effect.Files.Select((file, variant) => (effect, file, variant)))
            .ToArray();
        var sounds = new float[jobs.Length][];
        Parallel.For(0, jobs.Length, i =>
        {
            var (effect, file, variant) = jobs[i];
            sounds[i] = effect.Render(variant, played[(effect, variant)]);
            Audio.Save(sounds[i], $"{folder}/{file}", 64);
        });

        var faults = new List<string>();
        for (var i = 0; i < jobs.Length; i++)
            faults.AddRange(SfxChecks.Run(jobs[i].effect, jobs[i].file, sounds[i]));
        if (faults.Count > 0)
            throw new InvalidOperationException("Effects miss their marks:\n" + string.Join('\n', faults));
    }

    private static int[][] Alternatives(string text) =>
        [.. text.Split(" | ").Select(part => part.Split(' ').Select(Midi.Pitch).ToArray())];

    /// <summary>Plays the notes of all effects in one go, which loads the instruments only once.</summary>
    private static Dictionary<(Sfx Effect, int Variant), float[]> PlayNotes(IReadOnlyList<Sfx> all)
    {
        var midi = new Midi(1);
        var slots = new List<(Sfx Effect, int Variant, double Start, double Length)>();
        double start = 0;
        foreach (var effect in all)
        {
            for (var variant = 0; variant < effect.Variants; variant++)
            {
                var length = effect.Write(midi, start, variant);
                slots.Add((effect, variant, start, length));
                start += length;
            }
        }

        var sound = Audio.Play(midi, start);
        return slots.ToDictionary(s => (s.Effect, s.Variant), s =>
        {
            var from = 2 * (int)(s.Start * Audio.Rate);
            return sound[from..(from + 2 * (int)(s.Length * Audio.Rate))];
        });
    }

    private Sfx Paint(Action<SfxCanvas> layer)
    {
        layers.Add((canvas, _) => layer(canvas));
        return this;
    }

    /// <summary>Returns the seconds that the notes need with their ringing.</summary>
    private double Write(Midi midi, double start, int variant)
    {
        var end = 0.0;
        var channels = new Dictionary<int, int>();
        foreach (var group in notes)
        {
            var channel = Midi.Drums;
            if (!group.IsDrum && !channels.TryGetValue(group.Instrument, out channel))
            {
                channel = channels.Count < Midi.Drums ? channels.Count : channels.Count + 1;
                channels[group.Instrument] = channel;
            }

            midi.Instrument(channel, group.Instrument, beat: start);
            var pitches = group.Pitches[variant % group.Pitches.Length];
            for (var i = 0; i < pitches.Length; i++)
            {
                var at = group.At + i * group.Step;
                // A short pause before the first note leaves room for the change of instrument.
                midi.Note(channel, pitches[i], start + at + .01, group.Length, group.Velocity - 3 * variant);
                end = Math.Max(end, at + group.Length);
            }
        }

        return notes.Count == 0 ? kind.Longest : end + 2;
    }

    private float[] Render(int variant, float[] played)
    {
        var sound = Audio.Silence(Math.Max(kind.Longest, Audio.Seconds(played)));
        for (var i = 0; i < played.Length; i++)
            sound[i] = played[i] * NoteGain;
        var canvas = new SfxCanvas(sound, new Random(variant));
        foreach (var layer in layers)
            layer(canvas, variant);

        if (kind.Room > 0)
        {
            var room = MusicRoom.Answer(sound, .3 + 4 * kind.Room);
            for (var i = 0; i < sound.Length; i++)
                sound[i] += (float)kind.Room * room[i];
        }

        sound = Trim(sound, kind.Longest);
        LoudnessMeter.Level(sound, LoudnessMeter.Momentary(sound), Loudness);
        Audio.Soften(sound, .7);
        return sound;
    }

    /// <summary>Cuts silence off both ends and fades the rest out.</summary>
    private static float[] Trim(float[] sound, double longest)
    {
        var floor = Audio.Peak(sound) * Audio.Amplitude(-42);
        var first = Array.FindIndex(sound, s => Math.Abs(s) > floor) / 2;
        var last = Array.FindLastIndex(sound, s => Math.Abs(s) > floor) / 2 + 1;
        first = Math.Max(0, first - Audio.Rate / 1000);
        last = Math.Min(last, first + (int)(longest * Audio.Rate));

        var cut = sound[(2 * first)..(2 * last)];
        var frames = last - first;
        var fade = Math.Min(frames / 3, Audio.Rate / 2);
        for (var i = 0; i < fade; i++)
        {
            var volume = (1 - Math.Cos(Math.PI * i / fade)) / 2;
            cut[2 * (frames - 1 - i)] *= (float)volume;
            cut[2 * (frames - 1 - i) + 1] *= (float)volume;
        }

        return cut;
    }

    private sealed record Notes(int Instrument, int[][] Pitches, double At, double Length, int Velocity, double Step,
        bool IsDrum = false);
}

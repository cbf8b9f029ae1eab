namespace Kelvory.Art.Sound.Music;

/// <summary>A loop written as text.</summary>
public sealed class Song(string name, string scale, double beatsPerMinute)
{
    public string Name => name;

    /// <summary>The seven notes of its key, such as "c d e f g a b".</summary>
    public string Scale => scale;

    public int BeatsPerBar { get; init; } = 4;

    /// <summary>Where the second half of a beat begins: .5 is straight, .67 is a full swing.</summary>
    public double Swing { get; init; } = .5;

    public required IReadOnlyDictionary<string, Voice> Voices { get; init; }

    public required IReadOnlyList<Section> Sections { get; init; }

    /// <summary>The tunes that a player will hum; the checks compare them with well-known ones.</summary>
    public required IReadOnlyList<string> Melodies { get; init; }

    public double Beats => Sections.Sum(s => s.Bars) * BeatsPerBar;

    /// <summary>
    /// Rounded so that four beats fill whole blocks of the sound file: then the end of the loop is stored bit
    /// for bit like its start.
    /// </summary>
    public double SecondsPerBeat => Math.Round(60 / beatsPerMinute / .032) * .032;

    /// <summary>
    /// Bars played before the loop point. The song begins out of silence; only when its first notes have
    /// faded is its sound the same in every round.
    /// </summary>
    public int LeadBars => (int)Math.Ceiling(5 / (SecondsPerBeat * BeatsPerBar));

    public int LoopStart => (int)Math.Round(LeadBars * BeatsPerBar * SecondsPerBeat * Audio.Rate);

    public int LoopEnd => LoopStart + (int)Math.Round(Beats * SecondsPerBeat * Audio.Rate);

    /// <summary>A file name, for names that not every file system accepts.</summary>
    public string? FileName { get; init; }

    public string File => $"music/{FileName ?? name}.ogg";

    /// <summary>Renders the song and reports what is out of tolerance.</summary>
    public void Build(string folder)
    {
        var faults = MusicChecks.Score(this).ToList();
        Directory.CreateDirectory(folder + "/music");
        var file = $"{folder}/{File}";
        var sound = MusicMix.Render(this);
        var heard = sound;
        // The format may store the two ends of the loop differently; a slightly better quality mends that.
        for (var kilobits = 62; kilobits < 68; kilobits++)
        {
            Audio.Save(sound, file, kilobits);
            heard = Audio.Load(file);
            if (MusicChecks.Seam(this, heard) < .01)
                break;
        }

        faults.AddRange(MusicChecks.Sound(this, heard));
        if (faults.Count > 0)
            throw new InvalidOperationException($"{name} misses its marks:\n" + string.Join('\n', faults));
    }
}

using Kelvory.Art.Sound.Scores;

namespace Kelvory.Art.Sound.Music;

/// <summary>Checks songs automatically: first the score, then the rendered sound.</summary>
public static class MusicChecks
{
    public static IEnumerable<string> Score(Song song)
    {
        foreach (var (number, section) in song.Sections.Index())
        {
            foreach (var (voice, text) in section.Parts)
            {
                var place = $"section {number}, {voice}";
                if (!song.Voices.ContainsKey(voice))
                    yield return $"{place}: no such voice";
                else if (text.Contains('/'))
                {
                    foreach (var fault in Tune(song, section, text))
                        yield return $"{place}: {fault}";
                }
                else if (MusicPart.Bars(text).Any(bar => bar.Length % song.BeatsPerBar != 0))
                    yield return $"{place}: the pattern does not fit the bar";
            }

            foreach (var fault in Clashes(song, section))
                yield return $"section {number}, {fault}";
        }

        var known = KnownTunes.Tunes.Select(MusicShape.Measure).ToArray();
        foreach (var (number, melody) in song.Melodies.Index())
        {
            foreach (var (measure, value) in MusicShape.Measure(melody))
            {
                var (low, high) = (known.Min(k => k[measure]), known.Max(k => k[measure]));
                if (value < low || value > high)
                    yield return $"melody {number}: {measure} is {value:0.00}, known are {low:0.00} to {high:0.00}";
            }
        }
    }

    /// <summary>Judges the finished file as the game will decode it.</summary>
    public static IEnumerable<string> Sound(Song song, float[] sound)
    {
        var loudness = LoudnessMeter.Integrated(sound);
        var peak = Audio.Decibels(Audio.Peak(sound));
        var passages = LoudnessMeter.Windows(sound, 3, .5).Order().ToArray();
        var range = passages[passages.Length * 95 / 100] - passages[passages.Length / 20];
        var octaves = Spectrum.Octaves(sound);
        var agreement = Agreement(song, sound);
        var seam = Seam(song, sound);
        var clarity = song.Sections.Select(section => Clarity(song, section, sound)).ToArray();
        Console.WriteLine(
            $"{song.File,-30} {Audio.Seconds(sound),5:0.0} s {loudness:0.0} LUFS, peak {peak:0.0} dB, " +
            $"range {range:0.0} LU, on its chords {agreement:P0}, seam {seam:0.00}, " +
            $"octaves {string.Join(' ', octaves.Select(o => $"{o:0}"))}, " +
            $"tunes stand out by {string.Join(' ', clarity.Where(double.IsFinite).Select(c => $"{c:0}"))} dB");

        if (Math.Abs(loudness + 20) > .5)
            yield return $"{loudness:0.0} LUFS instead of -20";
        if (peak > -1)
            yield return $"a peak of {peak:0.0} dB may crack";
        if (range > 9)
            yield return $"{range:0.0} LU between soft and loud passages is too much for a background";
        if (octaves[6] > -8 || octaves[7] > -14)
            yield return "the highs are sharp and will tire";
        if (agreement < .6)
            yield return $"only {agreement:P0} of the sound lies on the written chords";
        if (seam > .01)
            yield return "the loop point will be heard";
        foreach (var (number, value) in clarity.Index().Where(c => c.Item < 3))
            yield return $"section {number}: the tune drowns, it stands out by only {value:0.0} dB";
    }

    /// <summary>
    /// How far the sound at the end of the loop is from that at its start, as a fraction of its peak.
    /// </summary>
    public static double Seam(Song song, float[] sound)
    {
        var around = Enumerable.Range(-Audio.Rate / 50, Audio.Rate / 25).ToArray();
        return around.Max(i => Math.Abs(sound[2 * (song.LoopEnd + i)] - sound[2 * (song.LoopStart + i)]))
            / around.Max(i => Math.Abs(sound[2 * (song.LoopStart + i)]));
    }

    /// <summary>The fraction of sound that lies on the notes of the written chord, over the whole song.</summary>
    private static double Agreement(Song song, float[] sound)
    {
        var share = new List<double>();
        var beat = 0.0;
        foreach (var section in song.Sections)
        {
            for (var bar = 0; bar < section.Bars; bar++, beat += song.BeatsPerBar)
            {
                var at = (int)(beat * song.SecondsPerBeat * Audio.Rate);
                var notes = Spectrum.Notes(sound, at, at + (int)(song.SecondsPerBeat * Audio.Rate));
                var chord = Chord.At(section.Chords, bar * song.BeatsPerBar, song.BeatsPerBar);
                share.Add(chord.Tones.Sum(tone => notes[tone]));
            }
        }

        return share.Average();
    }

    /// <summary>How far the notes of the leading tune stand above what else sounds within an octave of them.</summary>
    private static double Clarity(Song song, Section section, float[] sound)
    {
        const int size = 8192;
        var lead = section.Parts.Where(part => part.Value.Contains('/'))
            .OrderByDescending(part => song.Voices[part.Key].Level).FirstOrDefault();
        if (lead.Key == null)
            return double.PositiveInfinity;

        var start = song.Sections.TakeWhile(s => s != section).Sum(s => s.Bars) * song.BeatsPerBar;
        var heights = new List<double>();
        foreach (var note in MusicPart.Tune(lead.Value, song.BeatsPerBar))
        {
            var at = (int)(((start + note.Beat) * song.SecondsPerBeat + .02) * Audio.Rate);
            var power = Spectrum.Power(sound, size, at, at + size);
            var pitch = note.Pitch + 12 * song.Voices[lead.Key].Octave;
            var middle = 440 * Math.Pow(2, (pitch - 69) / 12.0) * size / Audio.Rate;
            var rest = Math.Max(Highest(.54, .95), Highest(1.05, 1.9));
            heights.Add(10 * Math.Log10(Highest(.97, 1.03) / rest));

            double Highest(double from, double to) => power[(int)(from * middle)..(int)(to * middle + 1)].Max();
        }

        return heights.Order().ElementAt(heights.Count / 2);
    }

    /// <summary>
    /// Bars must be full, notes must belong to the key or the chord, and long ones must not be dissonant.
    /// </summary>
    private static IEnumerable<string> Tune(Song song, Section section, string text)
    {
        foreach (var (number, bar) in text.Split(" | ").Index())
        {
            if (MusicPart.Beats(bar) % song.BeatsPerBar != 0)
                yield return $"bar {number + 1} has {MusicPart.Beats(bar)} beats";
        }

        if (MusicPart.Beats(text) != section.Bars * song.BeatsPerBar)
        {
            yield return $"{MusicPart.Beats(text)} beats over {section.Bars} bars";
            yield break;
        }

        var scale = song.Scale.Split(' ').Select(n => Midi.Pitch(n + "4") % 12).ToHashSet();
        var notes = MusicPart.Tune(text).ToArray();
        for (var i = 0; i < notes.Length; i++)
        {
            var note = notes[i];
            var chord = Chord.At(section.Chords, note.Beat, song.BeatsPerBar).Tones;
            var tone = note.Pitch % 12;
            var place = $"bar {(int)(note.Beat / song.BeatsPerBar) + 1}, beat {note.Beat % song.BeatsPerBar + 1}";
            if (!scale.Contains(tone) && !chord.Contains(tone))
                yield return $"{place}: a note outside the key";
            var rubs = !chord.Contains(tone) && chord.Any(c => (c - tone + 12) % 12 is 1 or 11);
            var resolves = i + 1 < notes.Length && Math.Abs(notes[i + 1].Pitch - note.Pitch) <= 2;
            if (rubs && note.Length >= 1 && !(resolves && note.Length < 2))
                yield return $"{place}: a long note rubs against the chord";
        }
    }

    /// <summary>Tunes that sound together must not meet a semitone apart.</summary>
    private static IEnumerable<string> Clashes(Song song, Section section)
    {
        var tunes = section.Parts.Where(part => part.Value.Contains('/'))
            .Select(part => (part.Key, Notes: MusicPart.Tune(part.Value).ToArray())).ToArray();
        foreach (var (first, firstNotes) in tunes)
        {
            foreach (var (second, secondNotes) in tunes.Where(t => string.CompareOrdinal(t.Key, first) > 0))
            {
                foreach (var a in firstNotes)
                {
                    foreach (var b in secondNotes)
                    {
                        var together = Math.Min(a.Beat + a.Length, b.Beat + b.Length) - Math.Max(a.Beat, b.Beat);
                        var bar = (int)(Math.Max(a.Beat, b.Beat) / song.BeatsPerBar) + 1;
                        if (together >= .5 && Math.Abs(a.Pitch - b.Pitch) % 12 is 1 or 11)
                            yield return $"{first} and {second}, bar {bar}: a semitone apart";
                    }
                }
            }
        }
    }
}

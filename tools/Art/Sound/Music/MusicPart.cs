using System.Globalization;

namespace Kelvory.Art.Sound.Music;

/// <summary>Turns what a voice has written down into notes, with the small unevenness of a player.</summary>
public static class MusicPart
{
    public static List<Note> Notes(Song song, string voiceName)
    {
        var voice = song.Voices[voiceName];
        var notes = new List<Note>();
        var start = 0.0;
        foreach (var section in song.Sections)
        {
            if (section.Parts.TryGetValue(voiceName, out var text))
            {
                var written = text.Contains('/')
                    ? Tune(text, song.BeatsPerBar)
                    : Pattern(text, section, voice, song.BeatsPerBar);
                var shift = 12 * voice.Octave;
                notes.AddRange(written.Select(n => n with { Beat = n.Beat + start, Pitch = n.Pitch + shift }));
            }

            start += section.Bars * song.BeatsPerBar;
        }

        return notes;
    }

    /// <summary>The notes of a tune; high notes are played a little stronger, as a singer would.</summary>
    public static IEnumerable<Note> Tune(string text, int beatsPerBar = 4)
    {
        var beat = 0.0;
        foreach (var word in text.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split('/');
            var length = double.Parse(parts[1], CultureInfo.InvariantCulture);
            if (parts[0] != "r")
            {
                foreach (var pitch in parts[0].Split('+').Select(Midi.Pitch))
                    yield return new Note(beat, length, pitch, 80 + Accent(beat, beatsPerBar) + (pitch - 72) / 2);
            }

            beat += length;
        }
    }

    /// <summary>The beats that a tune fills.</summary>
    public static double Beats(string tune) => tune.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries)
        .Sum(word => double.Parse(word.Split('/')[1], CultureInfo.InvariantCulture));

    /// <summary>The bars of a pattern; "x.x.*3" stands for three of them.</summary>
    public static string[] Bars(string pattern) =>
        [.. pattern.Split('|').Select(bar => bar.Split('*'))
            .SelectMany(bar => Enumerable.Repeat(bar[0], bar.Length > 1 ? bar[1][0] - '0' : 1))];

    private static IEnumerable<Note> Pattern(string text, Section section, Voice voice, int beatsPerBar)
    {
        var bars = Bars(text);
        for (var bar = 0; bar < section.Bars; bar++)
        {
            var steps = bars[bar % bars.Length];
            var beatsPerStep = beatsPerBar / (double)steps.Length;
            var sign = '.';
            for (var i = 0; i < steps.Length; i++)
            {
                // A held chord is struck again when the harmony moves on below it.
                if (steps[i] != '-')
                    sign = steps[i];
                else if (ChordAt(i) == ChordAt(i - 1))
                    continue;
                if (sign == '.')
                    continue;

                var held = 1;
                while (i + held < steps.Length && steps[i + held] == '-' && ChordAt(i + held) == ChordAt(i))
                    held++;
                var beat = bar * beatsPerBar + i * beatsPerStep;
                var velocity = Accent(beat, beatsPerBar) + (char.IsUpper(sign) ? 104 : sign == 'o' ? 52 : 82);
                // Fingers never pluck a chord at once.
                foreach (var (finger, pitch) in Pitches(sign, Chord.Parse(ChordAt(i)), voice).Index())
                    yield return new Note(beat + finger * .02, held * beatsPerStep - finger * .02, pitch, velocity);
            }

            string ChordAt(int step) =>
                Chord.NameAt(section.Chords, bar * beatsPerBar + Math.Max(0, step) * beatsPerStep, beatsPerBar);
        }
    }

    private static int[] Pitches(char step, Chord chord, Voice voice)
    {
        if (voice.Drum is { } drum)
            return [drum];
        var low = Midi.Pitch(voice.Low);
        var bass = Chord.Place(chord.Bass, low);
        var tones = chord.Above(low);
        return char.ToLowerInvariant(step) switch
        {
            'x' => tones,
            'b' => [bass],
            'f' => [Chord.Place(chord.Fifth, bass > low + 5 ? bass - 12 : bass)],
            var digit => [tones[(digit - '1') % tones.Length] + 12 * ((digit - '1') / tones.Length)],
        };
    }

    private static int Accent(double beat, int beatsPerBar) =>
        beat % beatsPerBar == 0 ? 8 : beat % 1 == 0 ? 3 : -3;
}

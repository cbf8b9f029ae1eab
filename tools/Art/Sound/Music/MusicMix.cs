namespace Kelvory.Art.Sound.Music;

/// <summary>Plays each voice on its own, brings it to its level, and puts all into one room.</summary>
public static class MusicMix
{
    private const double RoomSeconds = 1.5;

    public static float[] Render(Song song)
    {
        var lead = song.LeadBars * song.BeatsPerBar;
        var dry = new float[2 * (song.LoopEnd + Audio.Rate / 2)];
        var wet = new float[dry.Length];
        // In order, because sums of floats depend on it, and two builds must give the same file.
        var stems = song.Voices.AsParallel().AsOrdered().Select(voice => (voice.Value, Play(song, voice.Key, lead)));
        foreach (var (voice, stem) in stems)
        {
            for (var i = 0; i < Math.Min(dry.Length, stem.Length); i++)
            {
                dry[i] += stem[i];
                wet[i] += stem[i] * (float)voice.Room;
            }
        }

        var room = MusicRoom.Answer(wet, RoomSeconds);
        for (var i = 0; i < dry.Length; i++)
            dry[i] += room[i];
        LoudnessMeter.Level(dry, LoudnessMeter.Integrated(dry), -20);
        Audio.Soften(dry, .8);
        Join(dry, song.LoopStart, song.LoopEnd);
        return dry;
    }

    private static float[] Play(Song song, string voiceName, double lead)
    {
        var voice = song.Voices[voiceName];
        var midi = new Midi(song.SecondsPerBeat);
        var channel = voice.Drum == null ? 0 : Midi.Drums;
        midi.Instrument(channel, voice.Program, voice.Bank, voice.Pan);

        var dice = new Random(voiceName.Length);
        foreach (var note in MusicPart.Notes(song, voiceName))
        {
            var start = Swing(note.Beat, song.Swing) + dice.NextDouble() * .012;
            var length = Swing(note.Beat + note.Length, song.Swing) - start - .03;
            var velocity = note.Velocity + dice.Next(-4, 5);
            midi.Note(channel, note.Pitch, start, length, velocity);
            // The next round begins before the loop point; the song must already sound like it there.
            if (note.Beat <= lead + 1)
                midi.Note(channel, note.Pitch, start + song.Beats, length, velocity);
        }

        var sound = Audio.Play(midi, song.Beats + lead + 2);
        Darken(sound, voice.Dark);
        LoudnessMeter.Level(sound, LoudnessMeter.Integrated(sound), voice.Level);
        return sound;
    }

    /// <summary>Two gentle filters in a row: highs fall by 12 dB an octave.</summary>
    private static void Darken(float[] sound, double frequency)
    {
        var pull = (float)(1 - Math.Exp(-2 * Math.PI * frequency / Audio.Rate));
        for (var channel = 0; channel < 2; channel++)
        {
            float first = 0, second = 0;
            for (var i = channel; i < sound.Length; i += 2)
            {
                first += pull * (sound[i] + Audio.Whisper - first);
                second += pull * (first - second);
                sound[i] = second;
            }
        }
    }

    private static double Swing(double beat, double swing)
    {
        var whole = Math.Floor(beat);
        var part = beat - whole;
        return whole + (part < .5 ? part * 2 * swing : swing + (part - .5) * 2 * (1 - swing));
    }

    /// <summary>
    /// Blends the end of the loop into what came before its start. That begins some seconds early, because the file
    /// format encodes each moment using the preceding ones.
    /// </summary>
    private static void Join(float[] sound, int start, int end)
    {
        const int early = Audio.Rate * 5 / 2;
        const int blend = Audio.Rate / 25;
        for (var i = -early; i < sound.Length / 2 - end; i++)
        {
            var share = Math.Min(1, (float)(i + early) / blend);
            for (var channel = 0; channel < 2; channel++)
            {
                ref var sample = ref sound[2 * (end + i) + channel];
                sample += share * (sound[2 * (start + i) + channel] - sample);
            }
        }
    }
}

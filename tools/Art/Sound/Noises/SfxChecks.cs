namespace Kelvory.Art.Sound.Noises;

/// <summary>Checks effects automatically: each family has its tolerances.</summary>
public static class SfxChecks
{
    /// <summary>Notes that lie in the keys of all songs: over any of them an effect sounds right.</summary>
    private static readonly int[] commonNotes = [.. "c d e g a".Split(' ').Select(n => Midi.Pitch(n + "4") % 12)];

    /// <summary>Answer: milliseconds until it is heard. Colours: the middle of the spectrum in Hz.</summary>
    private static readonly Dictionary<SfxKind, (int Answer, int Peak, int Dull, int Bright)> Marks = new()
    {
        [SfxKind.Interface] = (25, -9, 300, 3000),
        [SfxKind.Reward] = (40, -3, 900, 6000),
        [SfxKind.Base] = (20, -3, 500, 5000),
        [SfxKind.Battle] = (30, -3, 200, 5000),
        [SfxKind.Sting] = (40, -2, 300, 4000),
    };

    public static IEnumerable<string> Run(Sfx effect, string file, float[] sound)
    {
        var marks = Marks[effect.Kind];
        var top = Audio.Peak(sound);
        var peak = Audio.Decibels(top);
        var answer = Array.FindIndex(sound, s => Math.Abs(s) > top / 8) / 2 * 1000.0 / Audio.Rate;
        var loudness = LoudnessMeter.Momentary(sound);
        var colour = Spectrum.Centre(sound);
        var end = Audio.Decibels(sound.TakeLast(Audio.Rate / 100).Max(Math.Abs));
        Console.WriteLine(
            $"{file,-46} {Audio.Seconds(sound),5:0.00} s {loudness,6:0.0} LUFS, peak {peak,5:0.0} dB, " +
            $"heard after {answer,3:0} ms, centre {colour,5:0} Hz");

        if (Math.Abs(loudness - effect.Loudness) > 1)
            yield return $"{file}: {loudness:0.0} LUFS instead of {effect.Loudness:0.0}";
        if (peak > marks.Peak)
            yield return $"{file}: a peak of {peak:0.0} dB stings";
        if (answer > marks.Answer)
            yield return $"{file}: is heard only after {answer:0} ms";
        if (colour < marks.Dull || colour > marks.Bright)
            yield return $"{file}: its colour, {colour:0} Hz, is foreign to the family";
        if (end > -55 || Audio.Decibels(Math.Abs(sound[0])) > -40)
            yield return $"{file}: clicks at an end";
        if (effect.Kind != SfxKind.Sting && effect.Pitches.Any(pitch => !commonNotes.Contains(pitch % 12)))
            yield return $"{file}: has a note outside c d e g a";
    }
}

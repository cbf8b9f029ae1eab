namespace Kelvory.Art.Sound.Music;

/// <summary>A reverb: dense, smooth, darker as it fades.</summary>
public static class MusicRoom
{
    /// <summary>The reverb of the sound, without the dry sound.</summary>
    public static float[] Answer(float[] sound, double seconds) => Spectrum.Convolve(sound, Clap(seconds));

    private static float[] Clap(double seconds)
    {
        var dice = new Random(11);
        var clap = Audio.Silence(seconds);
        var frames = clap.Length / 2;
        var delay = Audio.Rate / 80;
        double energy = 0;
        for (var channel = 0; channel < 2; channel++)
        {
            double soft = 0, deep = 0;
            for (var i = delay; i < frames; i++)
            {
                var time = (i - delay) / (double)(frames - delay);
                // Walls swallow the highs first; the lows are taken out, since they only blur the bass.
                soft += (.55 - .45 * time) * (dice.NextDouble() * 2 - 1 - soft);
                deep += .03 * (soft - deep);
                var fade = Math.Exp(-6.9 * time) * Math.Min(1, (i - delay) / 200.0) * Math.Min(1, (1 - time) * 20);
                clap[2 * i + channel] = (float)((soft - deep) * fade);
                energy += clap[2 * i + channel] * clap[2 * i + channel];
            }
        }

        Audio.Scale(clap, 1 / Math.Sqrt(energy / 2));
        return clap;
    }
}

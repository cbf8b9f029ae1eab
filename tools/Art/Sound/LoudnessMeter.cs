namespace Kelvory.Art.Sound;

/// <summary>Loudness after EBU R128, in LUFS: how loud a sound seems, not how high its peaks are.</summary>
public static class LoudnessMeter
{
    private const int Block = Audio.Rate / 100;

    /// <summary>The loudest 400 ms.</summary>
    public static double Momentary(float[] sound) => Windows(sound, .4, .01).Max();

    /// <summary>The mean over all parts that are not silent relative to the rest.</summary>
    public static double Integrated(float[] sound)
    {
        var windows = Windows(sound, .4, .1).Where(l => l > -70).ToArray();
        if (windows.Length == 0)
            return -70;
        var gate = Mean(windows) - 10;
        return Mean(windows.Where(l => l > gate));
    }

    /// <summary>Brings a sound to a loudness.</summary>
    public static void Level(float[] sound, double now, double wanted) =>
        Audio.Scale(sound, Audio.Amplitude(wanted - now));

    /// <summary>The loudness of every window of a length, one each step; both in seconds.</summary>
    public static double[] Windows(float[] sound, double length, double step)
    {
        var energy = Energy(sound);
        var window = (int)(length * 100);
        var hop = (int)(step * 100);
        var windows = new double[Math.Max(1, (energy.Length - window) / hop + 1)];
        for (var i = 0; i < windows.Length; i++)
            windows[i] = Loudness(energy.Skip(i * hop).Take(window).Sum() / (window * Block));
        return windows;
    }

    private static double Mean(IEnumerable<double> windows) =>
        Loudness(windows.Average(l => Math.Pow(10, (l + 0.691) / 10)));

    private static double Loudness(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>The energy of each hundredth of a second, weighted like the ear by two filters.</summary>
    private static double[] Energy(float[] sound)
    {
        var blocks = new double[(sound.Length / 2 + Block - 1) / Block];
        for (var channel = 0; channel < 2; channel++)
        {
            double x1 = 0, x2 = 0, y1 = 0, y2 = 0, z1 = 0, z2 = 0;
            for (var i = 0; i < sound.Length / 2; i++)
            {
                double x = sound[2 * i + channel] + Audio.Whisper;
                var y = 1.53512485958697 * x - 2.69169618940638 * x1 + 1.19839281085285 * x2
                    + 1.69065929318241 * y1 - 0.73248077421585 * y2;
                var z = y - 2 * y1 + y2 + 1.99004745483398 * z1 - 0.99007225036621 * z2;
                (x2, x1, y2, y1, z2, z1) = (x1, x, y1, y, z1, z);
                blocks[i / Block] += z * z;
            }
        }

        return blocks;
    }
}

namespace Kelvory.Art.Sound.Noises;

/// <summary>
/// A sound in the making: synthetic tones are painted onto it. Random numbers make each variant differ.
/// </summary>
public sealed class SfxCanvas(float[] sound, Random dice)
{
    private const int Rate = Audio.Rate;

    /// <summary>A struck thing. No two blows are equal, as in nature.</summary>
    public void Strike(Material material, double frequency, double at, double gain)
    {
        for (var k = 0; k < material.Ratios.Length; k++)
        {
            var turn = 2 * Math.PI * frequency * material.Ratios[k] * (1 + Spread(.004)) / Rate;
            var level = gain * material.Levels[k] * (1 + Spread(.2));
            var decay = material.Decays[k];
            var side = Spread(.25);
            for (var i = 0; i < 7 * decay * Rate; i++)
            {
                var value = level * Math.Sin(turn * i) * Math.Exp(-i / (decay * Rate)) * Math.Min(1, i / 48.0);
                Add(at, i, 0, value * (1 - side));
                Add(at, i, 1, value * (1 + side));
            }
        }

        Noise(at, .012, 3 * frequency, 2 * frequency, gain * material.Knock, 1, .0005);
    }

    /// <summary>A tone that glides from one frequency to another; the index makes it rough or metallic.</summary>
    public void Tone(double at, double length, double from, double to, double gain,
        double attack = .003, double ratio = 0, double index = 0)
    {
        double phase = 0, modulation = 0;
        for (var i = 0; i < length * Rate; i++)
        {
            var time = i / (double)Rate;
            var turn = 2 * Math.PI * from * Math.Pow(to / from, time / length) / Rate;
            var envelope = Envelope(time, length, attack);
            phase += turn;
            modulation += turn * ratio;
            var value = gain * envelope * Math.Sin(phase + index * envelope * Math.Sin(modulation));
            Add(at, i, 0, value);
            Add(at, i, 1, value);
        }
    }

    /// <summary>Noise in a moving band: air, puffs, sparks. A high sharpness whistles.</summary>
    public void Noise(double at, double length, double from, double to, double gain,
        double sharpness = 1.2, double attack = .005)
    {
        for (var channel = 0; channel < 2; channel++)
        {
            double low = 0, band = 0, soft = 0;
            for (var i = 0; i < length * Rate; i++)
            {
                var time = i / (double)Rate;
                var frequency = Math.Min(9000, from * Math.Pow(to / from, time / length));
                var pull = 2 * Math.Sin(Math.PI * frequency / Rate);
                low += pull * band;
                band += pull * (dice.NextDouble() * 2 - 1 - low - band / sharpness);
                // A second filter, since plain noise hisses far above its band.
                soft += Math.Min(1, pull) * (band - soft);
                Add(at, i, channel, gain * Envelope(time, length, attack) * soft);
            }
        }
    }

    /// <summary>A random number between minus and plus the given amount.</summary>
    public double Spread(double width) => (dice.NextDouble() * 2 - 1) * width;

    private static double Envelope(double time, double length, double attack) =>
        time < attack ? time / attack : Math.Pow(Math.Max(0, 1 - (time - attack) / (length - attack)), 2);

    private void Add(double at, int index, int channel, double value)
    {
        var place = 2 * ((int)(at * Rate) + index) + channel;
        if (place < sound.Length)
            sound[place] += (float)value;
    }
}

using System.Numerics;

namespace Kelvory.Art.Sound;

/// <summary>Sound seen as frequencies: for reverb and for checking timbre.</summary>
public static class Spectrum
{
    /// <summary>Turns samples into frequencies in place; the length must be a power of two.</summary>
    public static void Transform(Complex[] data, bool back = false)
    {
        var n = data.Length;
        for (int i = 1, j = 0; i < n; i++)
        {
            var bit = n >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (data[i], data[j]) = (data[j], data[i]);
        }

        for (var size = 2; size <= n; size *= 2)
        {
            var half = size / 2;
            var turns = new Complex[half];
            for (var k = 0; k < half; k++)
                turns[k] = Complex.FromPolarCoordinates(1, (back ? 2 : -2) * Math.PI * k / size);
            for (var start = 0; start < n; start += size)
            {
                for (var k = 0; k < half; k++)
                {
                    var even = data[start + k];
                    var odd = data[start + k + half] * turns[k];
                    data[start + k] = even + odd;
                    data[start + k + half] = even - odd;
                }
            }
        }

        if (back)
        {
            for (var i = 0; i < n; i++)
                data[i] /= n;
        }
    }

    /// <summary>The power at each frequency, averaged over the sound; entry k stands for k * Rate / size.</summary>
    public static double[] Power(float[] sound, int size = 4096, int from = 0, int to = int.MaxValue)
    {
        var power = new double[size / 2];
        to = Math.Min(to, sound.Length / 2);
        for (var start = from; start == from || start + size <= to; start += size / 2)
        {
            var data = new Complex[size];
            for (var i = 0; i < size && start + i < to; i++)
            {
                var mono = sound[2 * (start + i)] + sound[2 * (start + i) + 1];
                data[i] = mono * (0.5 - 0.5 * Math.Cos(2 * Math.PI * (i + 0.5) / size));
            }

            Transform(data);
            for (var k = 0; k < power.Length; k++)
                power[k] += data[k].Real * data[k].Real + data[k].Imaginary * data[k].Imaginary;
        }

        return power;
    }

    /// <summary>The middle of a sound's spectrum in Hz: low is dull and soft, high is bright and sharp.</summary>
    public static double Centre(float[] sound)
    {
        var power = Power(sound);
        double sum = 0, weighted = 0;
        for (var k = 1; k < power.Length; k++)
        {
            // Amplitudes, not energies: else one strong bass note hides all brightness.
            var amplitude = Math.Sqrt(power[k]);
            sum += amplitude;
            weighted += amplitude * k * Audio.Rate / (2.0 * power.Length);
        }

        return weighted / sum;
    }

    /// <summary>The strength of each octave from 45 Hz on, in decibels below the strongest.</summary>
    public static double[] Octaves(float[] sound)
    {
        var power = Power(sound);
        var octaves = new double[8];
        for (var k = 1; k < power.Length; k++)
        {
            var octave = (int)Math.Floor(Math.Log2(k * Audio.Rate / (2.0 * power.Length) / 45));
            if (octave is >= 0 and < 8)
                octaves[octave] += power[k];
        }

        return [.. octaves.Select(o => 10 * Math.Log10(o / octaves.Max() + 1e-9))];
    }

    /// <summary>How much of a passage sounds on each of the twelve notes, C first; together 1.</summary>
    public static double[] Notes(float[] sound, int from, int to)
    {
        const int size = 16384;
        var power = Power(sound, size, from, to);
        var notes = new double[12];
        for (var k = 1; k < power.Length; k++)
        {
            var pitch = 69 + 12 * Math.Log2(k * (double)Audio.Rate / size / 440);
            // Below, one bin spans several notes; above, overtones drown the notes.
            if (pitch is > 48 and < 90)
                notes[(int)Math.Round(pitch) % 12] += power[k];
        }

        var sum = notes.Sum() + 1e-12;
        return [.. notes.Select(n => n / sum)];
    }

    /// <summary>Convolves one channel with a room's impulse response; both have two channels.</summary>
    public static float[] Convolve(float[] sound, float[] room)
    {
        const int size = 1 << 18;
        var step = size - room.Length / 2;
        var answer = new Complex[size];
        for (var i = 0; i < room.Length / 2; i++)
            answer[i] = new Complex(room[2 * i], room[2 * i + 1]);
        Transform(answer);

        var result = new float[sound.Length + room.Length];
        for (var start = 0; start < sound.Length / 2; start += step)
        {
            var data = new Complex[size];
            for (var i = 0; i < step && start + i < sound.Length / 2; i++)
                data[i] = (sound[2 * (start + i)] + sound[2 * (start + i) + 1]) / 2;
            Transform(data);
            for (var k = 0; k < size; k++)
                data[k] *= answer[k];
            Transform(data, back: true);
            for (var i = 0; i < size && 2 * (start + i) + 1 < result.Length; i++)
            {
                result[2 * (start + i)] += (float)data[i].Real;
                result[2 * (start + i) + 1] += (float)data[i].Imaginary;
            }
        }

        return result;
    }
}

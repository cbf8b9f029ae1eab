using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;

namespace Kelvory.Art.Sound;

/// <summary>Stereo sound as floats, left and right interleaved, with reading and writing of files.</summary>
public static class Audio
{
    public const int Rate = 48000;

    /// <summary>
    /// Denormal numbers in fading filters slow processors down tenfold; this tiny offset prevents them.
    /// </summary>
    public const float Whisper = 1e-15f;

    private static readonly string instruments = FileOf("musescore-general-soundfont-small", "_Lite.sf3");

    public static float[] Silence(double seconds) => new float[2 * (int)(seconds * Rate)];

    /// <summary>Plays notes on the free instrument set, dry: the room is added later.</summary>
    public static float[] Play(Midi notes, double endBeat)
    {
        var score = Path.GetTempFileName();
        var sound = score + ".wav";
        try
        {
            File.WriteAllBytes(score, notes.ToFile(endBeat));
            Run("fluidsynth", $"-ni -q -F {sound} -O float -r {Rate} -g 0.5 -o synth.reverb.active=0 " +
                $"-o synth.chorus.active=0 -o synth.dynamic-sample-loading=1 {instruments} {score}");
            var bytes = File.ReadAllBytes(sound);
            var data = bytes.AsSpan().IndexOf("data"u8) + 8;
            return MemoryMarshal.Cast<byte, float>(bytes.AsSpan(data)).ToArray();
        }
        finally
        {
            File.Delete(score);
            File.Delete(sound);
        }
    }

    public static float[] Load(string file)
    {
        var bytes = Run("ffmpeg", $"-v error -i \"{file}\" -f f32le -ac 2 -ar {Rate} -");
        return MemoryMarshal.Cast<byte, float>(bytes).ToArray();
    }

    /// <summary>Writes Ogg Vorbis; equal sound gives equal bytes. The rate names a quality, no fixed size.</summary>
    public static void Save(float[] sound, string file, int kilobits) =>
        Run("ffmpeg", $"-v error -y -f f32le -ac 2 -ar {Rate} -i - -c:a libvorbis -b:a {kilobits}k " +
            $"-map_metadata -1 -fflags +bitexact -flags:a +bitexact \"{file}\"",
            MemoryMarshal.AsBytes<float>(sound).ToArray());

    public static double Seconds(float[] sound) => sound.Length / 2 / (double)Rate;

    public static double Decibels(double amplitude) => 20 * Math.Log10(amplitude + 1e-9);

    public static double Amplitude(double decibels) => Math.Pow(10, decibels / 20);

    public static double Peak(float[] sound) => sound.Length == 0 ? 0 : sound.Max(Math.Abs);

    public static void Scale(float[] sound, double factor)
    {
        for (var i = 0; i < sound.Length; i++)
            sound[i] *= (float)factor;
    }

    /// <summary>Bends peaks towards the ceiling; what lies below two thirds of it stays as it is.</summary>
    public static void Soften(float[] sound, double ceiling)
    {
        var knee = ceiling * 2 / 3;
        for (var i = 0; i < sound.Length; i++)
        {
            var size = Math.Abs(sound[i]);
            if (size > knee)
            {
                var bent = knee + (ceiling - knee) * Math.Tanh((size - knee) / (ceiling - knee));
                sound[i] = (float)Math.CopySign(bent, sound[i]);
            }
        }
    }

    /// <summary>The package manager knows where a package keeps its files.</summary>
    private static string FileOf(string package, string ending) =>
        Encoding.UTF8.GetString(Run("dpkg", "-L " + package)).Split('\n').First(line => line.EndsWith(ending));

    private static byte[] Run(string program, string arguments, byte[]? input = null)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        }) ?? throw new InvalidOperationException(program + " did not start");
        // Writing all before reading cannot deadlock: these programs write nothing until they have read all input.
        using (var stream = process.StandardInput.BaseStream)
            stream.Write(input);
        using var output = new MemoryStream();
        process.StandardOutput.BaseStream.CopyTo(output);
        var errors = process.StandardError.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"{program}: {errors}");
        return output.ToArray();
    }
}

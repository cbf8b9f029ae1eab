using System.Buffers.Binary;
using System.Diagnostics;
using SkiaSharp;

namespace Kelvory.Desktop.Tests;

/// <summary>
/// A virtual display, with a real mouse, real keys and speakers. Tests that need one skip where it is missing.
/// </summary>
internal sealed class VirtualDisplay : IDisposable
{
    private readonly DirectoryInfo folder;
    private readonly Process server;
    private readonly string name;

    public VirtualDisplay()
    {
        Assert.SkipUnless(IsInstalled("Xvfb") && IsInstalled("xdotool"), "Needs Xvfb and xdotool.");
        folder = Directory.CreateTempSubdirectory();
        server = Process.Start(new ProcessStartInfo("Xvfb",
            ["-displayfd", "1", "-noreset", "-screen", "0", "1200x1200x24", "-fbdir", folder.FullName])
        {
            RedirectStandardOutput = true,
        })!;
        name = ":" + server.StandardOutput.ReadLine();
    }

    private string SoundFile => Path.Combine(folder.FullName, "sound");

    /// <summary>Starts a program on this display.</summary>
    public Process Start(string program, params string[] arguments) => Process.Start(
        new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true,
            Environment =
            {
                ["DISPLAY"] = name, ["LANG"] = "en_US.UTF-8", ["SDL_VIDEO_DRIVER"] = "x11",
                ["SDL_AUDIO_DRIVER"] = "disk", ["SDL_AUDIO_DISK_OUTPUT_FILE"] = SoundFile,
            },
        })!;

    /// <summary>Runs a command of xdotool and gives what it printed.</summary>
    public string Do(string command)
    {
        using var tool = Start("xdotool", command.Split(' '));
        string answer = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return answer.Trim();
    }

    /// <summary>The whole screen as it is now.</summary>
    public SKImage Look()
    {
        // The server keeps its pixels in a file: a header of big-endian numbers, twelve bytes a colour, then the rows.
        byte[] file = File.ReadAllBytes(Path.Combine(folder.FullName, "Xvfb_screen0"));
        int Head(int place) => BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(4 * place));
        var info = new SKImageInfo(Head(4), Head(5), SKColorType.Bgra8888, SKAlphaType.Opaque);
        return SKImage.FromPixelCopy(info, file.AsSpan(Head(0) + 12 * Head(19)), Head(12));
    }

    /// <summary>All samples that its programs have played.</summary>
    public byte[] Listen() => File.ReadAllBytes(SoundFile);

    public void Dispose()
    {
        // Terminated by a signal, it removes its socket and lock file.
        Process.Start("kill", [$"{server.Id}"]).WaitForExit();
        server.WaitForExit();
        server.Dispose();
        folder.Delete(recursive: true);
    }

    private static bool IsInstalled(string program) => (Environment.GetEnvironmentVariable("PATH") ?? "")
        .Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, program)));
}

using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Kelvory.Engine.Drawing;
using SkiaSharp;

namespace Kelvory.Desktop.Tests;

/// <summary>The real executable in a real window, with a folder of its own, handled as a player would.</summary>
internal sealed class RunningGame : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private readonly VirtualDisplay display = new();
    private readonly Process process;
    private string window = "";
    private Letterbox box;

    public RunningGame(params string[] arguments)
    {
        process = display.Start(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet",
            [typeof(Options).Assembly.Location, "--folder", Folder, "--size", "540x960", .. arguments]);
        Await("the window", () => (window = display.Do("search --onlyvisible --name Kelvory")) != "");
        // No window manager does this here.
        display.Do($"windowmove --sync {window} 0 0 windowfocus {window}");
        box = new Letterbox(new Vector2(540, 960));
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory().FullName;

    public string Log => File.Exists(LogPath) ? File.ReadAllText(LogPath) : "";

    private string LogPath => Path.Combine(Folder, "log.txt");

    /// <summary>Clicks at a position in screen units.</summary>
    public void Click(Vector2 place)
    {
        var pixel = box.ToPixels(place);
        display.Do($"mousemove {pixel.X:0} {pixel.Y:0} click 1");
    }

    public void Press(string keys) => display.Do($"key {keys}");

    /// <summary>Turns the wheel towards the player, wherever the mouse is.</summary>
    public void Wheel(int notches) => display.Do($"click --repeat {notches} 5");

    /// <summary>The loudest sample that has reached the sound device.</summary>
    public float Loudest() => MemoryMarshal.Cast<byte, float>(display.Listen()).ToArray().DefaultIfEmpty().Max();

    public void Resize(int width, int height)
    {
        display.Do($"windowsize --sync {window} {width} {height}");
        box = new Letterbox(new Vector2(width, height));
    }

    /// <summary>
    /// Waits until the window shows what the scene of this process does, as a whole or in a part: 98 % of the pixels
    /// must match.
    /// </summary>
    public void AwaitPicture(string what, Rect? part = null)
    {
        using var image = Screen.Capture((int)box.Size.X);
        using var expected = SKBitmap.FromImage(image);
        var (ours, width) = (expected.Pixels, expected.Width);
        int[] compared = [.. Enumerable.Range(0, ours.Length)
            .Where(i => part?.Contains(box.ToUnits(box.Corner + new Vector2(i % width, i / width))) != false)];
        Await(what, () =>
        {
            using var screen = display.Look();
            using var seen = SKBitmap.FromImage(screen);
            var (theirs, row) = (seen.Pixels, seen.Width);
            int corner = (int)box.Corner.Y * row + (int)box.Corner.X;
            return compared.Count(i => Differ(ours[i], theirs[corner + i / width * row + i % width]))
                < compared.Length / 50;
        });
    }

    public void Await(string what, Func<bool> condition)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); process.WaitForExit(50))
            Assert.True(watch.Elapsed < Patience && !process.HasExited, $"Still waiting for {what}.\n{Log}");
    }

    /// <summary>Asks the game to end, as a system that shuts down does.</summary>
    public void Close() => Process.Start("kill", [$"{process.Id}"]).WaitForExit();

    /// <summary>Fails unless the game ends by itself with this status. A strict run that met an error gives 1.</summary>
    public void AwaitEnd(int status = 0)
    {
        Assert.True(process.WaitForExit(Patience), $"The game does not end.\n{Log}");
        Assert.True(process.ExitCode == status, $"Exit code {process.ExitCode}.\n{Log}");
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
        display.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    private static bool Differ(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > 60;
}

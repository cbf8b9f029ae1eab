/*
 * Tests the parts of the desktop host that work without a window: the mapping from pixels to
 * units, frame pacing, the log, the folder lock and the command line. Time comes from a fake
 * clock, so the pacing tests neither wait nor depend on the speed of the machine.
 */
using System.Numerics;
using Kelvory.Desktop.Diagnostics;
using Kelvory.Engine;
using Microsoft.Extensions.Time.Testing;

namespace Kelvory.Desktop.Tests;

public class HostTests
{
    /// <summary>
    /// The picture is 1080 by 1920 units with y upwards. At 540x960 a pixel is two units, so pixel
    /// (135,240) gives x = 270 and y = (960 - 240) * 2 = 1440. At 3840x2160 the scale is 1.125 and
    /// the picture 1215 pixels wide. Its left edge, 1312.5, is cut to 1312, so x is 608 / 1.125 =
    /// 540.4 and not 540.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 0, 960, 0, 0)]
    [InlineData(540, 960, 135, 240, 270, 1440)]
    [InlineData(3840, 2160, 1920, 1080, 540.4f, 960)]
    [InlineData(540, 1200, 540, 120, 1080, 1920)]
    public void Pixels_of_any_window_become_units_of_the_picture(
        float width, float height, float pixelX, float pixelY, float x, float y)
    {
        var box = new Letterbox(new Vector2(width, height));
        var units = box.ToUnits(new Vector2(pixelX, pixelY));
        Assert.True(Vector2.Distance(new Vector2(x, y), units) < .1f, $"{units}");
        Assert.True(Vector2.Distance(new Vector2(pixelX, pixelY), box.ToPixels(units)) < .01f);
    }

    [Fact]
    public void The_pacer_fills_each_frame_up_and_never_hurries_after_a_long_one()
    {
        var time = new FakeTimeProvider();
        var pacer = new Pacer(time);
        double RestAfter(int milliseconds)
        {
            time.Advance(TimeSpan.FromMilliseconds(milliseconds));
            var rest = pacer.Rest(20);
            // The clock moves on by the rest, as if the host had slept, so the next frame starts
            // when it is due.
            time.Advance(rest);
            return rest.TotalMilliseconds;
        }

        // At 20 frames a second a frame has 50 ms: work of 10 leaves 40, and 45 leaves 5. After
        // 500 there is no rest, but the next frame gets its full 40 again instead of catching up.
        Assert.Equal([40, 5, 0, 40], [RestAfter(10), RestAfter(45), RestAfter(500), RestAfter(10)]);
    }

    [Fact]
    public void More_than_a_minute_between_two_frames_is_sleep_and_is_reported_once()
    {
        var time = new FakeTimeProvider();
        var pacer = new Pacer(time);
        time.Advance(TimeSpan.FromSeconds(59));
        Assert.Null(pacer.BeginFrame().Slept);
        time.Advance(TimeSpan.FromHours(2));
        Assert.Equal(TimeSpan.FromHours(2), pacer.BeginFrame().Slept);
        // No time has passed since the last call, so the two hours must not be reported again.
        Assert.Null(pacer.BeginFrame().Slept);
    }

    [Theory]
    [InlineData(typeof(IOException))]
    [InlineData(typeof(UnauthorizedAccessException))]
    public void An_error_output_that_is_full_or_closed_does_not_stop_the_log(Type refusal)
    {
        var folder = Directory.CreateTempSubdirectory();
        // The error output belongs to the whole process and must be put back even if the test
        // fails.
        var terminal = Console.Error;
        Console.SetError(new Terminal(new Refusing(refusal)));
        try
        {
            // The log is closed before its file is read.
            using (var log = new LogFile(folder.FullName, TimeProvider.System))
                Log.Warning("A warning.");
            Assert.Contains("A warning.", File.ReadAllText(Path.Combine(folder.FullName, "log.txt")));
        }
        finally
        {
            Console.SetError(terminal);
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void Only_one_game_at_a_time_gets_a_folder()
    {
        var folder = Directory.CreateTempSubdirectory();
        using (var first = FolderLock.Take(folder.FullName))
        {
            Assert.NotNull(first);
            // The lock also holds against a second attempt from the same process, and the refusal
            // is null, not an exception.
            Assert.Null(FolderLock.Take(folder.FullName));
        }

        using (var next = FolderLock.Take(folder.FullName))
            Assert.NotNull(next);
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Splitting "--folder " at the blank gives an empty second argument, so that case tests an
    /// empty folder name, while "--full-screen --folder" tests a missing one. The line is only
    /// parsed, so no game starts.
    /// </summary>
    [Theory]
    [InlineData("--size 0x960")]
    [InlineData("--size 540")]
    [InlineData("--full-screen --folder")]
    [InlineData("--folder ")]
    [InlineData("--play")]
    public void A_command_line_that_makes_no_sense_is_refused(string line) =>
        Assert.NotEmpty(GameCommand.Create(_ => 0).Parse(line.Split(' ')).Errors);

    private sealed class Refusing(Type refusal) : StringWriter
    {
        /// <summary>
        /// Write(string) of a StringWriter does not pass through this overload, so only text that
        /// arrives as a buffer of characters is refused.
        /// </summary>
        public override void Write(char[] buffer, int index, int count) =>
            throw (Exception)Activator.CreateInstance(refusal)!;
    }
}

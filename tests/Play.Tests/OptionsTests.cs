using System.CommandLine;

namespace Kelvory.Play.Tests;

public sealed class OptionsTests
{
    [Fact]
    public void A_command_line_is_read_whole()
    {
        var command = new PlayCommand();
        var options = command.Read(command.Parse(
            "--new --minutes 7.5 --fps 60 --picture 5=a=b.png --picture 1=c.png --size 1920x1080 --era 3"));

        Assert.Equal((7.5, 60, 3, 607), (options.Minutes, options.FramesPerSecond, options.Era, options.PictureWidth));
        Assert.Equal([(5, "a=b.png"), (1, "c.png")], options.Pictures);
    }

    [Theory]
    [InlineData("--minutes 5")]
    [InlineData("--new --folder here")]
    [InlineData("--journey 0")]
    [InlineData("--journey 1 --folder .")]
    [InlineData("--new --minutes")]
    [InlineData("--new --fps 0")]
    [InlineData("--new --language xx")]
    [InlineData("--new --minutes 5 --picture 6=late.png")]
    public void What_cannot_be_done_is_refused(string line)
    {
        var silent = new InvocationConfiguration { Output = TextWriter.Null, Error = TextWriter.Null };
        Assert.Equal(1, new PlayCommand().Parse(line).Invoke(silent));
    }
}

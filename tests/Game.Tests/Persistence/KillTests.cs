using System.Diagnostics;
using System.Globalization;

namespace Kelvory.Game.Tests.Persistence;

public class KillTests(ITestOutputHelper output)
{
    private const int Players = 8;
    private const int KillsEach = 25;

    [Fact]
    [Trait("Speed", "Slow")]
    public async Task After_each_of_two_hundred_kills_the_game_is_whole_and_at_most_thirty_seconds_old()
    {
        int[] inWrite = await Task.WhenAll(Enumerable.Range(0, Players).Select(player =>
            Task.Factory.StartNew(() => KillAgainAndAgain(player), TaskCreationOptions.LongRunning)));
        output.WriteLine($"{inWrite.Sum()} of {Players * KillsEach} kills came while a file was being written.");
    }

    private static int KillAgainAndAgain(int seed)
    {
        var random = new Random(seed);
        var folder = Directory.CreateTempSubdirectory();
        int reached = 0, inWrite = 0;
        // One more start than kills: it checks what the last kill left.
        for (int run = 0; run <= KillsEach; run++)
        {
            var oldDrafts = Drafts(folder);
            string[] lines = PlayAndKill(folder.FullName, random);
            int[] loaded = [.. lines[0].Split(' ').Select(Number)];
            Assert.Equal([loaded[0], loaded[0], loaded[0]], loaded);
            Assert.InRange(loaded[0], reached - 30, reached + 1);
            reached = lines.Skip(1).Select(Number).LastOrDefault(loaded[0]);
            if (run < KillsEach && Drafts(folder).Except(oldDrafts).Any())
                inWrite++;
        }

        folder.Delete(recursive: true);
        return inWrite;
    }

    private static DateTime[] Drafts(DirectoryInfo folder) =>
        [.. folder.GetFiles("*.new").Select(draft => draft.LastWriteTimeUtc)];

    /// <returns>Returns the child process's output: first what it loaded, then each second that it played.</returns>
    private static string[] PlayAndKill(string folder, Random random)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
            start.ArgumentList.Add(typeof(KilledPlayer).Assembly.Location);
        start.Environment[KilledPlayer.FolderVariable] = folder;
        // A killed runtime would leave its debugging pipes behind.
        start.Environment["DOTNET_EnableDiagnostics"] = "0";
        using var player = Process.Start(start)!;

        var lines = new List<string>();
        for (int left = random.Next(1, 200); left > 0; left--)
            lines.Add(player.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The player has died."));
        Thread.SpinWait(random.Next(20_000));
        player.Kill();
        lines.AddRange(player.StandardOutput.ReadToEnd().Split(Environment.NewLine).SkipLast(1));
        player.WaitForExit();
        return [.. lines];
    }

    // Any other line is a warning or an error of the player, and fails the test with its text.
    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

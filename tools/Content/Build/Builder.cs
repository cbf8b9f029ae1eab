using System.Diagnostics;
using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Build;

/// <summary>
/// Runs the steps that are out of date. A step writes into a folder of its own and its files are moved into the content
/// afterwards, so a running game never reads half a file and a failed step breaks nothing.
/// </summary>
/// <param name="root">The root of the repository.</param>
/// <param name="progress">Gets a line for each step that ran.</param>
public sealed class Builder(string root, TextWriter progress)
{
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(10);

    private readonly string content = Path.Combine(root, "artifacts", "content");
    private readonly string stamps = Path.Combine(root, "artifacts", "stamps");
    private readonly string scratch = Path.Combine(root, "artifacts", "scratch");

    public void Build(IReadOnlyList<IStep> steps, bool all = false)
    {
        Directory.CreateDirectory(content);
        Directory.CreateDirectory(stamps);
        using var turn = WaitForTurn();
        foreach (var step in steps)
        {
            string hash = Stamp.HashOf(step, root);
            var stamp = Stamp.Read(StampOf(step));
            if (all || stamp?.Hash != hash || !stamp.Files.All(file => File.Exists(Path.Combine(content, file))))
                Run(step, hash);
        }

        RemoveStale(steps);
        Manifest.Write(content);
    }

    private void Run(IStep step, string hash)
    {
        var watch = Stopwatch.StartNew();
        if (Directory.Exists(scratch))
            Directory.Delete(scratch, recursive: true);
        Directory.CreateDirectory(scratch);
        step.Run(root, scratch);

        // Without its stamp, a step that is cut short while moving runs again.
        File.Delete(StampOf(step));
        string[] files = Files.Below(scratch);
        foreach (string file in files)
            File.Move(Path.Combine(scratch, file), Files.Prepare(content, file), overwrite: true);
        new Stamp(hash, files).Write(StampOf(step));
        Directory.Delete(scratch, recursive: true);
        progress.WriteLine($"{step.Name,-12}{files.Length,5} files{watch.Elapsed.TotalSeconds,6:0.0} s");
    }

    /// <summary>Deletes whatever no step makes any more.</summary>
    private void RemoveStale(IReadOnlyList<IStep> steps)
    {
        var made = steps.SelectMany(step => Stamp.Read(StampOf(step))!.Files).Append(Manifest.Address);
        foreach (string file in Files.Below(content).Except(made))
            File.Delete(Path.Combine(content, file));
        foreach (string stamp in Directory.GetFiles(stamps).Except(steps.Select(StampOf)))
            File.Delete(stamp);
    }

    private string StampOf(IStep step) => Path.Combine(stamps, step.Name + ".txt");

    /// <summary>One build at a time: the next one waits, and then finds the work done.</summary>
    private FileStream WaitForTurn()
    {
        string file = Path.Combine(root, "artifacts", "build.lock");
        var waited = Stopwatch.StartNew();
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (waited.Elapsed < patience)
            {
                Task.Delay(TimeSpan.FromMilliseconds(100), TimeProvider.System).Wait();
            }
        }
    }
}

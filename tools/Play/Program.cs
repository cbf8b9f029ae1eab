using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Play;
using Kelvory.Play.Benchmarks;

Log.Written += (level, text, failure) =>
{
    if (level != LogLevel.Info)
        Console.Error.WriteLine($"{level}: {text} {failure}");
};

bool? withinBudget = args switch
{
    ["--bench"] => BaseBenchmark.Run(),
    ["--bench-memory"] => MemoryBenchmark.Run(),
    ["--bench-engine"] => EngineBenchmark.Run(),
    ["--bench-list"] => ListBenchmark.Run(),
    ["--bench-windows", .. var names] => WindowBenchmark.Run(names),
    _ => null,
};
if (withinBudget is { } passed)
    return passed ? 0 : 1;

if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

using var only = options.Folder is { } folder ? Kelvory.Desktop.FolderLock.Take(new DiskFolder(folder).Location) : null;
if (options.Folder != null && only == null)
{
    Console.Error.WriteLine("The game in that folder is running.");
    return 1;
}

return Playthrough.Run(options, Console.Out) ? 0 : 1;

using Kelvory.Engine;
using Kelvory.Play;
using Kelvory.Play.Benchmarks;

Log.Written += (level, text, failure) =>
{
    if (level != LogLevel.Info)
        Console.Error.WriteLine($"{level}: {text} {failure}");
};

if (args is ["--bench-engine"])
    return EngineBenchmark.Run() ? 0 : 1;
if (args is ["--bench-list"])
    return ListBenchmark.Run() ? 0 : 1;
if (args is ["--bench"])
    return BaseBenchmark.Run() ? 0 : 1;
if (Options.Parse(args) is { } options)
    return Playthrough.Run(options, Console.Out) ? 0 : 1;

Console.Error.WriteLine(Options.Usage);
return 2;

using Kelvory.Engine;
using Kelvory.Play.Benchmarks;

Log.Written += (level, text, failure) => Console.Error.WriteLine($"{level}: {text} {failure}");

if (args is ["--bench-engine"])
    return EngineBenchmark.Run() ? 0 : 1;
if (args is ["--bench-list"])
    return ListBenchmark.Run() ? 0 : 1;

Console.Error.WriteLine("--bench-engine   times the engine against the same scene drawn straight with SkiaSharp");
Console.Error.WriteLine("--bench-list     times a list of 1,000 rows while it scrolls");
return 2;

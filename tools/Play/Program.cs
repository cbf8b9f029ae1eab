using Kelvory.Engine;
using Kelvory.Play.Benchmarks;

Log.Written += (level, text, failure) => Console.Error.WriteLine($"{level}: {text} {failure}");

if (args is ["--bench-engine"])
    return EngineBenchmark.Run() ? 0 : 1;

Console.Error.WriteLine("--bench-engine   times the engine against the same scene drawn straight with SkiaSharp");
return 2;

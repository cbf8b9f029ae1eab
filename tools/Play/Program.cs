/*
 * Runs the command line, copying log entries other than Info to standard error.
 */
using Kelvory.Engine;
using Kelvory.Play;

Log.Written += (level, text, failure) =>
{
    if (level != LogLevel.Info)
        Console.Error.WriteLine($"{level}: {text} {failure}");
};

return new PlayCommand().Parse(args).Invoke();

using System.Globalization;

namespace Kelvory.Engine.Animation;

/// <summary>A named event that an animation raises this many seconds after its start.</summary>
public readonly record struct Cue(float Time, string Name)
{
    /// <summary>Reads a cue such as ".45:Hit".</summary>
    public static Cue Parse(string text) => text.Split(':') is [var time, var name]
        ? new(float.Parse(time, CultureInfo.InvariantCulture), name)
        : throw new FormatException($"\"{text}\" is no cue.");
}

namespace Kelvory.Engine;

/// <summary>The one source of chance. A test or a simulation seeds it and gets the same game again.</summary>
public static class Chance
{
    private static Random source = new(Environment.TickCount);

    public static void Seed(int seed) => source = new Random(seed);

    /// <summary>A number from 0 to 1, both included.</summary>
    public static float Value => (float)(source.NextInt64(1L << 53) / (double)((1L << 53) - 1));

    /// <summary>A number from low to high, both included.</summary>
    public static float Range(float low, float high) => low + (high - low) * Value;

    /// <summary>A whole number from low up to, but without, high; low when there is nothing between them.</summary>
    public static int Range(int low, int high) => high <= low ? low : source.Next(low, high);
}

namespace Kelvory.Engine;

/// <summary>The only source of random numbers. A test or a simulation seeds it and gets the same game again.</summary>
public static class Chance
{
    private static Random source = new(Environment.TickCount);

    public static void Seed(int seed) => source = new Random(seed);

    /// <summary>A number from 0 to 1, both included.</summary>
    public static float Value => (float)(source.NextInt64(1L << 53) / (double)((1L << 53) - 1));

    /// <summary>A number from low to high, both included.</summary>
    public static float Range(float low, float high) => low + (high - low) * Value;

    /// <summary>An integer from low up to, but excluding, high; low if the range is empty.</summary>
    public static int Range(int low, int high) => high <= low ? low : source.Next(low, high);
}

namespace Kelvory.Play.Benchmarks;

/// <summary>What is said of a series of measurements.</summary>
internal static class Samples
{
    /// <summary>The one in the middle: a frame that another program held up does not move it.</summary>
    public static double Median(this IEnumerable<double> samples)
    {
        double[] ordered = [.. samples.Order()];
        return ordered[ordered.Length / 2];
    }
}

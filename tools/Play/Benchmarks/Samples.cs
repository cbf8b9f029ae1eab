namespace Kelvory.Play.Benchmarks;

/// <summary>Statistics of a series of measurements.</summary>
internal static class Samples
{
    /// <summary>The median, which a frame delayed by another program does not affect.</summary>
    public static double Median(this IEnumerable<double> samples)
    {
        double[] ordered = [.. samples.Order()];
        return ordered[ordered.Length / 2];
    }
}

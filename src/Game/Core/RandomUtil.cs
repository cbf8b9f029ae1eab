namespace Kelvory.Game.Core;

/// <summary>Weighted random choices. An element with weight 0 is never chosen.</summary>
public static class RandomUtil
{
    /// <summary>The index of the chosen weight; 0 if all weights are 0.</summary>
    public static int RandomIndex(IReadOnlyList<float> weights) => Math.Max(0, Draw([.. weights]));

    /// <summary>The index of the chosen weight; -1 if all weights are 0.</summary>
    public static int RandomIndex(IReadOnlyList<int> weights) => Draw([.. weights.Select(weight => (float)weight)]);

    /// <summary>Up to this many different elements, in the order drawn.</summary>
    /// <param name="context">What to draw from.</param>
    /// <param name="count">How often to draw; equal elements are given once, so the result may be shorter.</param>
    /// <param name="weightFunc">The weight of an element at an index; all weigh the same without it.</param>
    public static List<T> RandomCount<T>(IReadOnlyList<T> context, int count, Func<T, int, float>? weightFunc = null)
    {
        float[] weights = [.. context.Select(weightFunc ?? (static (_, _) => 1))];
        var drawn = new List<T>();
        for (int i = 0; i < count && Draw(weights) is var place and >= 0; i++)
        {
            weights[place] = 0;
            if (!drawn.Contains(context[place]))
                drawn.Add(context[place]);
        }

        return drawn;
    }

    /// <summary>One element; the type's default if nothing has any weight.</summary>
    public static T? RandomOne<T>(IReadOnlyList<T> context, Func<T, int, float>? weightFunc = null) =>
        RandomCount(context, 1, weightFunc).FirstOrDefault();

    private static int Draw(ReadOnlySpan<float> weights)
    {
        float total = 0;
        foreach (float weight in weights)
            total += Math.Max(0, weight);
        if (total <= 0)
            return -1;

        // Rounding may leave a remainder; it goes to the last element with a weight.
        float rest = Chance.Range(0f, total);
        int last = -1;
        for (int i = 0; i < weights.Length; i++)
        {
            if (weights[i] <= 0)
                continue;
            if (rest <= weights[i])
                return i;
            rest -= weights[i];
            last = i;
        }

        return last;
    }
}

namespace Kelvory.Game.Core;

/// <summary>Helpers for lists.</summary>
public static class ListUtil
{
    /// <summary>Destroys every object of the list at the end of the frame and empties the list.</summary>
    public static void DestroyList(this List<SceneObject> ts) => ts.DestroyList(static one => one);

    /// <inheritdoc cref="DestroyList(List{SceneObject})"/>
    public static void DestroyList<T>(this List<T> ts)
        where T : Component => ts.DestroyList(static one => one.Object);

    /// <inheritdoc cref="DestroyList(List{SceneObject})"/>
    public static void DestroyList<T>(this List<T> ts, Func<T, SceneObject?> goFunc)
    {
        foreach (var one in ts)
            goFunc(one)?.Destroy();
        ts.Clear();
    }

    public static List<T2> As<T1, T2>(this IEnumerable<T1> list, Func<T1, T2> func) => [.. list.Select(func)];

    /// <summary>The elements of the first list that the second holds too, repeats kept.</summary>
    public static List<T> GetCommon<T>(List<T> l1, List<T> l2) => l1.FindAll(l2.Contains);

    /// <summary>
    /// The first list with each element of the second merged into its match, or appended where it has none. Elements
    /// of the second list are never merged with each other.
    /// </summary>
    public static List<T> Combine<T>(List<T> l1, List<T> l2, Func<T, T, bool> commonFunc, Func<T, T, T> combineFunc)
    {
        List<T> all = [.. l1];
        foreach (var added in l2)
        {
            int match = all.FindIndex(0, l1.Count, one => commonFunc(one, added));
            if (match < 0)
                all.Add(added);
            else
                all[match] = combineFunc(all[match], added);
        }

        return all;
    }

    public static void Shuffle<T>(IList<T> list)
    {
        List<T> left = [.. list];
        for (int i = 0; i < list.Count; i++)
        {
            int taken = Chance.Range(0, left.Count);
            list[i] = left[taken];
            left.RemoveAt(taken);
        }
    }

    public static int Summation(IEnumerable<int> ts) => ts.Aggregate(0, static (sum, one) => unchecked(sum + one));

    public static bool Contains<T>(T[] ts, T t) => Array.IndexOf(ts, t) >= 0;
}

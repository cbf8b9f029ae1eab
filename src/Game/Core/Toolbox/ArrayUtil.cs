namespace Kelvory.Game.Core.Toolbox;

/// <summary>Makes new arrays out of others, which stay as they are.</summary>
public static class ArrayUtil
{
    public static T[] Append<T>(T[] p, T c) => [.. p, c];

    public static T[] Append<T>(T[] p, T[] cs) => [.. p, .. cs];

    /// <summary>
    /// The array with a number of elements, from the start index on, replaced by the first ones of the other.
    /// </summary>
    public static T[] Replace<T>(T[] p, T[] cs, int startIndex, int count) =>
        [.. p[..startIndex], .. cs[..count], .. p[(startIndex + count)..]];

    public static T[] Slice<T>(T[] p, int start, int stop) => p[start..stop];
}

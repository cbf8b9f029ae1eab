using System.Globalization;

namespace Kelvory.Game.Core.Calls;

/// <summary>Reads the short number texts of the design data.</summary>
public static partial class ConfigUtil
{
    /// <summary>The numbers between the separators; a piece that is not a number counts as 0.</summary>
    public static int[] ToIntArray(string? arg, char split) => ToArray<int>(arg, split);

    /// <inheritdoc cref="ToIntArray"/>
    public static float[] ToFloatArray(string? arg, char split) => ToArray<float>(arg, split);

    private static T[] ToArray<T>(string? text, char split)
        where T : struct, IParsable<T> =>
        string.IsNullOrEmpty(text)
            ? []
            : Array.ConvertAll(
                text.Split(split), piece => T.TryParse(piece, CultureInfo.InvariantCulture, out var n) ? n : default);

    /// <summary>Several count descriptions, separated by "|".</summary>
    public readonly struct IntArrayDesc
    {
        private readonly IntDesc[] intDescs;

        public IntArrayDesc(string text) => intDescs = [.. text.Split('|').Select(piece => new IntDesc(piece))];

        private IntArrayDesc(IntDesc[] intDescs) => this.intDescs = intDescs;

        /// <summary>The value of each description, drawn again at every call.</summary>
        public int[] GetResult() => [.. intDescs.Select(copy => copy.GetResult())];

        public IntDesc[] GetDescs() => [.. intDescs];

        public IntArrayDesc Clone() => new(GetDescs());
    }
}

/*
 * Parses a count text once, in the constructor, into a kind, its numbers and optional weights, and
 * draws from them on demand. GetResult keeps the drawn number in result until ClearResult, while
 * the Possible methods look at the numbers without drawing. As this is a struct, a copy takes
 * along a number already drawn and otherwise draws its own. A default value has no Counts, which
 * is why several members allow for null.
 */
using System.Globalization;

namespace Kelvory.Game.Core.Calls;

public static partial class ConfigUtil
{
    /// <summary>
    /// A count that is fixed ("7"), drawn from a range ("3-8") or picked by weight ("2^3|5"). Each copy draws once and
    /// remembers its value, unless that was 0. What cannot be read is logged and counts as 0.
    /// </summary>
    public struct IntDesc : IEquatable<IntDesc>
    {
        private const int LongestListedRange = 25;

        /// <summary>
        /// 0 means not drawn yet, so a range "0-2" that yields 0 is drawn again by the next
        /// GetResult.
        /// </summary>
        private int result;

        public IntDesc(int value) => (desc, RType, Counts) = ($"{value}", Type.Fixed, [value]);

        /// <summary>
        /// Starting from this(0) presets Fixed and [0], which remain for a text with too many
        /// parts, such as "1-2-3".
        /// </summary>
        public IntDesc(string text)
            : this(0)
        {
            desc = text;
            // Tested before "-", so choices may be negative: "-5|3" gives Counts [-5, 3].
            if (text.Contains('|'))
            {
                string[][] choices = [.. text.Split('|').Select(choice => choice.Split('^'))];
                RType = Type.RandomOne;
                // "2^3|5" gives Counts [2, 5] and Weights [3, 1]; an index drawn from Weights must
                // fit Counts.
                Counts = [.. choices.Select(choice => Read(choice[0], text) ?? 0)];
                Weights = [.. choices.Select(choice => choice.Length == 1 ? 1 : Read(choice[1], text) ?? 0)];
                return;
            }

            switch (text.Split('-'))
            {
                case [var value]:
                    Counts = [Read(value, text) ?? 0];
                    break;
                case [var low, var high]:
                    RType = Type.RandomRange;
                    // If the low bound is unreadable, the high one is not read, so the text is
                    // logged once.
                    Counts = Read(low, text) is { } from ? [from, Read(high, text) ?? 0] : [0, 0];
                    break;
                default:
                    Log.Error($"CountDesc 解析 {text} 失败,例3-8,表示3到8随机其中一个数");
                    break;
            }
        }

        /// <summary>
        /// The order matters to Joined, which keeps the higher kind: fixed plus range counts as a
        /// range. None is the kind of a default value.
        /// </summary>
        public enum Type
        {
            None,
            Fixed,
            RandomRange,
            RandomOne,
        }

        public string desc { get; }

        public Type RType { get; private init; }

        /// <summary>The value, the two bounds (both included) or the choices.</summary>
        public int[] Counts { get; }

        /// <summary>One for each choice; null for the other kinds.</summary>
        public int[]? Weights { get; }

        /// <summary>
        /// The operand is a copy, so a number first drawn here, or in + and *, is not remembered by
        /// the caller's variable.
        /// </summary>
        public static implicit operator int(IntDesc count) => count.GetResult();

        public static bool operator ==(IntDesc a, IntDesc b) => a.Equals(b);

        public static bool operator !=(IntDesc a, IntDesc b) => !a.Equals(b);

        public static IntDesc operator +(IntDesc a, IntDesc b) => Joined(a, b, a.GetResult() + b.GetResult());

        public static IntDesc operator *(IntDesc a, IntDesc b) => Joined(a, b, a.GetResult() * b.GetResult());

        public int GetResult() => result != 0 ? result : result = Draw();

        public void ClearResult() => result = 0;

        /// <summary>
        /// Choices stand in any order and must be searched, while a range has its low bound first
        /// and its high bound last.
        /// </summary>
        public readonly int PossibleMin() => RType == Type.RandomOne ? Counts.Min() : Counts?[0] ?? 0;

        public readonly int PossibleMax() => RType == Type.RandomOne ? Counts.Max() : Counts?[^1] ?? 0;

        /// <summary>Every possible value; for a wide range only the lowest ones.</summary>
        public readonly int[] PossibleAll()
        {
            if (RType != Type.RandomRange)
                return Counts ?? [];
            // Reversed bounds such as "8-3" would give -4, so the minimum of 1 lists just 8.
            // "1-25" is still listed in full, "1-26" is not.
            int length = Math.Max(1, PossibleMax() - PossibleMin() + 1);
            if (length <= LongestListedRange)
                return [.. Enumerable.Range(PossibleMin(), length)];
            Log.Error("不要对RandomRange 范围过大的区间做所有可能性统计");
            return [PossibleMin()];
        }

        /// <summary>Equal texts are equal descriptions; an empty one equals nothing.</summary>
        public readonly bool Equals(IntDesc other) => !string.IsNullOrEmpty(desc) && desc == other.desc;

        public override readonly bool Equals(object? obj) => obj is IntDesc other && Equals(other);

        /// <summary>
        /// Uses only the text, as Equals does, so drawing or clearing a number does not change the
        /// hash.
        /// </summary>
        public override readonly int GetHashCode() => HashCode.Combine(desc);

        public override readonly string ToString() => $"{desc}    {result}";

        /// <summary>
        /// The number is final at once. The text and Counts are those of new(0), so the operands'
        /// bounds are not carried over.
        /// </summary>
        private static IntDesc Joined(IntDesc a, IntDesc b, int value) =>
            new(0) { result = value, RType = a.RType > b.RType ? a.RType : b.RType };

        private static int? Read(string number, string text)
        {
            if (int.TryParse(number, CultureInfo.InvariantCulture, out int value))
                return value;
            Log.Error($"CountDesc 解析 {text} 失败");
            return null;
        }

        private readonly int Draw() => RType switch
        {
            Type.RandomRange => Chance.Range(PossibleMin(), PossibleMax() + 1),
            // Choices without any weight give the first one.
            Type.RandomOne => Counts[Math.Max(0, RandomUtil.RandomIndex(Weights ?? []))],
            _ => PossibleMin(),
        };
    }
}

namespace Kelvory.Engine.Storage;

/// <summary>The numbers that make sense in a stored field, or in the elements of a stored list.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class BoundsAttribute(double least, double most = double.MaxValue) : Attribute
{
    /// <summary>For whatever states no bounds. -1 is allowed because it often stands for "none".</summary>
    public static BoundsAttribute Usual { get; } = new(-1);

    /// <summary>For a <c>long</c> that states no bounds. Most are times, and later ones are no valid date.</summary>
    public static BoundsAttribute Seconds { get; } = new(-1, 3e11);

    public bool Contains(double number) => number >= least && number <= most;
}

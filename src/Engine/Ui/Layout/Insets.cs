namespace Kelvory.Engine.Ui.Layout;

/// <summary>Room left free inside the four edges of a rectangle.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Insets(float all)
        : this(all, all, all, all)
    {
    }

    /// <summary>At the edge where reading starts: left or top.</summary>
    public float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;

    public float Both(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;
}

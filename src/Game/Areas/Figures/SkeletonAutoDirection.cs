using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Figures;

/// <summary>Turns a figure in its direction of movement, and shows its back while it moves up.</summary>
public class SkeletonAutoDirection : Component
{
    private const float LeastMove = .005f;
    private const string Back = "_b";

    /// <summary>The figure is drawn looking left.</summary>
    public bool flip;

    /// <summary>If null, the object itself is mirrored.</summary>
    [Optional] public Figure? skeleton;

    private Vector2 lastPosition;
    private int locked_layer;
    private bool looksLeft;
    private string? skinWithoutBack;

    /// <summary>The position from which its direction of movement is computed.</summary>
    protected virtual Vector2 Place => Object.Position;

    private bool ShowsBack => skeleton?.Skin.EndsWith(Back, StringComparison.Ordinal) == true;

    /// <summary>Locks are counted: it turns by itself again when each has been released.</summary>
    public void Lock(bool lock_) => locked_layer += lock_ ? 1 : -1;

    /// <summary>The horizontal sign in use: 1 for right, -1 for left; reversed while its back shows.</summary>
    public float GetFace() => (skeleton?.Mirrored ?? Object.LocalScale.X < 0) != flip ? -1 : 1;

    /// <summary>Ignores its movement since the last frame, so that it does not turn.</summary>
    public void IgnoreMove() => lastPosition = Place;

    /// <param name="faceTo">The position to look at.</param>
    /// <param name="force">Turns it even while it is locked.</param>
    public void SetFace(Vector2 faceTo, bool force) => Turn(faceTo - Place, force);

    protected override void OnEnable() => lastPosition = Place;

    protected override void OnUpdate()
    {
        var place = Place;
        if (place != lastPosition)
            Turn(place - lastPosition, force: false);
        lastPosition = place;
    }

    private void Turn(Vector2 way, bool force)
    {
        if (!force && locked_layer > 0)
            return;
        if (Math.Abs(way.X) > LeastMove)
            looksLeft = way.X < 0;
        if (skeleton == null)
        {
            Object.LocalScale = Object.LocalScale with { X = looksLeft != flip ? -1 : 1 };
            return;
        }

        if (Math.Abs(way.Y) > LeastMove && way.Y > 0 != ShowsBack)
            TurnAround(skeleton);
        // Backs are drawn looking the other way.
        skeleton.Mirrored = looksLeft ^ flip ^ ShowsBack;
    }

    private void TurnAround(Figure figure)
    {
        if (ShowsBack)
            figure.Skin = figure.Skin[..^Back.Length];
        else if (figure.Skin != skinWithoutBack && figure.HasSkin(figure.Skin + Back))
            figure.Skin += Back;
        else
            skinWithoutBack = figure.Skin;
    }
}

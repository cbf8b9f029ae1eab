using System.Numerics;
using Kelvory.Engine.Drawing.Batching;
using SkiaSharp;

namespace Kelvory.Engine.Drawing;

/// <summary>A named picture: a part of an atlas page or a whole file. Its pixels load when it is first drawn.</summary>
public sealed class Sprite
{
    internal Sprite(string name, Texture texture, SKRect region, float pixelsPerUnit = 1)
    {
        Name = name;
        Texture = texture;
        Region = region;
        Size = new Vector2(region.Width, region.Height) / pixelsPerUnit;
    }

    public string Name { get; }

    /// <summary>Its own size, in screen units.</summary>
    public Vector2 Size { get; }

    /// <summary>Its joint or foot, in fractions of its size from the lower left; may lie outside.</summary>
    public Vector2 Pivot { get; internal init; } = new(.5f);

    /// <summary>The edges that keep their size when it is stretched, in units.</summary>
    public (float Left, float Bottom, float Right, float Top) Border { get; internal init; }

    public bool HasBorder => Border != default;

    /// <summary>What it covers at its own size, seen from its pivot.</summary>
    public Rect Bounds => new(-Pivot * Size, (Vector2.One - Pivot) * Size);

    internal Texture Texture { get; }

    /// <summary>Where it lies on its texture, in pixels with y down.</summary>
    internal SKRect Region { get; }

    /// <summary>Whether empty pixels lie around it on its texture, as they do on an atlas page.</summary>
    internal bool HasMargin { get; init; }

    /// <summary>
    /// The corners of a convex shape around all that is seen of it, in fractions of its size; empty if that would spare
    /// little. Where it stands large and unstretched, only this shape is drawn.
    /// </summary>
    internal Vector2[] Hull { get; init; } = [];

    /// <summary>A sprite of pixels made at run time, one unit each. The image must outlive it.</summary>
    public static Sprite From(string name, SKImage image) =>
        new(name, new Texture(image), SKRect.Create(image.Width, image.Height));

    public override string ToString() => Name;

    /// <summary>The position on the texture at these shares of the sprite.</summary>
    internal Vector2 Texel(Vector2 share) =>
        new(Region.Left + share.X * Region.Width, Region.Bottom - share.Y * Region.Height);
}

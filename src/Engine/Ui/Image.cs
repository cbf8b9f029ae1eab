using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui;

/// <summary>
/// A sprite in a box. One with a border is stretched as a nine-slice; without a sprite it is a plain rectangle.
/// </summary>
public sealed class Image : Graphic
{
    [Kept] private Sprite? sprite;
    [Kept] private float fillAmount = 1;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            bool resized = sprite?.Size != value?.Size;
            sprite = value;
            if (resized)
                ReportPreferredSize();
        }
    }

    /// <summary>Shows the sprite undistorted, as large as fits, in the middle of the box.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Repeats the sprite at its own size, from the lower left.</summary>
    public bool Tiled { get; set; }

    /// <summary>
    /// The part of the sprite that is shown, in fractions. Beyond 0 to 1 it repeats; moving it scrolls.
    /// </summary>
    public Rect Uv { get; set; } = Rect.Whole;

    public Fill Fill { get; set; }

    public bool FillReversed { get; set; }

    /// <summary>How much of it is shown, from 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => fillAmount = value > 0 ? Math.Min(value, 1) : 0;
    }

    public override Vector2 PreferredSize => sprite?.Size ?? Vector2.Zero;

    internal override IEnumerable<Sprite> UsedSprites => sprite == null ? [] : [sprite];

    /// <summary>Gives the box the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (sprite != null)
            Box.Size = sprite.Size;
    }

    /// <summary>Gives the box the width that the sprite has at the box's height.</summary>
    public void FitWidth()
    {
        if (sprite != null)
            Box.Size = sprite.Size * (Box.Size.Y / sprite.Size.Y);
    }

    public override void Draw(Painter painter)
    {
        var area = Area;
        if (fillAmount == 0 || area.IsEmpty)
            return;
        if (KeepAspect && sprite != null)
        {
            var room = area.Size / sprite.Size;
            area = Rect.Around(area.Center, sprite.Size * Math.Min(room.X, room.Y));
        }

        if (fillAmount == 1)
            DrawAll(painter, area);
        else if (Fill == Fill.Radial)
            DrawSector(painter, area);
        else
            DrawBar(painter, area);
    }

    private void DrawAll(Painter painter, Rect area)
    {
        if (sprite != null && Tiled)
            painter.DrawRepeated(sprite, new Rect(Uv.Min, Uv.Min + area.Size / sprite.Size), area, Color.White);
        else if (sprite != null && Uv != Rect.Whole)
            painter.DrawRepeated(sprite, Uv, area, Color.White);
        else if (sprite is { HasBorder: true })
            painter.DrawSliced(sprite, area, Color.White);
        else
            painter.Draw(sprite, area, Color.White);
    }

    private void DrawBar(Painter painter, Rect area)
    {
        var way = Fill == Fill.Horizontal ? Vector2.UnitX : Vector2.UnitY;
        var missing = area.Size * way * (1 - fillAmount);
        var shown = FillReversed ? area with { Min = area.Min + missing } : area with { Max = area.Max - missing };
        if (sprite is { HasBorder: true })
        {
            // A nine-slice gets shorter and keeps its round end.
            DrawAll(painter, shown);
            return;
        }

        painter.Cut(FillReversed ? shown.Min : shown.Max, FillReversed ? way : -way);
        DrawAll(painter, area);
        painter.Uncut();
    }

    private void DrawSector(Painter painter, Rect area)
    {
        float side = FillReversed ? -1 : 1;
        // Two lines hold half a circle at most.
        for (float from = 0; from < fillAmount; from += .5f)
        {
            painter.Cut(area.Center, Onwards(from));
            painter.Cut(area.Center, -Onwards(Math.Min(from + .5f, fillAmount)));
            DrawAll(painter, area);
            painter.Uncut();
            painter.Uncut();
        }

        Vector2 Onwards(float turns) => new(side * float.CosPi(2 * turns), -float.SinPi(2 * turns));
    }
}

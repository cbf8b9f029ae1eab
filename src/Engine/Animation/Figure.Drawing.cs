using System.Numerics;
using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Animation;

/// <summary>The current pose is computed each time the figure is drawn, and is not stored.</summary>
public sealed partial class Figure
{
    /// <summary>Jumps, swings and falls stay within this many body heights.</summary>
    private const float Reach = 2.5f;

    /// <summary>In pixels of the figure's art.</summary>
    private const float OutlineWidth = 7;

    /// <summary>The slot of the shadow on the ground, which has no outline.</summary>
    private const string Shadow = "shadow";

    /// <summary>The animation that is being faded out, and its time when it was replaced.</summary>
    private (Motion Motion, float Time)? fading;

    /// <summary>The colour of a line around the whole figure; null for none.</summary>
    public Color? Outline { get; set; }

    public override Rect? Bounds => Data?.Height * Data?.Size * Reach * PixelSize is { } reach
        ? new Rect(new Vector2(-reach), new Vector2(reach))
        : null;

    internal override IEnumerable<Sprite> UsedSprites => Data?.FindSkin(skinName)?.AllSprites ?? [];

    public override void Draw(Painter painter)
    {
        if (Dress() is not { } worn)
        {
            if (skeleton.Length > 0)
                painter.Draw(Sprites.StandIn, Matrix3x2.CreateScale(PixelSize), Color.White);
            return;
        }

        var slots = Data!.Slots;
        float time = Time;
        Span<Matrix3x2> bones = stackalloc Matrix3x2[Data.Parents.Length];
        Pose(worn, time, bones);
        if (Outline is { } outline)
            DrawOutline(painter, outline, worn, time, bones);
        for (int i = 0; i < slots.Length; i++)
        {
            var color = ColorOf(i, time);
            if (color.A > 0 && worn.Picture(i, motion?.Variant(i, time) ?? "") is { } sprite)
                painter.Draw(sprite, Matrix3x2.CreateTranslation(slots[i].Offset) * bones[slots[i].Bone], color);
        }
    }

    private Color ColorOf(int slot, float time) =>
        (slotColors?[slot] ?? Color.White).Faded(Math.Min(1, motion?.Opacity(slot, time) ?? 1));

    /// <summary>Draws the shapes of all opaque parts, larger by the outline's width on each side.</summary>
    private void DrawOutline(Painter painter, Color color, Skin worn, float time, ReadOnlySpan<Matrix3x2> bones)
    {
        var look = painter.Look;
        painter.Look = Look.Silhouette;
        for (int i = 0; i < Data!.Slots.Length; i++)
        {
            var (name, bone, offset) = Data.Slots[i];
            if (name == Shadow || ColorOf(i, time).A < 1
                || worn.Picture(i, motion?.Variant(i, time) ?? "") is not { } sprite)
                continue;
            var size = sprite.Bounds.Size;
            var growth = Matrix3x2.CreateScale((size + new Vector2(2 * OutlineWidth)) / size, sprite.Bounds.Center);
            painter.Draw(sprite, growth * Matrix3x2.CreateTranslation(offset) * bones[bone], color);
        }

        painter.Look = look;
    }

    private void Pose(Skin worn, float time, Span<Matrix3x2> bones)
    {
        int[] parents = Data!.Parents;
        var ground = Matrix3x2.CreateScale(Scale);
        float arrived = playhead.Age < FadeSeconds ? (float)playhead.Age / FadeSeconds : 1;
        for (int i = 0; i < bones.Length; i++)
        {
            var pose = motion?.Pose(i, worn.Stance[i], time) ?? worn.Stance[i];
            if (arrived < 1 && fading is var (before, left))
                pose = before.Pose(i, worn.Stance[i], left).Towards(pose, arrived);
            bones[i] = pose.Matrix * (parents[i] < 0 ? ground : bones[parents[i]]);
        }
    }
}

using System.Numerics;
using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Animation;

/// <summary>What the figure is and wears: skeleton, skin and the colours of its slots.</summary>
public sealed partial class Figure
{
    [Kept] private string skeleton = "";
    [Kept] private string skinName = "";
    [Kept] private Color[]? slotColors;
    private SkeletonData? data;
    private Skin? skin;
    private bool isDressed;
    private bool wasEverDressed;

    /// <summary>Its name in the content. A new skeleton wears its first skin and plays the same animation.</summary>
    public string Skeleton
    {
        get => skeleton;
        set
        {
            if (skeleton == value)
                return;
            if (data != null)
                skinName = "";
            (skeleton, data, skin, slotColors, fading, isDressed) = (value, null, null, null, null, false);
            Begin(null);
        }
    }

    /// <summary>Empty for the skeleton's first. The animation goes on in the new skin.</summary>
    public string Skin
    {
        get => skinName;
        set => (skinName, isDressed) = (value, isDressed && skinName == value);
    }

    /// <summary>Whether it faces left.</summary>
    public bool Mirrored { get; set; }

    /// <summary>Null if the content has no such skeleton.</summary>
    public SkeletonData? Data => data ??= SkeletonBook.Find(skeleton);

    /// <summary>From the skeleton's lengths to those of the object.</summary>
    private Vector2 Scale => new Vector2(Mirrored ? -1 : 1, 1) * (Data?.Size ?? 1) * PixelSize;

    public bool HasSkin(string name) => Data?.FindSkin(name) != null;

    public bool HasSlot(string name) => Data?.FindSlot(name) >= 0;

    /// <summary>Where a named point of the skeleton, such as "top", lies in the scene; null if it has none.</summary>
    public Vector2? FindPoint(string name) => Data != null && Data.Points.TryGetValue(name, out var point)
        ? Object.ToWorld(point * Scale)
        : null;

    public Color GetSlotColor(string name) =>
        slotColors != null && Data?.FindSlot(name) is >= 0 and int slot ? slotColors[slot] : Color.White;

    /// <summary>Tints one slot, on top of the whole figure's colour. An unknown slot is ignored.</summary>
    public void SetSlotColor(string name, Color color)
    {
        if (Data?.FindSlot(name) is >= 0 and int slot)
            (slotColors ??= [.. Enumerable.Repeat(Color.White, Data.Slots.Length)])[slot] = color;
    }

    public void SetSlotAlpha(string name, float alpha) => SetSlotColor(name, GetSlotColor(name) with { A = alpha });

    /// <summary>Makes all slots white and opaque again.</summary>
    public void ResetSlots() => slotColors.AsSpan().Fill(Color.White);

    /// <summary>Resolves the names of skeleton and skin, once after each change.</summary>
    private Skin? Dress()
    {
        if (isDressed)
            return skin;
        isDressed = true;
        if (Data == null)
        {
            if (skeleton.Length > 0)
                Missing.Report($"There is no figure \"{skeleton}\".");
            return null;
        }

        skin = Data.FindSkin(skinName);
        if (skin == null && skinName.Length > 0)
            Missing.Report($"The figure \"{skeleton}\" has no skin \"{skinName}\".");
        skin ??= Data.Skins[0];
        // An animation that was requested for an earlier skin or skeleton may be missing without an error.
        var next = wasEverDressed || animation.Length == 0 ? FindMotion(animation) : Require(animation);
        wasEverDressed = true;
        // A skin has its own animations; one of the same length continues at the current time.
        if (next?.Length == motion?.Length)
            motion = next;
        else
            Begin(next);
        return skin;
    }
}

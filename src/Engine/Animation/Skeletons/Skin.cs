using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>One skin of a skeleton: its sprites, and the default pose and animations that suit what it holds.</summary>
public sealed class Skin
{
    private readonly Cutout[][] slots;

    internal Skin(string name, BonePose[] stance, Dictionary<string, Motion> motions, Cutout[][] slots) =>
        (Name, Stance, Motions, this.slots) = (name, stance, motions, slots);

    public string Name { get; }

    public IReadOnlyDictionary<string, Motion> Motions { get; }

    internal BonePose[] Stance { get; }

    internal IEnumerable<Sprite> AllSprites => slots.SelectMany(slot => slot).Select(cutout => cutout.Sprite);

    /// <summary>A variant that the skin lacks changes nothing; a slot may have no picture at all.</summary>
    internal Sprite? Picture(int slot, string variant)
    {
        Cutout? usual = null;
        foreach (var cutout in slots[slot])
        {
            if (cutout.Variant == variant)
                return cutout.Sprite;
            if (cutout.Variant.Length == 0)
                usual ??= cutout;
        }

        return usual?.Sprite;
    }

    /// <summary>Its sprite is looked up when it is first drawn: a game without a screen needs none.</summary>
    internal sealed class Cutout(string variant, string picture)
    {
        public string Variant => variant;

        public Sprite Sprite => field ??= Sprites.Get(picture);
    }
}

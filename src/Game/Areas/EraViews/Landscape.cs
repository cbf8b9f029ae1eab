/*
 * Builds the map pieces that belong to no area, all below the parent it is given. The ground is
 * stretched to the layout's size, flat pictures get the floor order, and things and raised things
 * follow.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>All of an era's map that belongs to no area: the ground, bridges, woods, villages and animals.</summary>
internal static class Landscape
{
    public static void Build(MapLayout layout, SceneObject parent)
    {
        var size = EraLayouts.Place(layout.Ground.Size);
        // The picture is placed by its middle, while the layout gives a corner. With a placed size
        // of (40, 20) and the corner at (0, 0), the middle is (20, -10).
        var middle = EraLayouts.Place(layout.Ground.At) + new Vector2(size.X, -size.Y) / 2;
        var ground = parent.Picture(layout.Ground.Picture, middle, MapOrder.Ground);
        // Dividing by the sprite's own size makes the ground cover the layout's size whatever the
        // picture's resolution.
        ground.Object.LocalScale = size * Camera.UnitsPerMapUnit / ground.Sprite!.Size;

        foreach (var (name, places) in layout.Flats)
        {
            foreach (var place in EraLayouts.Places(places))
                parent.Picture(name, place, MapOrder.Floors);
        }

        parent.Things(layout.Things);
        foreach (var (name, places) in layout.Raised)
        {
            foreach (var (foot, height) in Spot.ParseRaised(places))
                parent.Thing(name, foot.ToVector(), (float)height);
        }
    }
}

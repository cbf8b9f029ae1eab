using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>
/// Creates things on the map, each on a new child of the given object, at a local position in map units.
/// </summary>
public static class Stagehand
{
    private const string Gear = "gear_";
    private const int EraOfRifles = 4;

    public static SceneObject Mark(this SceneObject parent, string name, Vector2 at = default) =>
        new(name, parent) { LocalPosition = at };

    /// <summary>Creates anything that a layout names: a figure for gear, an animated sprite, or a still one.</summary>
    public static Drawable Thing(this SceneObject parent, string name, Vector2 at = default, float height = 0)
    {
        if (name.StartsWith(Gear, StringComparison.Ordinal))
            return parent.Figure(name, at);
        var habit = Habits.Of(name);
        if (habit == null && height == 0)
            return parent.Picture(name, at);
        // The wind crosses the map from the left; the rest of the offset only adds variety.
        float lead = 100 - at.X * .25f + Math.Abs(at.X * 137 + at.Y * 91) % (habit?.Scatter ?? 1);
        return parent.Mark(name, at).With(new Ornament
        {
            Sprite = Sprites.Get(name),
            Habit = habit,
            Height = height,
            Lead = lead,
            Order = habit?.Order ?? 0,
        });
    }

    /// <summary>Creates things by name, at the positions that the layout lists for each.</summary>
    public static void Things(this SceneObject parent, IEnumerable<KeyValuePair<string, string>> things)
    {
        foreach (var (name, places) in things)
        {
            foreach (var place in EraLayouts.Places(places))
                parent.Thing(name, place);
        }
    }

    public static Picture Picture(this SceneObject parent, string name, Vector2 at = default, int order = 0) =>
        parent.Mark(name, at).With(new Picture { Sprite = Sprites.Get(name), Order = order });

    /// <summary>A figure in the skin of an era, if it has such skins.</summary>
    public static Figure Figure(this SceneObject parent, string name, Vector2 at, int era = 0, string plays = "Idle")
    {
        var figure = parent.Mark(name, at).With(new Figure { Skeleton = name, Animation = plays });
        figure.WearEra(era);
        return figure;
    }

    /// <summary>Creates the hidden projectile of an era's shooters.</summary>
    public static BulletMoveEffect Bullet(this SceneObject parent, int era, float seconds)
    {
        var flight = parent.Mark("Bullet");
        flight.Active = false;
        var bullet = flight.Mark("_bullet");
        var picture = bullet.Picture(era < EraOfRifles ? "bullet_1" : "bullet_10", order: MapOrder.Air).Object;
        // Drawn for battles, and pointing up.
        (picture.LocalRotation, picture.LocalScale) = (-90, new Vector2(.7f));
        return flight.With(new BulletMoveEffect { _bullet = bullet, _duration = seconds });
    }

    /// <summary>Adds a component and returns it with its own type.</summary>
    public static T With<T>(this SceneObject one, T component)
        where T : Component => (T)one.Add(component);
}

using Kelvory.Art.Characters;
using Kelvory.Art.Costumes;
using Kelvory.Art.Motions;
using Kelvory.Art.Rigging;

namespace Kelvory.Art.HomeMaps;

/// <summary>People for the maps and scenes, taken from the cast.</summary>
public static class MapPeople
{
    /// <summary>Motions that need free hands.</summary>
    private static readonly string[] unarmed = ["drink", "read", "sit", "treadmill", "push", "run", "lift"];

    /// <summary>A figure of 200 units, at rest or at a moment of a motion.</summary>
    /// <param name="motion">A motion of the figures, "attack" for that of its weapon, nothing for rest.</param>
    /// <param name="time">Seconds since the motion began.</param>
    public static string Draw(string who, string motion = "", double time = 0)
    {
        var actor = Cast.Find(who);
        if (motion == "")
            return actor.Picture();

        var act = motion == "attack" ? Poses.Attack(actor.Hold) : Poses.Bind(motion, actor);
        var looks = act.Tracks.Where(t => t.Kind == "look")
            .ToDictionary(t => t.Target, t => t.Keys.Last(k => k.Time <= time).Look);
        var parts = actor.Parts.Where(p =>
            !unarmed.Contains(motion) || p.Slot is not ("weapon" or "weapon2" or "shield"))
            .Append(Wardrobe.Props()).Append(Wardrobe.Barbell())
            .Select(p => new Part(p.Slot, p.Looks.GetValueOrDefault(looks.GetValueOrDefault(p.Slot, ""), p.Draw)));
        return Rig.Compose(parts, act.At(time, actor.Stance));
    }

    /// <summary>Seen from behind; whoever draws it mirrors it, as the game does with people who walk up.</summary>
    public static string Behind(string who) => Cast.Behind(Cast.Find(who)).Picture();
}

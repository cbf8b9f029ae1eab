using Kelvory.Art.Characters;
using Kelvory.Art.Rigging;

namespace Kelvory.Art.Motions;

/// <summary>Maps the game's animation names to motions, for every kind of figure.</summary>
public static partial class Poses
{
    private static readonly Dictionary<string, Motion> library =
        new[] { Everyday, Town, Attacks, Skills, Beasts, Machines }.SelectMany(Motion.Read).ToDictionary(m => m.Name);

    private static readonly Dictionary<string, string> attacks = new()
    {
        ["warrior"] = "swing",
        ["guard"] = "swing",
        ["pike"] = "thrust",
        ["spear"] = "thrust",
        ["fists"] = "punch",
        ["twin"] = "slash2",
        ["bow"] = "shoot_bow",
        ["gun"] = "shoot_gun",
        ["crossbow"] = "shoot_gun",
        ["pistols"] = "shoot_pistols",
        ["staff"] = "cast",
        ["javelin"] = "throw",
        ["throw"] = "throw",
        ["brute"] = "smash",
        ["brute_armed"] = "smash",
    };

    private static readonly (string Game, string Motion)[] basics =
        [("Idle", "idle"), ("Walk", "walk"), ("Run", "run"), ("Hited", "hurt"), ("Dead", "dead"), ("Cheer", "cheer")];

    private static readonly (string Game, string Motion)[] leisure =
    [
        ("Jump", "jump"), ("Jump_SingleLeg", "hop"), ("Drink", "drink"), ("ReadBook", "read"), ("JuZhong", "lift"),
        ("Rest", "rest"), ("PaoBu", "treadmill"), ("Idle_noAemed", "idle"), ("Sit", "sit"),
    ];

    private static readonly (string Game, string Motion)[] camp =
    [
        ("Idle_noArmed", "idle"), ("Push", "push"), ("Walk_Back", "walk_back"),
        ("Jump_Base", "climb_down"), ("Jump_Base_1", "climb_up"),
    ];

    private static readonly Dictionary<string, (string Game, string Motion)[]> bodies = new()
    {
        ["beast"] = [("Idle", "beast_idle"), ("Walk", "beast_walk"), ("Run", "beast_run"), ("Attack", "bite"),
            ("Attack_Skill", "stomp"), ("Hited", "beast_hurt"), ("Dead", "beast_dead")],
        ["flyer"] = [("Idle", "fly_idle"), ("Walk", "fly_walk"), ("Attack", "breathe_fire"),
            ("Attack_Skill", "breathe_fire"), ("Hited", "fly_hurt"), ("Dead", "fly_dead")],
        ["blob"] = [("Idle", "jelly_idle"), ("Walk", "jelly_walk"), ("Attack", "jelly_bump"),
            ("Hited", "jelly_hurt"), ("Dead", "jelly_dead")],
    };

    /// <summary>Machines differ by what they are for, not by their bodies.</summary>
    private static readonly Dictionary<string, (string Game, string Motion)[]> gear = new()
    {
        ["block"] = [("Idle", "still"), ("Working_B", "block_up"), ("Working_F", "block_down")],
        ["treadmill"] = [("Idle", "still"), ("Working", "belt")],
        ["target"] = [("Idle", "still"), ("Hited", "target_hit")],
        ["post"] = [("Idle", "still"), ("Working", "post_hit")],
        ["cart"] = [("Idle", "still"), ("Walk", "cart_roll"), ("Attack", "cart_shoot")],
        ["catapult"] = [("Idle", "catapult_idle"), ("Walk", "catapult_walk"), ("Attack", "catapult_throw"),
            ("Attack_Skill", "catapult_throw"), ("Hited", "machine_hurt"), ("Dead", "machine_dead")],
    };

    /// <summary>Idle motions for the figures that have their own.</summary>
    private static readonly Dictionary<string, string> idles = new()
    {
        ["fists"] = "bounce",
        ["staff"] = "hover",
        ["throw"] = "hover",
        ["pistols"] = "spin_guns",
    };

    /// <summary>What a figure of this role can do, by the names that the game asks for.</summary>
    public static IEnumerable<(string Game, Motion Motion)> For(Actor actor, string role)
    {
        if (!bodies.TryGetValue(actor.Skeleton.Name, out var names) && !gear.TryGetValue(actor.Hold, out names))
            names = OfRole(actor, role);
        return names.Select(n => (n.Game, Bind(n.Motion, actor)));
    }

    private static (string Game, string Motion)[] OfRole(Actor actor, string role) => role switch
    {
        "fighter" => [.. basics, ("Attack", attacks[actor.Hold])],
        "hero" => [.. Own(actor), ("Attack", attacks[actor.Hold]), ("Attack_Skill", SkillOf(actor))],
        "camp" => [.. basics, .. leisure, .. camp, ("Attack", attacks[actor.Hold])],
        "walker" => [.. basics, .. leisure],
        "rider" => [("Idle", "idle"), ("Sit", "sit")],
        "officer" => [("Idle", "idle"), ("Working", "stamp")],
        "gear" => [.. basics, ("Attack", "punch"), ("Charge", "run")],
        _ => throw new ArgumentException($"no role {role}"),
    };

    /// <summary>The basic motions, adapted to the actor.</summary>
    private static IEnumerable<(string Game, string Motion)> Own(Actor actor) => basics.Select(b => b.Game switch
    {
        "Idle" => (b.Game, idles.GetValueOrDefault(actor.Hold, b.Motion)),
        "Walk" when actor.Skeleton == Skeleton.Giant => (b.Game, "trudge"),
        _ => b,
    });

    public static Motion Find(string name) => library[name];

    /// <summary>The normal attack of a hold; a hold without one punches.</summary>
    public static Motion Attack(string hold) =>
        library[attacks.GetValueOrDefault(hold, "swing")].On("attack", Holds.Stance(hold));

    /// <summary>The motion as this actor does it.</summary>
    public static Motion Bind(string name, Actor actor) =>
        library[name].NeedsStance ? library[name].On($"{name}@{actor.Hold}", actor.Stance) : library[name];

    private static string SkillOf(Actor actor) =>
        library.ContainsKey("skill_" + actor.Name) ? "skill_" + actor.Name : "slam";
}

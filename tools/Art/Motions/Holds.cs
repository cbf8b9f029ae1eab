using Kelvory.Art.Rigging;

namespace Kelvory.Art.Motions;

/// <summary>How figures carry their weapons: the stance on which every animation builds.</summary>
public static class Holds
{
    private static readonly Dictionary<string, Dictionary<string, Turn>> stances = new()
    {
        [""] = new() { ["arm_near"] = new(10), ["arm_far"] = new(-10) },
        ["warrior"] = new() { ["arm_near"] = new(24), ["hand_near"] = new(-52), ["arm_far"] = new(-20) },
        ["bow"] = new() { ["arm_far"] = new(-62), ["hand_far"] = new(62), ["arm_near"] = new(10) },
        ["gun"] = new() { ["arm_near"] = new(-18), ["hand_near"] = new(4), ["arm_far"] = new(30) },
        ["guard"] = new()
        {
            ["arm_near"] = new(26),
            ["hand_near"] = new(-38),
            ["arm_far"] = new(-34),
            ["hand_far"] = new(34, 4, 18, .86, .86),
        },
        ["fists"] = new() { ["arm_near"] = new(-48), ["arm_far"] = new(-72) },
        ["pistols"] = new()
        {
            ["arm_near"] = new(50),
            ["hand_near"] = new(-138),
            ["arm_far"] = new(-70),
            ["hand_far"] = new(62),
        },
        ["crossbow"] = new() { ["arm_near"] = new(-16), ["hand_near"] = new(8, 0, 3), ["arm_far"] = new(-10) },
        ["spear"] = new() { ["arm_near"] = new(34), ["hand_near"] = new(-48), ["arm_far"] = new(-16) },
        ["staff"] = new() { ["arm_near"] = new(18), ["hand_near"] = new(-24), ["arm_far"] = new(-20) },
        ["twin"] = new()
        {
            ["arm_near"] = new(24),
            ["hand_near"] = new(-56),
            ["arm_far"] = new(-40),
            ["hand_far"] = new(72),
        },
        ["brute"] = new() { ["arm_near"] = new(16), ["arm_far"] = new(-18) },
        ["brute_armed"] = new() { ["arm_near"] = new(30), ["hand_near"] = new(-56), ["arm_far"] = new(-22) },
        ["beast"] = [],
        ["cane"] = new() { ["arm_near"] = new(20), ["hand_near"] = new(-20), ["arm_far"] = new(-10) },
        ["lute"] = new() { ["arm_near"] = new(-28), ["hand_near"] = new(28), ["arm_far"] = new(-30) },
        ["carry_warrior"] = new() { ["arm_near"] = new(12), ["hand_near"] = new(-44), ["arm_far"] = new(-10) },
        ["carry_bow"] = new() { ["arm_near"] = new(10), ["arm_far"] = new(-14), ["hand_far"] = new(10) },
        ["carry_gun"] = new() { ["arm_near"] = new(8), ["hand_near"] = new(-84), ["arm_far"] = new(-10) },
        ["carry_guard"] = new()
        {
            ["arm_near"] = new(14),
            ["hand_near"] = new(-22),
            ["arm_far"] = new(-16),
            ["hand_far"] = new(16, 6, 8, .86, .86),
        },
        ["throw"] = new() { ["arm_near"] = new(30), ["hand_near"] = new(-40), ["arm_far"] = new(-20) },
    };

    // Holds that stand alike but strike in another way.
    private static readonly Dictionary<string,
        string> alike = new() { ["pike"] = "guard", ["javelin"] = "spear", ["carry_pike"] = "carry_guard" };

    private static readonly Dictionary<string, (double X, double Y)> muzzles = new()
    {
        ["bow"] = (62, -74),
        ["gun"] = (84, -66),
        ["crossbow"] = (62, -60),
        ["pistols"] = (84, -78),
        ["staff"] = (58, -84),
        ["javelin"] = (48, -96),
        ["throw"] = (48, -96),
        ["flyer"] = (96, -118),
        ["catapult"] = (44, -116),
        ["cart"] = (72, -52),
    };

    public static Dictionary<string, Turn> Stance(string hold) =>
        new(stances.GetValueOrDefault(alike.GetValueOrDefault(hold, hold), stances[""]));

    /// <summary>Where a shot leaves the figure, if it shoots at all.</summary>
    public static (double X, double Y)? Muzzle(string hold) =>
        muzzles.TryGetValue(hold, out var place) ? place : null;

    public static Dictionary<string, Turn> Merge(
        IReadOnlyDictionary<string, Turn> stance, IReadOnlyDictionary<string, Turn> more)
    {
        var sum = new Dictionary<string, Turn>(stance);
        foreach (var (bone, turn) in more)
            sum[bone] = sum.GetValueOrDefault(bone, Turn.None).Plus(turn);
        return sum;
    }

    /// <summary>Nine moments for pictures that show people without playing them.</summary>
    public static (string name, Dictionary<string, Turn> pose)[] Stills(string hold)
    {
        var stance = Stance(hold);
        var attack = Poses.Attack(hold);
        double blow = attack.Events[0].Time;
        Dictionary<string, Turn> At(string motion, double time) => Poses.Find(motion).On(motion, stance)
            .At(time, stance);
        return
        [
            ("Idle 0", stance), ("Idle 1", At("idle", 1)),
            ("Walk 0", At("walk", 0)), ("Walk 1", At("walk", .14)), ("Walk 2", At("walk", .28)),
            ("Attack 0", attack.At(blow * .6, stance)), ("Attack 1", attack.At(blow, stance)),
            ("Hited", At("hurt", .1)), ("Dead", At("dead", 1)),
        ];
    }
}

namespace Kelvory.Art.Rigging;

/// <summary>Bones, and slots from back to front. Every figure looks right.</summary>
public record Skeleton(string Name, Skeleton.Joint[] Bones, Skeleton.Slot[] Slots, double ShadowWidth)
{
    /// <summary>Soldiers, townspeople, heroes and whatever else walks on two legs.</summary>
    public static readonly Skeleton Man = new("man",
    [
        new("ground", null, 0, 0), new("shadow", "ground", 0, 0), new("root", "ground", 0, 0),
        new("hip", "root", 0, -36),
        new("leg_far", "hip", 13, 0), new("leg_near", "hip", -11, 2),
        new("body", "hip", 0, 2), new("back", "body", 0, -38),
        new("head", "body", 3, -42), new("hair", "head", 0, -40),
        new("arm_far", "body", 22, -36), new("hand_far", "arm_far", 3, 21),
        new("arm_near", "body", -23, -35), new("hand_near", "arm_near", -3, 21), new("tool", "hand_near", 0, 0),
    ],
    [
        new("shadow", "shadow"), new("bag", "back", 0, 38), new("back", "back", 0, 38),
        new("hair_back", "hair", 0, 40),
        new("arm_far", "arm_far"), new("leg_far", "leg_far"), new("leg_near", "leg_near"), new("body", "body"),
        new("strap", "body"), new("weapon2", "hand_far"), new("hand_far", "hand_far"), new("back_top", "back", 0, 38),
        new("head", "head"), new("face", "head"), new("hat", "head"), new("shield", "hand_far"),
        new("weapon", "tool"), new("arm_near", "arm_near"), new("hand_near", "hand_near"),
        new("prop", "hand_near"), new("swoosh", "body"),
    ], 46);

    /// <summary>The same bones with long arms and wide shoulders, so that the same animations fit.</summary>
    public static readonly Skeleton Giant = Man with
    {
        Name = "giant",
        ShadowWidth = 74,
        Bones =
        [
            new("ground", null, 0, 0), new("shadow", "ground", 0, 0), new("root", "ground", 0, 0),
            new("hip", "root", 0, -38),
            new("leg_far", "hip", 22, 0), new("leg_near", "hip", -20, 2),
            new("body", "hip", 0, 2), new("back", "body", 0, -60),
            new("head", "body", 10, -74), new("hair", "head", 0, -30),
            new("arm_far", "body", 46, -64), new("hand_far", "arm_far", 8, 44),
            new("arm_near", "body", -48, -60), new("hand_near", "arm_near", -8, 46), new("tool", "hand_near", 0, 0),
        ],
        // The slot's name tells a giant's cut-outs from a man's.
        Slots = [.. Man.Slots.Select(s => s.Name == "body" ? s with { Name = "trunk" } : s)],
    };

    /// <summary>Beasts on four legs.</summary>
    public static readonly Skeleton Beast = new("beast",
    [
        new("ground", null, 0, 0), new("shadow", "ground", 0, 0), new("root", "ground", 0, 0),
        new("body", "root", 0, -58),
        new("head", "body", 40, -8), new("jaw", "head", 22, 18), new("tail", "body", -50, -12),
        new("leg_1", "body", 22, 18), new("leg_2", "body", -34, 18),
        new("leg_3", "body", 40, 15), new("leg_4", "body", -14, 15),
    ],
    [
        new("shadow", "shadow"), new("tail", "tail"), new("leg_3", "leg_3"), new("leg_4", "leg_4"),
        new("leg_1", "leg_1"), new("leg_2", "leg_2"), new("body", "body"), new("jaw", "jaw"),
        new("head", "head"), new("face", "head"), new("hat", "head"), new("swoosh", "head"),
    ], 72);

    /// <summary>Flying beasts: the root hovers, the shadow stays on the ground.</summary>
    public static readonly Skeleton Flyer = new("flyer",
    [
        new("ground", null, 0, 0), new("shadow", "ground", 0, 0), new("root", "ground", 0, -86),
        new("body", "root", 0, 0),
        new("wing_far", "body", 8, -22), new("wing_near", "body", -12, -20), new("tail", "body", -34, 14),
        new("neck", "body", 26, -18), new("head", "neck", 16, -30), new("jaw", "head", 12, 6),
        new("leg_1", "body", 12, 26), new("leg_2", "body", -10, 28),
    ],
    [
        new("shadow", "shadow"), new("wing_far", "wing_far"), new("tail", "tail"), new("leg_1", "leg_1"),
        new("leg_2", "leg_2"), new("body", "body"), new("neck", "neck"), new("jaw", "jaw"), new("head", "head"),
        new("face", "head"), new("wing_near", "wing_near"), new("swoosh", "head"),
    ], 50);

    /// <summary>Soft things that hop and squash.</summary>
    public static readonly Skeleton Blob = new("blob",
    [
        new("ground", null, 0, 0), new("shadow", "ground", 0, 0), new("root", "ground", 0, 0),
        new("jelly", "root", 0, 0),
        new("head", "jelly", 0, -40),
    ],
    [
        new("shadow", "shadow"), new("jelly", "jelly"), new("core", "head"), new("face", "head"), new("hat", "head"),
        new("swoosh", "head"),
    ], 54);

    /// <summary>Machines of the camps and the battlefield: a frame, a part that moves on it, wheels, a crew.</summary>
    public static readonly Skeleton Machine = new("machine",
    [
        new("ground", null, 0, 0), new("shadow", "ground", 0, 0), new("root", "ground", 0, 0),
        new("frame", "root", 0, 0),
        new("mover", "frame", 0, -40), new("load", "mover", 0, 0), new("crew", "frame", 0, 0),
        new("wheel_1", "root", 34, -16), new("wheel_2", "root", -34, -16),
    ],
    [
        new("shadow", "shadow"), new("crew_behind", "crew"), new("mover_behind", "mover"), new("frame", "frame"),
        new("load", "load"), new("mover", "mover"), new("wheel_1", "wheel_1"), new("wheel_2", "wheel_2"),
        new("frame_front", "frame"), new("swoosh", "frame"),
    ], 64);

    /// <summary>
    /// The trainee on the shield bearers' swing. Between two people the game makes him invisible, slot by slot, and
    /// these are the names that it knows.
    /// </summary>
    public static readonly Dictionary<string, string> RiderSlots = new()
    {
        ["hair_back"] = "头饰",
        ["arm_far"] = "左臂",
        ["leg_far"] = "上半身",
        ["leg_near"] = "上手臂",
        ["body"] = "身体",
        ["hand_far"] = "下手臂",
        ["head"] = "头",
        ["face"] = "面罩",
        ["hat"] = "头盔",
        ["arm_near"] = "右臂",
        ["hand_near"] = "右上臂",
    };

    public static readonly Skeleton Rider = Man with
    {
        Name = "rider",
        ShadowWidth = 0,
        Slots = [.. Man.Slots.Where(s => RiderSlots.ContainsKey(s.Name))
            .Select(s => s with { Name = RiderSlots[s.Name] })],
    };

    public static readonly Skeleton[] All = [Man, Giant, Beast, Flyer, Blob, Machine, Rider];

    /// <summary>The flat shadow under the figure.</summary>
    public string Shadow => $"<ellipse cx='2' cy='0' rx='{ShadowWidth}' ry='13' fill='#2a1a3a' opacity='.28'/>";

    /// <summary>The skeleton that has all these slots.</summary>
    public static Skeleton Of(IEnumerable<string> slots)
    {
        var wanted = slots.ToList();
        return All.First(s => wanted.TrueForAll(w => s.Slots.Any(slot => slot.Name == w)));
    }

    /// <summary>Where every bone stands in a pose.</summary>
    public Dictionary<string, Affine> Place(IReadOnlyDictionary<string, Turn> pose)
    {
        var places = new Dictionary<string, Affine>();
        foreach (var bone in Bones)
        {
            var own = Affine.From(bone, pose.GetValueOrDefault(bone.Name, Turn.None));
            places[bone.Name] = bone.Parent == null ? own : own.On(places[bone.Parent]);
        }

        return places;
    }

    /// <summary>A bone's joint on its parent. The ground between the feet is 0,0; y goes down.</summary>
    public record Joint(string Name, string? Parent, double X, double Y);

    /// <summary>A place for one cut-out; X and Y move the drawing away from the bone's joint.</summary>
    public record Slot(string Name, string Bone, double X = 0, double Y = 0);
}

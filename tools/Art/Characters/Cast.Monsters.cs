using Kelvory.Art.Rigging;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Everybody the player fights.</summary>
public static partial class Cast
{
    private const string Goblin = "#8fcf4f", Orc = "#7fa8a0", Rag = "#6a5a8a", Hide = "#b5703f", Rock = "#a9a4ba",
        Moss = "#6fb552";

    public static readonly Actor[] Monsters =
    [
        Beast("wolf", Wolf()), Beast("leopard", Leopard()), Beast("boar", Boar()), Beast("mammoth", Mammoth()),
        Beast("slime", Slime("#6fd08a")), Beast("wyvern", Wyvern("#e0604e", "#ffb25a")) with { Hold = "flyer" },

        Dress("goblin", "warrior", Goblin, Headless(Goblin, Goblin, "#8a6a4a", Leather),
            FurBody(Hide, Leather), GoblinHead(Goblin), GoblinFace(), Club()) with { Build = Hunched },
        Dress("goblin_archer", "bow", "#7a4a6a", Headless(Goblin, Goblin, "#8a6a4a", Leather),
            Tunic("#8a5a7a", Leather), GoblinHead(Goblin), GoblinFace(), FeatherBand("#7a4a6a", Hide, Red),
            Bow("#7a5a48"))
            with { Build = Hunched },
        Dress("goblin_spearman", "spear", Goblin, Headless(Goblin, Goblin, "#8a6a4a", Leather),
            FurBody("#8a7a9a", Leather), GoblinHead(Goblin), GoblinFace(), IronCap("#c9a066"), Spear(Bone))
            with { Build = Hunched },

        Dress("skeleton", "guard", Iron, Headless(Bone, Bone, Bone, Iron),
            Tunic(Rag, Leather), SkullHead(), SkullLights("#ff5a3c"), KettleHat(Iron), Heater(Rag, Bone),
            Sword(Iron, "#9a7a5a")),
        Dress("skeleton_archer", "bow", Rag, Headless(Bone, Bone, Bone, Leather),
            Tunic("#4f7a6a", Leather), SkullHead(), SkullLights("#7df36a"), Hood("#4f7a6a"), Bow("#8a7a9a"),
            Quiver(Leather)),
        Dress("dark_mage", "staff", "#5a3f7a", Base("#6a5a8a", "#5a3f7a", "#4a3560", Dark, "#b04ad0"),
            Tunic("#5a3f7a", "#b04ad0"), ShadowFace("#2c2040", "#ff6ad8"), WizardHat("#5a3f7a", "#b04ad0"),
            Staff("#ff6ad8")),

        Dress("orc", "warrior", Orc, Headless(Orc, Orc, "#6a5060", Leather, Leather),
            FurBody("#a0524a", Leather), OrcHead(Orc), OrcFace(), OrcHair("#3f3040"), Axe("weapon")),
        Dress("orc_spearman", "pike", Orc, Headless(Orc, Orc, "#6a5060", Leather, Leather),
            FurBody("#8a7a5a", Leather), OrcHead(Orc), OrcFace(), IronCap(Iron), HideShield(), Spear(Iron)),
        Dress("orc_archer", "bow", Orc, Headless(Orc, Orc, "#6a5060", Leather, Leather),
            FurBody("#b98a4a", Leather), OrcHead(Orc), OrcFace(), OrcHair(Red), Bow("#5a3f48"), Quiver(Hide)),

        Dress("trooper_warrior", "warrior", "#3d3a56", Base(Skin, "#4f4a72", "#3d3a56", Dark, null, Dark),
            Vest("#4f4a72", "#2f2c48"), GasMask("#5a5680"), Combat("#4f4a72", Dark, visor: false, goggles: false),
            Baton()),
        Dress("trooper_shooter", "gun", "#3d3a56", Base(Skin, "#6a5f5a", "#4f4844", Dark, null, Dark),
            Vest("#6a5f5a", "#403a38"), GasMask("#7a7068"), Combat("#6a5f5a", Dark), Rifle()),
        Dress("trooper_guard", "guard", "#3d3a56", Base(Skin, "#5a4a6a", "#463a56", Dark, null, Dark),
            Vest("#5a4a6a", "#382e48"), GasMask("#6a5a80"), Combat("#5a4a6a", Dark, visor: false, goggles: false),
            Riot(), Baton()),

        Giant("stone_giant", "brute", RockLimbs(Rock), RockChest(Rock, Moss, "#8ff0ff"), RockHead(Rock, Moss),
            RockFace("#ffe98a")),
        Giant("lava_giant", "brute", RockLimbs("#6a4f60"), LavaChest("#6a4f60", "#ff7a2e"),
            LavaHead("#6a4f60", "#ff7a2e"), LavaFace("#ff7a2e")),
        Giant("goblin_king", "brute_armed", GiantBase(Goblin, Goblin, "#8a5a7a", Leather),
            GiantChest("#a8dc62", "#8a3a5a", Gold), Smaller(GoblinHead(Goblin), .86), Smaller(GoblinFace(), .86),
            Smaller(DarkCrown(Red), .8), Cape("#8a3a5a"), GreatClub()),
        Giant("orc_warlord", "brute_armed", GiantBase(Orc, Orc, "#5a4450", Leather),
            GiantChest("#8ab8ae", Leather), Shoulder(far: true, Iron), Shoulder(far: false, Iron),
            Smaller(OrcHead(Orc), .9), Smaller(OrcFace(), .9), Smaller(OrcHair("#c8402a"), .9), GreatAxe()),
        Giant("skeleton_king", "brute_armed", GiantBase(Bone, Bone, "#5a4a7a", Iron),
            GiantChest("#7a68a0", Leather), Shoulder(far: true, Iron), Shoulder(far: false, Iron), Cape("#5a3f7a"),
            Smaller(SkullHead(), .92), Smaller(SkullLights("#b04aff"), .92), Smaller(DarkCrown("#b04aff"), .92),
            GreatAxe()),
    ];

    /// <summary>Goblins never stand up straight.</summary>
    private static Dictionary<string, Turn> Hunched => new()
    {
        ["hip"] = new(0, 0, 6),
        ["leg_near"] = new(0, 0, 0, 1, .84),
        ["leg_far"] = new(0, 0, 0, 1, .84),
        ["body"] = new(8, 0, 0, 1, .94),
        ["head"] = new(-8, 2, 4),
    };

    private static Actor Beast(string name, Part[] parts) => new(name, "beast", parts);

    private static Actor Giant(string name, string hold, IEnumerable<Part> body, params Part[] more) =>
        new(name, hold, [.. body, .. more]);

    private static IEnumerable<Part> Headless(
        string skin, string sleeve, string trouser, string shoe, string? cuff = null) =>
        Base(skin, sleeve, trouser, shoe, cuff).Where(p => p.Slot != "head");
}

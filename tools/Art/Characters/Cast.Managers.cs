using Kelvory.Art.Rigging;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>The eighteen heroes, in the order of their numbers. Each has one thing that nobody else has.</summary>
public static partial class Cast
{
    private const string Pale = "#f4f1ff", Night = "#4a4478", Storm = "#5a6fb0", Brass = "#e8b04a",
        Bronze = "#c98a4a";

    public static readonly Actor[] Heroes =
    [
        Dress("Caspery", "warrior", "#ffb23e", Base(Skin, White, "#5a6fb0", Leather, Gold),
            [Tunic("#e8503c", Leather, White), .. Scarf("#3f8ff5"), Face("happy", "#c87a2a"), HairSpiky("#ffb23e"),
                Rapier()]),
        Dress("Noctarn", "bow", Night, Base("#6a5a8a", Night, "#3d3860", Dark, null, Dark),
            Cape("#3d3860"), Tunic(Night, Dark), Mantle("#5a5296", "#ffe27a"),
            ShadowFace("#2c2748", "#ffe27a"), Hood("#5a5296"), Bow("#8a7ad0"), Quiver(Dark)),
        Dress("拳王", "fists", "#3f3040", [.. Bare(Tan, Tan, Red, White), Glove(far: true, Red), Glove(far: false, Red)],
            ChampionBelt(Tan, Red), Face("fierce", "#3f3040"), Plaster(), HeadGuard(Red, "#3f3040")),
        Dress("西部牛仔", "pistols", "#7a4630", Base(Skin, "#e8dcc0", "#5a78b0", Leather, null, null),
            SheriffVest("#e8dcc0", "#8a5a3c", Red), Face("calm", "#7a4630"), Stubble(),
            CowboyHat("#a8683f", "#6b3b2a", "#7a4630"), Pistol("weapon"), Pistol("weapon2")),
        Dress("Velquist", "warrior", "#4a3040", Base(Skin, "#b0344a", "#4b4560", Dark, White, White),
            HairLong("#4a3040"), Cape("#8a2a40"), Tunic("#c8405a", Dark), LaceCollar(),
            Face("calm", "#4a3040"), CurledMoustache("#4a3040"), PlumedHat("#c8405a", White, "#4a3040"),
            Rapier(Steel)),
        Dress("Tolvane", "pike", Iron, Base(Skin, "#7f8fc0", Iron, Leather, null, Leather),
            Tabard("#5a7ac0", White), Face("calm", "#d8d4e0"), BushyBrows("#d8d4e0"), WalrusMoustache("#d8d4e0"),
            OldHelm("#a7a2b8"), TowerShield("#4f7fd0"), Spear(Iron)),
        Dress("Dunsley", "crossbow", "#a8603a", Base(Skin, "#8a6a44", "#6a5a48", Leather, null, Leather),
            Cape("#3f7a4a"), Tunic("#6f9a4a", Leather, "#c9a066"), Face("calm", "#a8603a", lashes: false, "#c07040"),
            RangerHat("#4f9a4a", Red, "#a8603a"), Crossbow()),
        Dress("矮人", "guard", "#e2702a", Base(Skin, "#8a5a44", "#6a5060", Leather, Gold),
            Tunic("#a05c44", Leather), Face("fierce", "#c8581a"), BraidedBeard("#f0803a"),
            DwarfHelm("#9aa4c4"), SmithShield(), SmithHammer()) with { Build = Short },
        Dress("女武神", "spear", "#ffd65c", Base(Skin, Gold, White, Gold, null, White),
            HairLong("#ffd65c"), FeatherCape(White), Plate("#e6ecfa", Gold), Face("fierce", "#b07a2a", lashes: true),
            WingHelm("#e6ecfa", "#ffd65c"), GoldSpear()),
        Dress("Oskarel", "guard", Steel, Base(Skin, Steel, "#5a78c0", Steel, null, Steel),
            Cape("#3a66c8"), Tabard("#3f7fe0", Gold), Face("calm", "#8a5a2a"),
            RoyalHelm(Steel, "#3f7fe0"), LionShield("#3f7fe0"), Sword()),
        Dress("Orlunde", "staff", Pale, Base(Skin, Purple, "#6a4a9a", Leather, Gold),
            Tunic("#8a56d0", Gold), Face("calm", "#d8d4e6"), LongBeard(Pale), WizardHat("#8a56d0", Gold),
            ClockStaff()),
        Dress("机器人", "guard", Brass, Base(Iron, Iron, Iron, Bronze).Where(p => p.Slot != "head"),
            WindUpKey(Red), Barrel(Brass, "#7df3ff"), TinHead(Brass), ScreenFace("#7df3ff"),
            GearShield(Brass, "#7df3ff"), Wrench()),
        Dress("狂战士", "twin", "#9a6340", Base(Skin, Skin, "#7a5a48", Leather, Leather),
            Cape("#8a5a3c"), FurBody("#b5703f", Leather), Face("shout", "#b8402a", lashes: false, "#d0502a"),
            WarPaint("#3f8ff5"),
            BearHood("#9a6340"), Axe("weapon"), Axe("weapon2")),
        Dress("雷神", "warrior", "#fff0c0", Base(Skin, Storm, "#4a4f80", Dark, Gold, Dark),
            HairLong("#ffe9a0"), Cape("#d8403c"), Plate(Storm, Gold),
            Face("fierce", "#c89a3a", lashes: false, "#ffe9a0"),
            StormCrown("#ffe9a0"), StormHammer()),
        Dress("亚马逊", "javelin", "#3a2a3a", Base(Brown, Brown, "#4f9a4a", Leather, Gold),
            HairLong("#3a2a3a"), JavelinQuiver(Leather), LeafDress("#4fae55"), Face("calm", "#3a2a3a", lashes: true),
            WarPaint("#ffe066"), FeatherCrown("#3a2a3a"), Javelin()),
        Dress("宙斯", "throw", White, Base(Tan, Tan, White, Gold, Gold),
            Toga(Tan, White), Face("fierce", "#d0ccdc"), LongBeard(Pale), Laurel(Pale), Bolt()),
        Dress("忍者", "twin", "#57508a", Base(Skin, "#4a4470", "#4a4470", Dark, Red),
            [Tunic("#57508a", Red), .. Scarf(Red), Face("fierce"), NinjaMask("#57508a", Red),
            ShortBlade("weapon"), ShortBlade("weapon2")]),
        Dress("圣骑士", "guard", White, Base(Skin, White, "#e8dcc0", Gold, Gold, White),
            Halo(), Cape("#ffd65c"), Plate(White, Gold), Face("calm", "#a8703a"),
            SunHelm(White), SunShield(), Mace(Gold)),
    ];

    private static Dictionary<string, Turn> Short => new()
    {
        ["hip"] = new(0, 0, 10),
        ["leg_near"] = new(0, 0, 0, 1.1, .72),
        ["leg_far"] = new(0, 0, 0, 1.1, .72),
        ["body"] = new(0, 0, 0, 1.12, 1),
        ["head"] = new(0, 0, 0, .93, 1.02),
    };

    /// <summary>A body without hands, for those who wear gloves.</summary>
    private static IEnumerable<Part> Bare(string skin, string sleeve, string trouser, string shoe) =>
        Base(skin, sleeve, trouser, shoe).Where(p => !p.Slot.StartsWith("hand", StringComparison.Ordinal));
}

using Kelvory.Art.Rigging;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Officers, guests, customers and those who have served their time.</summary>
public static partial class Cast
{
    public static readonly Actor[] Townsfolk =
    [
        // Behind the desk of the recruitment office, eras 2 to 4.
        Dress("officer_1", "", "#5a4a5a", Base(Tan, Tan, Tan, Leather),
            FurBody("#e8a33c", Leather), Face("calm", "#5a4a5a"), CurledMoustache("#5a4a5a"), SkullMask()),
        Dress("officer_2", "", "#a8603a", Base(Skin, "#b0344a", "#6a5a7a", Leather, Gold),
            Robe("#c8405a", Gold), Face("calm", "#a8603a"), WalrusMoustache("#c07040"),
            RangerHat("#c8405a", White, "#a8603a")),
        Dress("officer_4", "", "#e8e4f0", Base(Skin, "#6f9a52", "#5f7a48", Dark, Gold, White),
            Coat("#7aa858", Cream, Gold), Medals(), Face("calm", "#5a4a3a"), Shades(),
            OfficerCap("#7aa858", "#e8e4f0")),

        Dress("barkeeper", "", Skin, Base(Skin, White, "#6a5a7a", Dark),
            Apron(White, "#c87a4a"), Face("happy", "#8a4b2a"), WalrusMoustache("#8a4b2a"), HairSides("#8a4b2a")),
        Dress("waitress", "", "#f08a3a", Base(Skin, White, "#c8405a", Leather),
            HairLong("#f08a3a"), Apron("#3f9a8a", White), Face("happy", "#c8602a", lashes: true),
            Headscarf("#e0564a", "#f08a3a")),
        Dress("bard", "lute", "#5a3f30", Base(Tan, "#8a56d0", "#4f9a8a", Leather, Gold),
            Cape("#4f9a8a"), Tunic("#8a56d0", Gold, Cream), Face("happy", "#5a3f30"),
            RangerHat("#4f9a8a", "#ffd65c", "#5a3f30"), Lute()),

        Dress("veteran_1", "cane", Pale, [.. Base(Skin, "#c98a4a", "#8a6a4a", Leather), .. Bundle("#e0a05a")],
            FurBody("#a8724a", Leather), Medals(), Face("happy", Pale, lashes: false, Pale), HairSides(Pale), Cane()),
        Dress("veteran_2", "cane", Pale, [.. Base(Tan, "#8d9ac0", "#6a5a7a", Leather), .. Bundle("#d8b47a")],
            Tunic("#7a8fc0", Leather, Cream), Medals(), Face("happy", Pale), WalrusMoustache(Pale),
            KettleHat("#a7a2b8"), Cane()),
        Dress("veteran_4", "cane", Pale, [.. Base(Skin, "#7aa07a", "#5f7a58", Dark), .. Bundle("#8a9a6a")],
            Coat("#6f9a6a", Cream, Gold), Medals(), Face("happy", Pale), Glasses(), Beret("#4f8a5a", Pale), Cane()),
    ];

    /// <summary>Three customers for each era, as they look out of the order centre.</summary>
    public static readonly (int Era, Actor Look)[] Customers =
    [
        (1, Guest("ice_1", "#8a4b2a", Skin, FurBody("#b9c9e0", Leather), Face("calm", "#8a4b2a"),
            FurHood(White, "#a87a5a"))),
        (1, Guest("ice_2", "#4a3a3a", Tan, FurBody("#d8c0a0", Leather), Face("happy", "#4a3a3a", lashes: true),
            FurHood("#fff2d0", "#7f9ac0"))),
        (1, Guest("ice_3", Pale, Skin, FurBody("#8a7a9a", Leather), Face("calm", Pale, lashes: false, Pale),
            FurHood(White, "#8a6a8a"))),
        (2, Guest("chief", "#8f5f42", Tan, FurBody("#e8a33c", Leather),
            Face("calm", "#6b3b2a", lashes: false, "#7a4630"), TuskHat("#8f5f42"))),
        (2, Guest("huntress", "#e2603a", Tan, HairLong("#e2603a"), FurBody("#f0b23e", Leather),
            Face("happy", "#a8402a", lashes: true), FeatherBand("#e2603a", "#38b6a0", "#ffe066"))),
        (2, Guest("shaman", "#5a4a5a", Brown, FurBody("#4f9a8a", Leather), Face("calm", "#3a2a3a"), WarPaint(White),
            SkullMask())),
        (3, Guest("princess", "#ffd65c", Skin, HairLong("#ffd65c"), Plate("#f58ab8", White),
            Face("happy", "#b07a2a", lashes: true), Tiara("#ffd65c"))),
        (3, Guest("captain", "#3f3040", Skin, Coat("#c23a50", Cream, Leather),
            Face("calm", "#3f3040", lashes: false, "#5a4050"), EyePatch(), PirateHat("#4b3f66"))),
        (3, Guest("merchant", "#a8603a", Tan, Robe("#3f7fd0", Gold), Face("happy", "#7a4630"),
            CurledMoustache("#7a4630"), PlumedHat("#3f7fd0", "#ffe27a", "#7a4630"))),
        (4, Guest("general", "#e8e4f0", Skin, Coat("#7aa858", Cream, Gold), Medals(), Face("calm", "#5a4a3a"),
            Shades(), OfficerCap("#7aa858", "#e8e4f0"))),
        (4, Guest("engineer", "#3a2a2a", Brown, Vest("#f0a030", "#3f6fae"), Face("happy", "#3a2a2a", lashes: true),
            HardHat("#ffc62e", "#3a2a2a"))),
        (4, Guest("banker", "#5a3a3a", Skin, Suit("#4a5a8a", Red), Face("calm", "#5a3a3a"), Glasses(),
            TopHat("#3d4260", Red, "#5a3a3a"))),
    ];

    private static Actor Guest(string name, string nape, string skin, params Part[] clothes) =>
        Dress(name, "", nape, Base(skin, skin, Leather, Leather), clothes);
}

using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Recruits and soldiers of the three lines in four eras.</summary>
public static partial class Cast
{
    public static readonly Actor[] All =
    [
        Dress("recruit_1", "", "#8a4b2a", Base(Skin, Skin, Skin, Leather),
            FurBody(Fur), Face("happy"), HairWild("#8a4b2a")),
        Dress("warrior_1", "warrior", "#6b3b3a", Base(Skin, Skin, Skin, Leather),
            FurBody(Red, Leather), Face("fierce"), SkullHat("#6b3b3a"), Club()),
        Dress("shooter_1", "bow", "#e58b38", Base(Skin, Skin, Skin, Leather),
            FurBody(Green, Leather), Face(), FeatherBand("#e58b38", Red, White), Bow(Wood), Quiver(Leather)),
        Dress("guard_1", "pike", "#4a3b52", Base(Tan, Tan, Tan, Leather),
            FurBody(Blue, Leather), Face(), ShellHat("#4a3b52", "#6fae5a"), HideShield(), Spear()),

        Dress("recruit_2", "", "#8a4b2a", Base(Skin, Cream, "#8d7a6a", Leather),
            Tunic("#e8b64c"), Face("happy"), HairBowl("#8a4b2a")),
        Dress("warrior_2", "warrior", Steel, Base(Skin, Steel, Iron, Leather, null, Leather),
            Tabard(Red, Gold), Face("fierce"), Helmet(Steel, Red), Sword()),
        Dress("shooter_2", "bow", Green, Base(Skin, "#8d5a3a", "#7a5a48", Leather),
            Tunic(Green, Leather, "#3f9438"), Face(), Hood(Green), Bow("#8d4f2c"), Quiver(Leather)),
        Dress("guard_2", "pike", Iron, Base(Skin, Steel, Iron, Leather),
            Tabard(Blue, White), Face(), KettleHat(Steel), Heater(Blue, White), Spear(Steel)),

        Dress("recruit_3", "", "#8a4b2a", Base(Skin, White, "#7b6a9a", Dark),
            Tunic(White, Dark, "#e0564a"), Face("happy"), Cap("#8a7a6a", "#8a4b2a")),
        Dress("warrior_3", "warrior", "#7a4630", Base(Skin, Red, White, Dark, White),
            Coat(Red, Cream), Face("fierce"), Shako(Dark, Gold, Red), Sabre()),
        Dress("shooter_3", "gun", "#6a4a3a", Base(Skin, Green, White, Dark, Cream),
            Coat(Green, Cream), Face(), Tricorne("#3f7a4a", Gold), Musket()),
        Dress("guard_3", "pike", "#7a4630", Base(Skin, Blue, White, Dark, White),
            Coat(Blue, Cream), Face(), Bearskin("#4a3f5a"), Pavise(Blue), Spear(Steel)),

        Dress("recruit_4", "", "#8a4b2a", Base(Skin, White, Khaki, Dark),
            Tunic(White, Khaki), Face("happy"), Cap(Khaki, "#8a4b2a")),
        Dress("warrior_4", "warrior", "#5a3a3a", Base(Skin, "#c9564a", "#8a5a5a", Dark, null, Dark),
            Vest("#e0604e", "#7a4250"), Face("fierce"), Beret(Red, "#5a3a3a"), Baton()),
        Dress("shooter_4", "gun", Dark, Base(Skin, "#7fae55", "#6f8a4e", Dark, null, Dark),
            Vest("#86b85a", "#54703f"), Face(), Combat("#6fa04c", Dark), Rifle()),
        Dress("guard_4", "guard", Dark, Base(Skin, "#5a8fd6", "#4b6fae", Dark, null, Dark),
            Vest("#5f97e0", "#3a5288"), Face(), Combat("#4c83d6", Dark, visor: true, goggles: false), Riot(), Baton()),
    ];
}

using Kelvory.Art.Drawing;
using Kelvory.Art.Packing;
using Kelvory.Art.Wares;
using Kelvory.Art.Windows;

namespace Kelvory.Art.Packages;

/// <summary>
/// The large pictures of the shop: chests, jars, and icons drawn again for cards and offers. Each is a file of its own,
/// since a window shows few of them.
/// </summary>
internal sealed class ShopPackage : IPackage
{
    private const int LargeIconSize = 280;

    /// <summary>These icons are also drawn large, as "large_NAME".</summary>
    private static readonly string[] large =
    [
        "coin", "jewel", "hero_coin", "rankcoin", "time_card", "chips_rare", "chips_epic", "chips_legend", "crown",
        "compass", "wrapped_gift", "desert_island", "coin_pile_3", "battle_stone", "love_letter",
        "aii_icn_timeup", "iaa_pic_boxsupport", "iaa_pic_doubleincome",
    ];

    public string Name => "shop";

    public IEnumerable<string> Sources => ["icons", "maps/things.txt"];

    /// <summary>What the home screen and the shelves show. It goes into the atlas that is always loaded.</summary>
    public static IEnumerable<Func<Picture>> SmallPictures() =>
    [
        Standing("shop_chest_silver", TreasureChest.Silver.Closed(line: 6), 250, 204, scale: .88),
        Standing("shop_chest_gold", TreasureChest.Gold.Closed(line: 6), 250, 204, scale: .88),
        () => Picture.Framed("piggy", PiggyBank.Icon(), 128, 128),
    ];

    public void Write(string folder) => Parallel.ForEach(LargePictures(), draw =>
    {
        var picture = draw();
        using var pixels = picture.Pixels;
        Png.Save(pixels, Path.Combine(folder, "pictures", picture.Name + ".png"));
    });

    private static IEnumerable<Func<Picture>> LargePictures() =>
    [
        () => Picture.Framed("chest_vault", TreasureVault.Room(), TreasureVault.Width, TreasureVault.Height),
        () => Picture.Framed(
            "chest_card_back", TreasureVault.CardBack(), TreasureVault.CardWidth, TreasureVault.CardHeight),
        .. Chest("silver", TreasureChest.Silver), .. Chest("gold", TreasureChest.Gold), .. Jars(),
        .. IconPick.All().Where(pick => large.Contains(pick.Name)).Select(LargeIcon),
    ];

    private static IEnumerable<Func<Picture>> Chest(string name, TreasureChest chest) =>
    [
        Standing($"shop_chest_{name}_closed", chest.Closed(line: 4), 570, 600, scale: 2),
        Standing($"shop_chest_{name}_open", chest.Open(line: 4), 570, 600, scale: 2),
    ];

    private static IEnumerable<Func<Picture>> Jars()
    {
        const int window = 2 * PiggyBank.WindowRadius;
        return
        [
            .. PiggyBank.Colours.Select((colour, i) => Centred($"piggy_{i + 1}", PiggyBank.Body(colour), 600, 480)),
            Centred("piggy_jewels", PiggyBank.Jewels(), window, window),
            Centred("piggy_glass", PiggyBank.Glass(), window + 10, window + 10),
        ];
    }

    private static Func<Picture> Standing(string name, string drawing, int width, int height, double scale) => () =>
        Picture.Framed(name, FormattableString.Invariant(
            $"<g transform='translate({width / 2} {height - 5}) scale({scale})'>{drawing}</g>"), width, height);

    private static Func<Picture> Centred(string name, string drawing, int width, int height) => () =>
        Picture.Framed(name, $"<g transform='translate({width / 2} {height / 2})'>{drawing}</g>", width, height);

    private static Func<Picture> LargeIcon(IconPick pick) => () =>
        Picture.Centred($"large_{pick.Name}", Icons.Make(pick, LargeIconSize));
}

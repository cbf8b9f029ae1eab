namespace Kelvory.Art.Packages;

/// <summary>Everything that the kit draws for the game.</summary>
public static class Catalogue
{
    public static IReadOnlyList<IPackage> Packages { get; } =
    [
        new WorldPackage(), new ErasPackage(), new UiPackage(), new PortraitsPackage(), new ScenesPackage(),
        new ShopPackage(), new CelebrationPackage(),
    ];
}

using System.Reflection;

namespace Kelvory.Art.Packages;

/// <summary>Everything that the kit draws for the game.</summary>
public static class Catalogue
{
    public static IReadOnlyList<IPackage> Packages { get; } =
        [new WorldPackage(), new ErasPackage(), new UiPackage(), new PortraitsPackage(), new ScenesPackage()];

    /// <summary>A hash of the drawing code that this assembly was compiled from; see Art.csproj.</summary>
    public static string Fingerprint { get; } = typeof(Catalogue).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>()
        .Single(attribute => attribute.Key == nameof(Fingerprint))
        .Value!;
}

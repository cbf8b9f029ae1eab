namespace Kelvory.Game.Core.Resources;

/// <summary>A package that ships with the game. The default one is the whole of the built content.</summary>
public sealed class OfflinePackageResources(string packagePath = "", string packageName = "DefaultPackage")
    : PackageResources(packagePath, packageName)
{
    public override Task InitAsync() => Directory.Exists(Assets.PathOf(PackagePath))
        ? Task.CompletedTask
        : Task.FromException(new DirectoryNotFoundException($"The files of the package {Name} are missing."));
}

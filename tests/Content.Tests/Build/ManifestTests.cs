/*
 * Checks that the game refuses to start when a file listed in the manifest, or the manifest
 * itself, is damaged. The test writes a small content folder, points the static Assets.Folder at
 * it, and then empties or deletes one file.
 */
using Kelvory.Engine.Content;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;

namespace Kelvory.ContentTool.Tests.Build;

public sealed class ManifestTests : LoopTest
{
    /// <summary>
    /// Assets.Folder is static and outlives the test, so Dispose puts this value back before it
    /// deletes the folder.
    /// </summary>
    private readonly string installed = Assets.Folder;
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Theory]
    [InlineData("fonts/Jua.ttf", true)]
    [InlineData("atlases/ui_0.png", false)]
    [InlineData(Manifest.Address, true)]
    public void A_missing_or_shortened_file_stops_the_start(string name, bool isMissing)
    {
        File.WriteAllText(Files.Prepare(folder, "fonts/Jua.ttf"), "font");
        File.WriteAllText(Files.Prepare(folder, "atlases/ui_0.png"), "page");
        Manifest.Write(folder);
        Assets.Folder = folder;
        // The intact folder must pass first, so that the later failure can only come from the
        // damage.
        Manifest.Verify();

        File.WriteAllText(Assets.PathOf(name), "");
        if (isMissing)
            File.Delete(Assets.PathOf(name));
        var failure = Assert.Throws<DamagedContentException>(() => GameHost.Start(isWatched: true));
        Assert.Contains(Path.GetFileName(name), failure.InnerException!.Message);
    }

    public override void Dispose()
    {
        Assets.Folder = installed;
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }
}

namespace Kelvory.Game.Shell.Loading;

/// <summary>
/// Does behind the loading screen what would else make a window's first opening late: draws one of each widget, builds
/// the templates and loads their large pictures. It never makes the start longer; what is left is done on first use.
/// </summary>
public sealed class WarmUp : Component
{
    /// <summary>Few enough for the bar to run smoothly.</summary>
    private const int TemplatesInAFrame = 2;

    /// <summary>Copying, laying out and drawing these compiles the code and the shaders that all windows need.</summary>
    private static readonly string[] Rehearsed = ["Gallery/Widgets", "Gallery/Actions", "Gallery/Rehearsal"];

    private static readonly string[] Folders = ["Widgets/", "UI/"];

    private readonly HashSet<string> held = [];

    private bool IsCovered => Object.Get<Startup>()!.loadingContent.CG.Alpha == 1;

    protected override void OnStart() => Run().Forget();

    private async Task Run()
    {
        await Wait.Until(static () => Startup.Inited, Life);
        foreach (string address in Rehearsed.TakeWhile(_ => IsCovered))
        {
            var page = Templates.Preview(address, UIManager.It.GetLayerRoot(UILayer.back));
            await Wait.Frame(Life);
            page.DestroyNow();
        }

        var addresses = Folders.SelectMany(folder =>
            Templates.Addresses.Where(address => address.StartsWith(folder, StringComparison.Ordinal)));
        foreach (string[] some in addresses.Chunk(TemplatesInAFrame).TakeWhile(_ => IsCovered))
        {
            Array.ForEach(some, Build);
            await Wait.Frame(Life);
        }
    }

    private void Build(string address)
    {
        foreach (var image in Templates.Load(address).AllBelow<Image>())
        {
            if (image.Sprite?.Name is { } name && Assets.Exists($"pictures/{name}.png") && held.Add(name))
                Sprites.Hold(name, Life);
        }
    }
}

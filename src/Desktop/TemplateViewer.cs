using Kelvory.Engine.Content;
using Kelvory.Game.Shell;

namespace Kelvory.Desktop;

/// <summary>Shows one template with its samples in place of the game, and again whenever F5 finds it changed.</summary>
internal static class TemplateViewer
{
    public static void Show(string address)
    {
        var screen = GameHost.OpenEmptyScreen();
        var shown = Templates.Preview(address, screen);
        Templates.Reloaded += () =>
        {
            shown.DestroyNow();
            shown = Templates.Preview(address, screen);
        };
    }
}

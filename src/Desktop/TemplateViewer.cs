using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Game.Config;

namespace Kelvory.Desktop;

/// <summary>Shows one template with its samples in place of the game, and anew whenever F5 finds it changed.</summary>
internal static class TemplateViewer
{
    public static void Show(string address)
    {
        Templates.Register(typeof(LanguageConfig).Assembly);
        TableManager.It.InitAllTable();
        LanguageConfig.TranslateTemplates();
        Stage.Add(new SceneObject("Camera")).Add<Camera>().Background = Color.Parse("#8fd05a");
        var screen = Stage.Add(new SceneObject("Screen"));
        screen.Add<Canvas>();

        var shown = Templates.Preview(address, screen);
        Templates.Reloaded += () =>
        {
            shown.DestroyNow();
            shown = Templates.Preview(address, screen);
        };
    }
}

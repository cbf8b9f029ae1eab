using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

/// <summary>Base of the framework's own tests: bare windows whose logic records its callbacks.</summary>
public abstract class WindowTest : GameTest
{
    protected static UIPanelStack Stack => UIPanelStack.It;

    /// <summary>The names of the stacked windows from the bottom up; in brackets those that are deactivated.</summary>
    protected static string Stacked => string.Join(" ", Stack.StackPanels.Reverse()
        .Select(panel => panel.Object.Active ? panel.Object.Name : $"({panel.Object.Name})"));

    /// <summary>A window outside the scene that covers the screen and has an exit button in its middle.</summary>
    protected static T Model<T>(string name)
        where T : UIPanelModule, new()
    {
        var root = new SceneObject(name);
        root.Add<Box>().Stretch();
        root.Add<Image>();
        var exit = new SceneObject("exit", root);
        exit.Add<Box>();
        exit.Add<Image>();
        root.Add<UIPanel>().ExitBtns = [exit.Add<Button>()];
        return root.Add<T>();
    }

    protected static Probe Make(string name, Action<UIPanel>? setUp = null) => Make<Probe>(name, setUp);

    /// <summary>A window in the scene, initialised and not opened.</summary>
    protected static T Make<T>(string name, Action<UIPanel>? setUp = null)
        where T : UIPanelModule, new()
    {
        var module = Model<T>(name);
        setUp?.Invoke(module.Panel);
        module.Object.Parent = UI.GetLayerRoot(Game.Ui.UILayer.middle);
        module.Panel.Init();
        return module;
    }

    protected static void FullScreen(UIPanel panel) => panel.panelType = UIPanel.PanelType.FullScreen;

    protected T Opened<T>(T module)
        where T : UIPanelModule
    {
        module.Panel.Open(refresh: false);
        Settle();
        return module;
    }

    protected class Probe : UIPanelModule
    {
        public List<string> Heard { get; } = [];

        public Task Work { get; set; } = Task.CompletedTask;

        public override void OnInit() => Heard.Add("init");

        public override void OnOpen() => Heard.Add("open");

        public override Task OnOpenSync() => Work;

        public override void RefreshView() => Heard.Add("refresh");

        public override void OnClose() => Heard.Add("close");

        public override Task OnCloseSync() => Work;
    }

    protected sealed class Constant : Probe, IConstView;
}

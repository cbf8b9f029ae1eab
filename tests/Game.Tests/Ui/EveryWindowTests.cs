using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Leaks;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

/// <summary>
/// Every template that is a window, in a new game. One that needs to be handed something after it was opened takes
/// that from <see cref="ISample"/>.
/// </summary>
public class EveryWindowTests : GameTest
{
    public EveryWindowTests() => GameApp.GetUtility<UnlockUtility>().SetScriptable();

    public static TheoryData<string> Windows()
    {
        Templates.Register(typeof(GameApp).Assembly);
        return [.. Templates.Addresses.Where(address => Templates.Inspect(address).Root.Get<UIPanel>() != null)];
    }

    [Theory]
    [MemberData(nameof(Windows))]
    public void It_opens_runs_and_closes_and_leaves_no_listener_behind(string address)
    {
        // The first count and the first visit create the systems; the listeners of those stay permanently.
        ListenerCensus.Take();
        Discard(Visit(Make(address)));
        var before = ListenerCensus.Take();

        var panel = Visit(Make(address));
        if (panel.Exists())
        {
            var kept = ListenerCensus.Take();
            Visit(panel);
            Assert.Equal(kept, ListenerCensus.Take());
        }

        Discard(panel);
        Assert.Equal(before, ListenerCensus.Take());
    }

    private static UIPanel Make(string address)
    {
        var panel = Templates.Load<UIPanel>(address)!.Copy(UI.GetLayerRoot(UILayer.middle));
        panel.Init();
        return panel;
    }

    private UIPanel Visit(UIPanel panel)
    {
        panel.Open();
        // As a flight does that ends just now.
        UIPanelStack.It.RefreshStackTopPanel();
        foreach (var sample in panel.handlers.OfType<ISample>())
            sample.ShowSample();
        Play(2, framesPerSecond: 20);
        Assert.NotEqual(UIPanel.PanelState.Opening, panel.State);
        if (panel.State == UIPanel.PanelState.Opened && !panel.IsConstView)
            Assert.True(CanvasGroup.AlphaOf(panel.Object) > 0, "It is open but cannot be seen.");
        Screen.Capture(width: 54).Dispose();
        panel.Close();
        foreach (var control in panel.Object.AllBelow<IPointerHandler>(hidden: false).OfType<Component>())
            PointerEvents.Click(control.Object);
        Play(4, framesPerSecond: 10);
        Assert.Equal(UIPanel.PanelState.Closed, panel.State);
        return panel;
    }

    private void Discard(UIPanel panel)
    {
        panel.Object.DestroyNow();
        Frames(2);
    }
}

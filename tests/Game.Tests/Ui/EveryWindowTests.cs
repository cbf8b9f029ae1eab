using System.Collections;
using System.Reflection;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;
using Kelvory.Engine.Ui;
using Kelvory.Game.Core;
using Kelvory.Game.Core.Scheduling;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

/// <summary>
/// Every template that is a window, in a new game. One that needs to be handed something after it was opened takes
/// that from <see cref="ISample"/>.
/// </summary>
public class EveryWindowTests : GameTest
{
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly FieldInfo[] StaticEvents =
    [
        .. new[] { typeof(Loop), typeof(GameApp) }.SelectMany(one => one.Assembly.GetTypes())
            .Where(type => !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
            .SelectMany(type => type.GetFields(Own | BindingFlags.Static))
            .Where(field => field.FieldType.IsAssignableTo(typeof(Delegate)) && field.Name != nameof(Loop.Restarted)),
    ];

    public static TheoryData<string> Windows()
    {
        Templates.Register(typeof(GameApp).Assembly);
        return [.. Templates.Addresses.Where(address => Templates.Inspect(address).Root.Get<UIPanel>() != null)];
    }

    [Theory]
    [MemberData(nameof(Windows))]
    public void It_opens_runs_and_closes_and_leaves_no_listener_behind(string address)
    {
        // The first count and the first visit wake the systems; the listeners of those stay for good.
        Listeners();
        Discard(Visit(Make(address)));
        var before = Listeners();

        var panel = Visit(Make(address));
        if (panel.Exists())
        {
            var kept = Listeners();
            Visit(panel);
            Assert.Equal(kept, Listeners());
        }

        Discard(panel);
        Assert.Equal(before, Listeners());
    }

    private static UIPanel Make(string address)
    {
        var panel = Templates.Load<UIPanel>(address)!.Copy(UI.GetLayerRoot(UILayer.middle));
        panel.Init();
        return panel;
    }

    /// <summary>
    /// Who has how many listeners: all static events, the two buses and the hub; also waits and tweens.
    /// </summary>
    private static string[] Listeners()
    {
        var counts = StaticEvents
            .Select(field => ($"{field.DeclaringType!.Name}.{field.Name}", Count(field.GetValue(null))))
            .Concat([("bus", EventManager.instance.Count), ("root", CountIn(GameApp.It)), ("hub", CountIn(Updater.It))])
            .Concat([("waits", Wait.Count), ("tweens", Tweens.Count)]);
        return [.. counts.Where(one => one.Item2 > 0).Select(one => $"{one.Item1}: {one.Item2}")];
    }

    private static int CountIn(object owner) => new[] { owner.GetType(), owner.GetType().BaseType! }
        .SelectMany(type => type.GetFields(Own | BindingFlags.Instance)).Sum(field => Count(field.GetValue(owner)));

    private static int Count(object? value) => value switch
    {
        Delegate listeners => listeners.GetInvocationList().Length,
        IDictionary byType => byType.Values.Cast<object?>().Sum(Count),
        _ => 0,
    };

    private UIPanel Visit(UIPanel panel)
    {
        panel.Open();
        foreach (var sample in panel.handlers.OfType<ISample>())
            sample.ShowSample();
        Play(2, framesPerSecond: 20);
        Assert.NotEqual(UIPanel.PanelState.Opening, panel.State);
        if (panel.State == UIPanel.PanelState.Opened && !panel.IsConstView)
            Assert.True(CanvasGroup.AlphaOf(panel.Object) > 0, "It is open but cannot be seen.");
        Screen.Capture(width: 54).Dispose();
        panel.Close();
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

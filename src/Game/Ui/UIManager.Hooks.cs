using Kelvory.Game.Areas;
using Kelvory.Game.Home;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Status;
using static Kelvory.Game.Home.StatusBar_dynamic;

namespace Kelvory.Game.Ui;

/// <summary>What the game does whenever a window is made, opens or closes.</summary>
public sealed partial class UIManager
{
    /// <summary>From now on windows and their buttons make sounds, and full-screen ones suspend the map.</summary>
    internal void Init2()
    {
        UIPanel.OnAnyInit += OnPanelInit;
        UIPanel.OnAnyOpenBegin += OnOpenBegin;
        UIPanel.OnAnyOpenEnd += OnOpenEnd;
        UIPanel.OnAnyCloseBegin += OnCloseBegin;
    }

    /// <summary>
    /// Gives each half of the status bar the counters of the topmost window that chooses some. Many, such as the message
    /// box, choose none and leave those of the window below.
    /// </summary>
    internal static void ShowChosenCounters()
    {
        var open = UIPanelStack.It.StackPanels.Where(panel => panel.Exists());
        if (open.Select(panel => panel.Counters).FirstOrDefault(keys => keys != null) is { } keys)
            EventManager.instance.Raise(new Event_StatusBarLimitShow(keys));
        if (open.Select(DynamicCounters).FirstOrDefault(flags => flags != null) is { } flags)
            EventManager.instance.Raise(new Event_flush_statusBar_dynamic_show { flags = flags });

        static E_status_dynamic? DynamicCounters(UIPanel panel) =>
            panel.Object.Get<IStatusBarShow>()?.Status_show() ?? (panel.HasModule<HomeContent>() ? HomeFlags : null);
    }

    private static void OnPanelInit(UIPanel panel) => Prepare(panel.Object);

    /// <summary>Buttons get their sound; texts outside buttons let the pointer through.</summary>
    private static void Prepare(SceneObject node)
    {
        if (node.Get<Button>() == null)
        {
            node.Get<Label>()?.TakesPointer = false;
            for (int i = 0; i < node.Children.Count; i++)
                Prepare(node.Children[i]);
            return;
        }

        var config = node.Get<PanelButtonConfig>();
        if (config is { use_click_audio: false })
            return;
        var audio = node.GetOrAdd<ClickAudio>();
        if (!string.IsNullOrEmpty(config?.click_audio_name))
            audio.audio_name = config.click_audio_name;
    }

    private static void OnOpenBegin(UIPanel panel)
    {
        if (panel.Object.Get<IOpensSilently>() == null)
            audio_controller.Instance.Play("ui_popup_common_open");
        ShowChosenCounters();
    }

    private void OnOpenEnd(UIPanel panel)
    {
        // Again, for the rows that the window made while it opened.
        Prepare(panel.Object);
        if (panel.IsFullScreen)
            ShowMap(false);
        if (closedEarly.Remove(panel))
            panel.Close();
    }

    private void OnCloseBegin(UIPanel panel)
    {
        audio_controller.Instance.Play("ui_popup_common_close");
        ShowChosenCounters();
        if (panel.IsFullScreen && UIPanelStack.It.Top() != null && !UIPanelStack.It.IsCovered(panel))
            ShowMap(true);
    }

    private void ShowMap(bool show)
    {
        headUIRoot.Active = headUIRoot1.Active = headUIRoot2.Active = show;
        if (Factory.It?.view is { } view && view.Exists())
            view.Object.Active = show;
    }
}

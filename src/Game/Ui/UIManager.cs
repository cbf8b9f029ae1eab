using Kelvory.Engine.Audio;
using Kelvory.Game.Home;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Ui;

/// <summary>The game's root of the user interface. Features open their windows through <see cref="It"/>.</summary>
public sealed partial class UIManager : UIManager_template
{
    /// <summary>Lies on the map, for the talk bubbles over people.</summary>
    public Canvas worldCanvas = null!;

    /// <summary>Lies on the map, for the battle that is shown while idling.</summary>
    public Canvas worldCanvas_battle_idle = null!;

    /// <summary>Head displays over areas, and rewards that rise from the map.</summary>
    public SceneObject headUIRoot = null!;

    /// <summary>Work rings. The one head root that stays under a full-screen window.</summary>
    public SceneObject headUIRoot0 = null!;

    /// <summary>Manager stands, guide arrows and talk marks.</summary>
    public SceneObject headUIRoot1 = null!;

    /// <summary>Marks over areas that can be unlocked.</summary>
    public SceneObject headUIRoot2 = null!;

    /// <summary>Holds the finger that hints at the next step.</summary>
    public SceneObject WeakGuideUI = null!;

    public List<BattleLayerData> battleLayerDatas = [];

    public enum BattleLayer
    {
        ground,
        person,
        lifeBar,
        effect,
        topUI,
    }

    public static new UIManager It => (UIManager)UIManager_template.It;

    /// <summary>The home screen.</summary>
    public AutoPanel<HomeContent> lobbyContent => field ??= new() { layer = UILayer.back };

    /// <summary>Puts the root into the scene, once in a game.</summary>
    public static UIManager Create()
    {
        Templates.Register(typeof(UIManager).Assembly);
        Stage.Add(Templates.Load("UI/MainUI").Copy());
        return It;
    }

    public override T? Open<T>(UILayer layer = UILayer.middle, bool refresh = true)
        where T : class
    {
        SDKManager.LogOpenPanel(typeof(T).Name);
        return base.Open<T>(layer, refresh);
    }

    /// <summary>Closes the window that carries a T, if it is open.</summary>
    public void Close<T>()
        where T : UIPanelModule
    {
        var panel = Find<T>()?.Panel;
        if (IsOpen<T>())
            panel?.Close();
        else if (panel is { State: UIPanel.PanelState.Inited, closeType: UIPanel.CloseType.Destroy })
            panel.Object.Destroy(); // Made by the search just now; nobody would ever find it again.
    }

    /// <summary>The parent of what a battle draws in that layer; the root itself for a layer that has none.</summary>
    public SceneObject GetBattleLayerRoot(BattleLayer layer) =>
        battleLayerDatas.Find(one => one.layer == layer)?.root ?? Object;

    /// <summary>From now on windows and their buttons make sounds, and full-screen ones put the map to rest.</summary>
    internal void Init2()
    {
        UIPanel.OnAnyInit += OnPanelInit;
        UIPanel.OnAnyOpenBegin += OnOpenBegin;
        UIPanel.OnAnyOpenEnd += OnOpenEnd;
        UIPanel.OnAnyCloseBegin += OnCloseBegin;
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

    private void OnOpenBegin(UIPanel panel)
    {
        if (panel.Object.Get<IOpensSilently>() == null)
            Sounds.Play("ui_popup_common_open");
    }

    private void OnOpenEnd(UIPanel panel)
    {
        // Again, for the rows that the window made while it opened.
        Prepare(panel.Object);
        if (panel.IsFullScreen)
            ShowMap(false);
    }

    private void OnCloseBegin(UIPanel panel)
    {
        Sounds.Play("ui_popup_common_close");
        if (panel.IsFullScreen && UIPanelStack.It.Top() is { IsFullScreen: false })
            ShowMap(true);
    }

    private void ShowMap(bool show) => headUIRoot.Active = headUIRoot1.Active = headUIRoot2.Active = show;

    [Record]
    public sealed class BattleLayerData
    {
        public BattleLayer layer;

        public SceneObject? root { get; set; }
    }
}

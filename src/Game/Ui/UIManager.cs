using Kelvory.Game.Home;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Ui;

/// <summary>The game's root of the user interface. Features open their windows through <see cref="It"/>.</summary>
public sealed partial class UIManager : UIManager_template
{
    /// <summary>Lies on the map, for the talk bubbles over people.</summary>
    public Canvas worldCanvas = null!;

    /// <summary>Lies on the map, for the battle that is shown while idling.</summary>
    public Canvas worldCanvas_battle_idle = null!;

    /// <summary>Labels over areas, and rewards that rise from the map.</summary>
    public SceneObject headUIRoot = null!;

    /// <summary>Progress rings. The only label root that stays under a full-screen window.</summary>
    public SceneObject headUIRoot0 = null!;

    /// <summary>Hero stands, guide arrows and talk marks.</summary>
    public SceneObject headUIRoot1 = null!;

    /// <summary>Marks over areas that can be unlocked.</summary>
    public SceneObject headUIRoot2 = null!;

    /// <summary>Holds the finger that hints at the next step.</summary>
    public SceneObject WeakGuideUI = null!;

    public List<BattleLayerData> battleLayerDatas = [];

    private readonly HashSet<UIPanel> closedEarly = [];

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

    /// <summary>The player's portrait.</summary>
    public Image headImg => DynamicBar.headImg;

    /// <summary>Lies over the counter of people and warns when the map is full; null before the game runs.</summary>
    public Button? BtnPersonNumMaxWarning => DynamicBar.peopleButton;

    private StatusBar_dynamic DynamicBar => statusBar.Object.Get<StatusBar_dynamic>()!;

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
        var module = base.Open<T>(layer, refresh);
        if (module != null)
            closedEarly.Remove(module.Panel);
        return module;
    }

    /// <summary>
    /// Opens a window for something that must not be lost: at once, or when a kept one that is just closing has closed.
    /// </summary>
    /// <param name="layer">The window's layer.</param>
    /// <param name="fill">Gets the module, and whether the window was already open.</param>
    public void OpenWhenFree<T>(UILayer layer = UILayer.middle, Action<T, bool>? fill = null)
        where T : UIPanelModule
    {
        Present().Forget();

        async Task Present()
        {
            var kept = First<T>(UIPanelStack.It.HashSet_DontDestroyPanels)?.Panel;
            while (kept?.State == UIPanel.PanelState.Closing)
                await Wait.Frame(Life);
            bool wasUp = kept?.State is UIPanel.PanelState.Opening or UIPanel.PanelState.Opened;
            if (Open<T>(layer) is { } module)
                fill?.Invoke(module, wasUp);
        }
    }

    /// <summary>Closes all windows except the constant views, and then opens something over the home screen.</summary>
    public async Task OpenOverHome(Action open)
    {
        UIPanelStack.It.ClosePopPanelExceptConstView();
        // It may be among the windows that are closing, and those refuse to open.
        await Wait.Until(() => !IsAnyClosing, Life);
        // The last of them may have held back a new feature's tutorial, which needs the home screen.
        if (!GameApp.GetUtility<UnlockUtility>().IsPresenting)
            open();
    }

    /// <summary>
    /// Closes the window that carries a T, if it is open. One that is still opening, or hidden under another, stays;
    /// unless it has no exit buttons, since then it would stay forever.
    /// </summary>
    public void Close<T>()
        where T : UIPanelModule
    {
        var panel = Find<T>()?.Panel;
        if (panel is { State: UIPanel.PanelState.Opening, ExitBtns: [] })
            closedEarly.Add(panel);
        else if (IsOpen<T>() || panel is { State: UIPanel.PanelState.Opened, ExitBtns: [] })
            panel?.Close();
        else if (panel is { State: UIPanel.PanelState.Inited, closeType: UIPanel.CloseType.Destroy })
            panel.Object.Destroy(); // Made by the search just now; nobody would ever find it again.
    }

    /// <summary>The parent of what a battle draws in that layer; the root itself for a layer that has none.</summary>
    public SceneObject GetBattleLayerRoot(BattleLayer layer) =>
        battleLayerDatas.Find(one => one.layer == layer)?.root ?? Object;

    [Record]
    public sealed class BattleLayerData
    {
        public BattleLayer layer;

        public SceneObject? root { get; set; }
    }
}

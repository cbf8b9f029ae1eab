namespace Kelvory.Game.Ui;

/// <summary>
/// The game-independent root of the user interface: layers, windows by their logic, and the input mask.
/// </summary>
public partial class UIManager_template : UIBase
{
    private const double MaskSeconds = .5;

    /// <summary>
    /// The mask also times out while game time is stopped, or the player could never resume the game.
    /// </summary>
    private const double MaskRealSeconds = 3;

    public Canvas canvas = null!;

    /// <summary>Blocks all input while it is active. Its child "bg" is the visible image.</summary>
    [Optional] public SceneObject? GlobalMask;

    public List<LayerData> layerDatas = [];

    private readonly List<UIPanel> keptCopies = [];
    private readonly Dictionary<object, (double Game, double Real)> maskEnds = [];

    static UIManager_template() => Loop.Restarted += static () => It = null!;

    public static UIManager_template It { get; private set; } = null!;

    public UIResource Res { get; } = new();

    /// <summary>A window that is closing has left the stack, but it still covers what is behind it.</summary>
    public bool IsAnyClosing =>
        Object.AllBelow<UIPanel>(hidden: false).Exists(static panel => panel.State == UIPanel.PanelState.Closing);

    /// <summary>The parent of a layer's windows; the root itself for a layer that has none.</summary>
    public SceneObject GetLayerRoot(UILayer layer) => layerDatas.Find(one => one.layer == layer)?.root ?? Object;

    /// <summary>
    /// Opens the window that carries a T, a kept one if there is one. The module is returned immediately and is
    /// notified of the opening only in the next frame, so the caller can still pass it its data.
    /// </summary>
    /// <returns>Null if no template carries a T.</returns>
    public virtual T? Open<T>(UILayer layer = UILayer.middle, bool refresh = true)
        where T : UIPanelModule
    {
        var module = First<T>(UIPanelStack.It.HashSet_DontDestroyPanels) ?? CreateWindow<T>(layer);
        if (module == null)
        {
            Log.Error($"PanelPrefabDic中没有找到{typeof(T).Name}对应的prefab");
            return null;
        }

        module.Object.Parent = GetLayerRoot(layer);
        module.Panel.Open(refresh);
        return module;
    }

    /// <summary>The T of an open or kept window, else of a new one that is initialised and not opened.</summary>
    public T? Find<T>()
        where T : UIPanelModule => First<T>(UIPanelStack.It.StackPanels)
        ?? First<T>(UIPanelStack.It.HashSet_DontDestroyPanels) ?? CreateWindow<T>(UILayer.middle);

    /// <summary>Whether a window with a T is on the stack and its object active: not under a full-screen one.</summary>
    public bool IsOpen<T>()
        where T : class
    {
        foreach (var panel in UIPanelStack.It.StackPanels)
        {
            if (panel.Exists() && panel.Object.Active && panel.Object.Get<T>() != null)
                return true;
        }

        return false;
    }

    /// <summary>Blocks all input for half a second at the most, or withdraws that request.</summary>
    /// <param name="show">Showing it again makes it last longer.</param>
    /// <param name="alpha">How much it darkens the screen.</param>
    /// <param name="owner">The mask stays while any owner asks for it. Callers without one count as one owner.</param>
    public void SetGlobalMask(bool show, float alpha = 0, object? owner = null)
    {
        if (GlobalMask == null)
            return;
        if (!show)
        {
            maskEnds.Remove(owner ?? this);
            GlobalMask.Active = maskEnds.Count > 0;
            return;
        }

        maskEnds[owner ?? this] = (Clocks.Now + MaskSeconds, Clocks.RealNow + MaskRealSeconds);
        GlobalMask.Active = true;
        var bg = GlobalMask.Find("bg")!.Get<Image>()!;
        bg.Color = bg.Color with { A = alpha };
        GlobalMask.MoveToFront();
    }

    /// <summary>Gives all active objects in the target's tree the scene layer of this root.</summary>
    public void SetLayer(SceneObject target)
    {
        if (!target.Active)
            return;
        target.Layer = Object.Layer;
        foreach (var child in target.Children)
            SetLayer(child);
    }

    protected override void OnCreate()
    {
        It = this;
        UIPanel.OnAnyOpenBegin += panel => SetGlobalMask(true, owner: panel);
        UIPanel.OnAnyOpenEnd += panel => SetGlobalMask(false, owner: panel);
        Templates.Reloaded += DropClosedCopies;
    }

    protected override void OnDestroy() => Templates.Reloaded -= DropClosedCopies;

    protected override void OnUpdate()
    {
        foreach (var (owner, end) in maskEnds)
        {
            if (Clocks.Now >= end.Game || Clocks.RealNow >= end.Real)
                SetGlobalMask(false, owner: owner);
        }
    }

    protected static T? First<T>(IEnumerable<UIPanel> panels)
        where T : class => panels.Where(panel => panel.Exists()).Select(panel => panel.Object.Get<T>())
        .FirstOrDefault(module => module != null);

    private T? CreateWindow<T>(UILayer layer)
        where T : UIPanelModule
    {
        var module = Res.GetPrefab<T>()?.Copy(GetLayerRoot(layer));
        module?.Panel.Init();
        if (module?.Panel is { closeType: UIPanel.CloseType.Hide } kept)
            keptCopies.Add(kept);
        return module;
    }

    /// <summary>After templates were edited: the next opening shows the new one.</summary>
    private void DropClosedCopies()
    {
        keptCopies.RemoveAll(panel => !panel.Exists());
        foreach (var panel in keptCopies.Where(panel => panel.State == UIPanel.PanelState.Closed))
            panel.Object.Destroy();
    }

    [Record]
    public sealed class LayerData
    {
        public UILayer layer;

        public SceneObject? root { get; set; }
    }
}

namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// Holds the single window with a T. It is created on first use, and kept whatever its template says.
/// </summary>
[Record]
public sealed class AutoPanel<T>
    where T : UIPanelModule
{
    public UILayer layer = UILayer.middle;

    /// <summary>A template, or a window in the scene; if null, the template that carries a T.</summary>
    public T? prefabOrInstance { get; set; }

    public T Module
    {
        get
        {
            var module = prefabOrInstance ?? UIManager_template.It.Res.GetPrefab<T>()
                ?? throw new InvalidOperationException($"There is no window with {typeof(T).Name}.");
            if (!module.Object.IsInScene)
            {
                prefabOrInstance = module = module.Copy(UIManager_template.It.GetLayerRoot(layer));
                // The tutorial knows the window by this name.
                module.Object.Name += "(Clone)";
            }

            if (module.Panel.State == UIPanel.PanelState.NoInit)
            {
                module.Panel.closeType = UIPanel.CloseType.Hide;
                module.Panel.Init();
            }

            return module;
        }
    }

    public UIPanel Panel => Module.Panel;
}

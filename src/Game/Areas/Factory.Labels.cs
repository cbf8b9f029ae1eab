/*
 * Gives areas a head label each, rescales the labels when the zoom changes and refreshes them
 * whenever lowHeadUiRefresh allows, in the late update once the view is bound.
 */
using Kelvory.Game.Home.Labels;

namespace Kelvory.Game.Areas;

// The labels: an area has one from when it is built or on offer.
public sealed partial class Factory
{
    public AreaHeadContent areaHeadUIPrefab = null!;

    private readonly LowFrame lowHeadUiRefresh = new(10);
    private float? labelledZoom;

    /// <summary>The labels by area id.</summary>
    public Dictionary<int, AreaHeadUI> areaHeadUIs { get; } = [];

    protected override void OnLateUpdate()
    {
        if (!Inited)
            return;
        // The field starts as null, so the first pass with a camera scales the labels present.
        if (labelledZoom != Camera.Main?.Size)
        {
            labelledZoom = Camera.Main?.Size;
            foreach (var label in areaHeadUIs.Values)
                label.AutoScale();
        }

        if (lowHeadUiRefresh.CanUpdate())
        {
            foreach (var (id, label) in areaHeadUIs)
                label.RefreshView(machines[id]);
        }
    }

    private void AddLabel(Area area)
    {
        // CheckCanUnlock calls this again for areas that have a label already, so a repeat must do
        // nothing.
        if (area.View == null || areaHeadUIs.ContainsKey(area.AreaID))
            return;
        var label = areaHeadUIs[area.AreaID] = new AreaHeadUI();
        label.Init(areaHeadUIPrefab.Object, UIManager.It.headUIRoot2);
        label.RefreshView(area);
        Life.OnEnd(label.Destroy);
    }
}

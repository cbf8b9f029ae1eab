using Kelvory.Game.Home;

namespace Kelvory.Game.Areas.Panels;

/// <summary>The home screen and the map's labels. The panel of an area hides both, to show its building.</summary>
public static class MapOverlay
{
    public static void Show(bool show)
    {
        foreach (var panel in UIPanelStack.It.StackPanels)
        {
            if (panel.Exists() && panel.HasModule<HomeContent>())
                panel.Object.Active = show;
        }

        // The area's own label would repeat the price, and a neighbour's would seem to belong to the panel.
        // They are faded, because full-screen windows switch their root.
        UIManager.It.headUIRoot2.GetOrAdd<CanvasGroup>().Alpha = show ? 1 : 0;
    }
}

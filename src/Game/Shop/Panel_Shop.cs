using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Shop;

/// <summary>The shop's window: its shelves, one below the other.</summary>
public sealed class Panel_Shop : UIPanelModule
{
    private const float ScrollSeconds = .3f;

    public ScrollView scrollRect = null!;
    public Box chestContent = null!;
    public Box coinContent = null!;
    public Box jewelContent = null!;

    /// <summary>Shows the shop alone and scrolls to a shelf, unless it is the top window already.</summary>
    public static void JumpTo(Func<Panel_Shop, IPlaced> section)
    {
        if (UIPanelStack.It.Top()?.HasModule<Panel_Shop>() == true
            || UIManager.It.Open<Panel_Shop>(UILayer.back) is not { } shop)
            return;
        shop.FocusContent(section(shop).Object.Box!, ScrollSeconds);
        UIPanelStack.It.ShowAlone(shop.Panel);
    }

    /// <summary>Scrolls a shelf to the top of the view, as far as the list goes.</summary>
    public void FocusContent(Box section, float seconds)
    {
        var content = scrollRect.Content!;
        Layouts.RebuildNow(content.Object);
        float end = Math.Max(0, content.Size.Y - scrollRect.Viewport.Size.Y);
        float place = Math.Min(content.Max.Y - section.Bounds(content.Object).Max.Y, end);
        scrollRect.Stop();
        content.KillTweens();
        content.SlideTo(content.AnchoredPosition with { Y = place }, seconds).OnRealTime();
    }
}

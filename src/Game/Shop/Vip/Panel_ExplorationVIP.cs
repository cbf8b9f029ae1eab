/*
 * Passes setup and redraw on to its content; a sample must run both itself, setup first.
 */
namespace Kelvory.Game.Shop.Vip;

/// <summary>The window of the explorers' subscription.</summary>
public sealed class Panel_ExplorationVIP : UIPanelModule, ISample
{
    public ExplorationVIPContent content = null!;

    public override void OnInit() => content.Init();

    public override void RefreshView() => content.RefreshView();

    public void ShowSample()
    {
        OnInit();
        RefreshView();
    }
}

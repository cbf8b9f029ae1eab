namespace Kelvory.Game.Home;

/// <summary>Small services around the windows.</summary>
public sealed class UIUtility
{
    /// <summary>Whether a window stands over the home screen.</summary>
    public bool CheckAnyPopPanelOpen() => UIPanelStack.It.Top() is { } top && !top.HasModule<HomeContent>();
}

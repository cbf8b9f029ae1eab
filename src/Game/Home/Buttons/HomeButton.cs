using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Buttons;

/// <summary>The rules for one button of the home screen: a row of <see cref="HomeButtons"/>.</summary>
/// <param name="Of">Finds it on the screen.</param>
/// <param name="Feature">What must be open.</param>
public sealed record HomeButton(Func<HomeContent, Button> Of, E_unlock Feature)
{
    /// <summary>It stands locked in the bottom bar until its feature opens; other buttons are hidden.</summary>
    public bool WaitsInBar { get; init; }

    /// <summary>The key of the toast that tells how to open it.</summary>
    public string? ClosedTip { get; init; }

    /// <summary>What must hold, besides the feature, for it to show.</summary>
    public Func<bool>? While { get; init; }

    /// <summary>Opens its window. None while that is not in the game.</summary>
    public Action? Enter { get; init; }

    /// <summary>Whether something waits behind it. Asked every second, so it must not allocate.</summary>
    public Func<bool>? RedPoint { get; init; }

    public HomeButtonLook Look =>
        Unlocks.CheckForceOpen(Feature) && While?.Invoke() != false ? HomeButtonLook.Open
        : WaitsInBar && Unlocks.CheckForceOpen(E_unlock.底部五个按钮可见) ? HomeButtonLook.Locked
        : HomeButtonLook.Hidden;

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    /// <summary>Enters, or says why not. Only a feature that progress will open asks the player for progress.</summary>
    public void Tap()
    {
        bool isOpen = Unlocks.CheckForceOpen(Feature);
        if (isOpen && Enter != null)
            Enter();
        else if (!isOpen && ClosedTip != null && Unlocks.CanOpen(Feature))
            UIManager.It.ShowTips(LanguageConfig.Get(ClosedTip));
        else
            GameApp.GetUtility<UIUtility>().ShowNotOpenYet();
    }
}

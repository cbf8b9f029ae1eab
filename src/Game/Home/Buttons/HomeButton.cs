using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Buttons;

/// <summary>
/// The rules for one button of the home screen. A feature derives a class from this in its own folder, and the home
/// screen finds it. The properties are read once a second, so they should not allocate.
/// </summary>
/// <param name="feature">The feature that must be unlocked.</param>
public abstract class HomeButton(E_unlock feature)
{
    public E_unlock Feature => feature;

    /// <summary>The button in the home screen's template.</summary>
    public abstract Button Button { get; }

    /// <summary>Whether something waits behind the button.</summary>
    public virtual bool HasRedPoint => false;

    /// <summary>The number in the red point, for a button that counts; otherwise null.</summary>
    public virtual int? RedPointCount => null;

    public HomeButtonLook Look =>
        Unlocks.CheckForceOpen(feature) && IsOffered ? HomeButtonLook.Open
        : WaitsInBar && Unlocks.CheckForceOpen(E_unlock.底部五个按钮可见) ? HomeButtonLook.Locked
        : HomeButtonLook.Hidden;

    protected static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    protected HomeContent Home { get; private set; } = null!;

    /// <summary>
    /// Whether it is shown locked in the bottom bar until its feature unlocks. Other buttons are hidden until then.
    /// </summary>
    protected virtual bool WaitsInBar => false;

    /// <summary>The key of the toast that says how to open the feature; {0} is the home level.</summary>
    protected virtual string ClosedTip => "功能未解锁";

    /// <summary>What must hold, besides the feature, for the button to show.</summary>
    protected virtual bool IsOffered => true;

    /// <summary>Creates every button's rules and subscribes them to the clicks.</summary>
    public static List<HomeButton> CreateAll(HomeContent home)
    {
        var all = Implementations.Create<HomeButton>();
        foreach (var one in all)
        {
            one.Home = home;
            one.Button.Clicked += one.Tap;
        }

        return all;
    }

    /// <summary>Called once, when the start-up has finished. Listeners take the life of <see cref="Home"/>.</summary>
    public virtual void OnStarted()
    {
    }

    /// <summary>Draws a countdown or the like. Called at each refresh and once a second, while it shows.</summary>
    public virtual void Draw()
    {
    }

    /// <summary>Opens the feature's window.</summary>
    protected abstract void Enter();

    private void Tap()
    {
        if (Unlocks.CheckForceOpen(feature))
            Enter();
        else
            Unlocks.ShowClosedTip(feature, ClosedTip);
    }
}

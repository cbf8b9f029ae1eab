using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Hud;

/// <summary>The iris that closes over the screen when a battle is entered or left.</summary>
public sealed class Battle_pass_mask : UIPanelModule
{
    private const float Seconds = .3f;
    private const float CoveredAfterSeconds = .5f;

    /// <summary>The picture with the hole. At size 0 the screen is covered.</summary>
    public Image maskImg = null!;

    /// <summary>The size at which the whole screen shows through the hole.</summary>
    public int ScaleMaxSize = 1500;

    private Action? _onHide;

    static Battle_pass_mask() => Loop.Restarted += static () => S_USE = true;

    /// <summary>Whether battles use the transition.</summary>
    public static bool S_USE { get; set; } = true;

    /// <summary>Covers the screen and waits for that. <see cref="Event_pass_end"/> uncovers it again.</summary>
    public static async Task CoverScreen(Life life)
    {
        if (S_USE)
        {
            var windows = UIManager.It;
            (windows.IsOpen<Battle_pass_mask>() ? windows.Find<Battle_pass_mask>() : windows.Open<Battle_pass_mask>())?
                .Cover();
        }

        await Wait.Seconds(S_USE ? CoveredAfterSeconds : Seconds, life: life);
    }

    /// <summary>Sets what is called when the screen is covered.</summary>
    public void SetHideAction(Action? onHide) => _onHide = onHide;

    public override void OnInit()
    {
        MoveOnTop();
        maskImg.Box.SizeDelta = new(ScaleMaxSize);
        GameApp.RegisterEvent<Event_pass_end>(_ => Uncover(), Life);
    }

    public override void OnOpen() => MoveOnTop();

    /// <summary>Closes the iris, also one that is just opening.</summary>
    private void Cover() => Resize(0).OnComplete(() => _onHide?.Invoke());

    private void Uncover()
    {
        if (Panel.State is UIPanel.PanelState.Opening or UIPanel.PanelState.Opened)
            Resize(ScaleMaxSize).OnComplete(Panel.Close);
    }

    private ValueTween<Vector2> Resize(float size)
    {
        maskImg.Object.KillTweens();
        return maskImg.Box.ResizeTo(new(size), Seconds).Ease(Ease.Linear);
    }

    private void MoveOnTop() => Object.Parent = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.topUI);

    /// <summary>The next screen stands: the iris opens.</summary>
    public sealed class Event_pass_end;
}

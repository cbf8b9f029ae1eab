using Kelvory.Game.Ui.Animations;

namespace Kelvory.Game.Ui.Modules;

/// <summary>Opens and closes a window with animations that its template lists, on real time.</summary>
public sealed class Panel_TweenAnim : UIPanelModule
{
    [Optional] public TweenAnims? open_anim;
    [Optional] public TweenAnims? close_anim;

    public override Task OnOpenSync() => Play(open_anim);

    public override Task OnCloseSync() => Play(close_anim);

    public void Reset()
    {
        close_anim?.Stop();
        open_anim?.Stop();
    }

    private async Task Play(TweenAnims? anims)
    {
        Reset();
        if (anims == null)
            return;
        anims.PlayOn(Clock.Real);
        await Wait.Seconds(anims.Duration, Clock.Real, Life);
    }
}

using Kelvory.Game.Ui.Animations;

namespace Kelvory.Game.Shell.Loading;

/// <summary>The clouds behind which an era changes. It counts as opened when they hide everything.</summary>
public sealed class UpgradeEvolutionLvLoadingContent : UIPanelModule, ISample
{
    public List<CloudMove> anims = [];

    public override Task OnOpenSync() => Task.WhenAll(anims.Select(cloud => cloud.OpenSync()));

    public override Task OnCloseSync() => Task.WhenAll(anims.Select(cloud => cloud.CloseSync()));

    public void ShowSample() => OnOpenSync().Forget();
}

namespace Kelvory.Game.Shell.Loading;

/// <summary>Covers the running game with a bar until some work is done.</summary>
public sealed class LoadingContent : UIPanelModule
{
    public LoadingBar bar = null!;

    private int running;

    /// <summary>Shows for at least this many seconds, and until the last caller's work is done.</summary>
    public void AutoProgress(float min_duration, Func<bool> finish_condition) =>
        Cover(min_duration, finish_condition).Forget();

    public override void OnOpen() => bar.ShowTip();

    private async Task Cover(float min_duration, Func<bool> finish_condition)
    {
        running++;
        Panel.Open();
        try
        {
            await bar.Run(min_duration, finish_condition);
        }
        finally
        {
            if (--running == 0 && Panel.Exists())
                Panel.Close();
        }
    }
}

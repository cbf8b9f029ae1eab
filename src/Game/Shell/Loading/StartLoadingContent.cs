using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Story;
using Kelvory.Game.Progression.Tutorial;

namespace Kelvory.Game.Shell.Loading;

/// <summary>The first thing that a player sees: title picture, logo, start-up questions and loading bar.</summary>
public sealed class StartLoadingContent : UIBase, ISample
{
    private const float FadeSeconds = .25f;
    private const float ComicLeadSeconds = .1f;

    private static readonly string[] Pictures = ["loading", "logo"];

    public LoadingBar bar = null!;
    public StartDialog dialog = null!;

    /// <summary>Says that the backend does not answer.</summary>
    [Node("bar/no_net_txt")] public Label no_net_txt = null!;

    /// <summary>Runs the bar for at least this many seconds, and then gives way to the game.</summary>
    public void AutoProgress(float min_duration, Func<bool> finish_condition) =>
        Cover(min_duration, finish_condition).Forget();

    /// <param name="reason">Why the saved game is not there yet; null when it has come.</param>
    public void ShowNoNet([LanguageKey] string? reason)
    {
        (no_net_txt.Object.Active, bar.tipsT.Object.Active) = (reason != null, reason == null);
        if (reason != null)
            no_net_txt.Text = LanguageConfig.Get(reason);
    }

    public void ShowSample()
    {
        bar.Object.Active = true;
        bar.ShowTip();
    }

    private async Task Cover(float min_duration, Func<bool> finish_condition)
    {
        Object.Active = bar.Object.Active = true;
        bar.ShowTip();
        await bar.Run(min_duration, finish_condition);
        if (SaveMgr.It.IsFirstEnter && !TutorialSkip.IsOn)
        {
            // In front of the status bar, and up before this screen fades.
            UIManager.It.Open<StoryBookView>(UILayer.front);
            await Wait.Seconds(ComicLeadSeconds);
        }

        await CG.FadeTo(0, FadeSeconds).OnRealTime();
        Object.Active = false;
        Array.ForEach(Pictures, Sprites.Release);
        Log.Info("The home screen is up.");
    }
}

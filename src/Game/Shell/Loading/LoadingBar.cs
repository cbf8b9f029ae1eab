using Kelvory.Game.Config;

namespace Kelvory.Game.Shell.Loading;

/// <summary>The bar and the tip of a loading screen. It runs on real time: the game's may be standing still.</summary>
public sealed class LoadingBar : UIBase
{
    private const float LastStretchSeconds = .15f;

    public Slider progressSlider = null!;
    public Label tipsT = null!;

    [Names(NamesAttribute.Kind.TextKey)] public List<string> tips = [];

    public void ShowTip()
    {
        if (tips.Count > 0)
            tipsT.Text = LanguageConfig.Get(tips[Chance.Range(0, tips.Count)]);
    }

    /// <summary>Runs almost to the end in the least time, waits there until the work is done, and fills up.</summary>
    public async Task Run(float min_duration, Func<bool> finish_condition)
    {
        float seconds = Math.Max(0, min_duration - LastStretchSeconds);
        progressSlider.Value = 0;
        FillTo(Chance.Range(.911f, .959f), seconds);
        await Wait.Seconds(seconds, Clock.Real, Life);
        await Wait.Until(finish_condition, Life);
        FillTo(1, LastStretchSeconds);
        await Wait.Seconds(LastStretchSeconds, Clock.Real, Life);
    }

    private void FillTo(float share, float seconds)
    {
        progressSlider.KillTweens();
        Tweens.Number(progressSlider.Value, share, seconds, value => progressSlider.Value = value)
            .For(progressSlider).OnRealTime();
    }
}

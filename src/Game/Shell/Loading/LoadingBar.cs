namespace Kelvory.Game.Shell.Loading;

/// <summary>The bar and the tip of a loading screen. It runs on real time: the game's may be standing still.</summary>
public sealed class LoadingBar : UIBase
{
    private const float LastStretchSeconds = .15f;

    /// <summary>Without a bar a run only waits.</summary>
    [Optional] public Slider? progressSlider;

    public Label tipsT = null!;

    [Names(NamesAttribute.Kind.TextKey)] public List<string> tips = [];

    public void ShowTip()
    {
        if (tips.Count > 0)
            tipsT.Text = LL(tips[Chance.Range(0, tips.Count)]);
    }

    /// <summary>Runs almost to the end in the minimum time, waits there until the work is done, and fills up.</summary>
    public async Task Run(float min_duration, Func<bool> finish_condition)
    {
        if (progressSlider is not { } slider)
        {
            await Wait.Seconds(min_duration, Clock.Real, Life);
            await Wait.Until(finish_condition, Life);
            return;
        }

        slider.Value = 0;
        await FillTo(slider, Chance.Range(.911f, .959f), min_duration - LastStretchSeconds);
        await Wait.Until(finish_condition, Life);
        await FillTo(slider, 1, LastStretchSeconds);
    }

    private async Task FillTo(Slider slider, float share, float seconds)
    {
        var (from, begun, begunOnWall) = (slider.Value, Clocks.RealNow, Clocks.Wall.GetUtcNow());
        for (double passed = 0; passed < seconds;)
        {
            await Wait.Frame(Life);
            // Loading makes frames longer than the loop counts them, and the player has waited all of that time.
            passed = Math.Max(Clocks.RealNow - begun, (Clocks.Wall.GetUtcNow() - begunOnWall).TotalSeconds);
            slider.Value = float.Lerp(from, share, (float)Math.Min(1, passed / seconds));
        }
    }
}

namespace Kelvory.Game.Ui.Animations;

/// <summary>Plays the animations that its template lists, all together.</summary>
public sealed class TweenAnims : Component
{
    /// <summary>Plays by itself in its first frame.</summary>
    public bool playInAwake;

    /// <summary>False runs on real time.</summary>
    public bool use_time_scale = true;

    /// <summary>Whether stopping restores the initial values; otherwise they stay as they are.</summary>
    public bool rewind_with_stop = true;

    public List<TweenPitch> anims = [];

    private readonly List<(Tween Tween, TweenPitch? Record)> tweens = [];
    private bool hasStarted;

    /// <summary>True from a play until it is stopped, even after all animations have ended.</summary>
    public bool isPlaying { get; private set; }

    /// <summary>
    /// The seconds that the current play takes at normal speed; before the first frame, those of one run.
    /// </summary>
    public float Duration => hasStarted || isPlaying
        ? tweens.Select(one => one.Tween.StartDelay + LengthOf(one.Tween)).DefaultIfEmpty().Max()
        : anims.Select(one => one.delay + one.duration).DefaultIfEmpty().Max();

    public int DurationMS => (int)(Duration * 1000);

    /// <summary>
    /// Plays from the start. Before its first frame it activates its object and waits for that frame.
    /// </summary>
    /// <param name="extra">Tweens that play, and are stopped, along with its own.</param>
    /// <param name="extraDelay">Seconds added to each delay.</param>
    /// <param name="speed">The speed factor.</param>
    public void Play(IReadOnlyList<Tween>? extra = null, float extraDelay = 0, float speed = 1)
    {
        if (hasStarted)
            PlayOn(use_time_scale ? Clock.Scaled : Clock.Real, extra, extraDelay, speed);
        else
            PlayOnceStarted(extra, extraDelay, speed).Forget();
    }

    public void Stop() => Reset(force: true);

    /// <summary>Ends the current play.</summary>
    public void Reset(bool force)
    {
        if (!isPlaying && !force)
            return;
        // In reverse order: of two tweens that change the same value, the first holds its initial value.
        for (int i = tweens.Count - 1; i >= 0; i--)
        {
            var (tween, record) = tweens[i];
            if (rewind_with_stop && record != null && tween.IsAlive)
            {
                if (record.isFrom)
                    tween.Loops(1).GoTo(tween.Duration);
                else
                    tween.Rewind();
            }

            tween.Kill();
        }

        tweens.Clear();
        isPlaying = false;
    }

    /// <summary>Plays at once, also while hidden: a window takes its starting pose before it shows.</summary>
    internal void PlayOn(Clock clock, IReadOnlyList<Tween>? extra = null, float extraDelay = 0, float speed = 1)
    {
        Reset(force: false);
        foreach (var record in anims)
        {
            record.Init(Object);
            if (record.tween is { } tween)
                tweens.Add((tween, record));
        }

        tweens.AddRange((extra ?? []).Select(tween => (tween, (TweenPitch?)null)));
        isPlaying = true;
        foreach (var (tween, _) in tweens)
            tween.On(clock).Speed(speed).Delay(tween.StartDelay + Math.Max(0, extraDelay)).Play();
    }

    protected override void OnStart()
    {
        hasStarted = true;
        if (playInAwake)
            Play();
    }

    protected override void OnDestroy() => tweens.ForEach(one => one.Tween.Kill());

    /// <summary>An endless tween counts as one run, or waiting for it would never end.</summary>
    private static float LengthOf(Tween tween) =>
        float.IsFinite(tween.FullDuration) ? tween.FullDuration : tween.Duration;

    private async Task PlayOnceStarted(IReadOnlyList<Tween>? extra, float extraDelay, float speed)
    {
        Object.Active = true;
        foreach (var tween in extra ?? [])
            tween.Pause();
        await Wait.Until(() => hasStarted, Use);
        Play(extra, extraDelay, speed);
    }
}

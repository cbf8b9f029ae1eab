using Kelvory.Engine.Animation;
using Kelvory.Game.Battle;
using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Ui.Flights;

/// <summary>
/// A handful of icons that burst from one position and are then attracted to another. Each one lands with a sound, and
/// bumps its target.
/// </summary>
public sealed class UIResourceFlyEffect : Component
{
    private const float BumpSeconds = .14f;
    private const float BumpGrowth = .3f;
    private const float BumpDegrees = 8;

    /// <summary>The minimum time between landing sounds, over all flights: twenty at once would be noise.</summary>
    private const double SoundGap = .06;

    private static double nextSound;

    /// <summary>Where the icons start.</summary>
    public SceneObject self = null!;

    /// <summary>Where they land.</summary>
    public SceneObject target = null!;

    public Particles particle = null!;

    /// <summary>Bursts at each landing.</summary>
    [Optional] public Particles? sparks;

    [Optional] public Label? countT;

    public bool hide_is_destroy = true;

    [Names(NamesAttribute.Kind.Sound)] public string landSound = "ui_coin";

    private SceneObject? goal;

    static UIResourceFlyEffect() => Loop.Restarted += static () => nextSound = 0;

    /// <param name="icon">What flies.</param>
    /// <param name="particle_count">Icons a second; 0 for the template's number.</param>
    public void SetIcon(Sprite? icon, int particle_count = 0)
    {
        particle.Sprite = icon;
        if (particle_count > 0)
            particle.PerSecond = particle_count;
    }

    /// <summary>Limits the number of icons to the amount: one key flies as one icon.</summary>
    public void LimitTo(double count) => particle.Limit = (int)Math.Clamp(count, 1, particle.Limit);

    /// <summary>Sends the icons to this object's icon, or else to its middle, wherever it moves meanwhile.</summary>
    public void Follow(SceneObject one) => goal = one.FindBelow("icon") is { Active: true } icon ? icon : one;

    public void Init(Vector2 initpos, Vector2 targetpos, float showtime)
    {
        SetInitPos(initpos);
        SetTargetPos(targetpos);
        Show(showtime);
    }

    /// <summary>A burst without a target.</summary>
    public void Init(Vector2 initpos, float showtime)
    {
        SetInitPos(initpos);
        particle.Attracts = false;
        Show(showtime);
    }

    public void SetInitPos(Vector2 initpos) => self.Position = initpos;

    public void SetTargetPos(Vector2 targetpos) => target.Position = targetpos;

    /// <summary>Plays, and hides after this many real seconds; with 0 it stays.</summary>
    public void Show(float showtime)
    {
        Object.Active = true;
        if (showtime > 0)
            HideAfter(showtime).Forget();
    }

    public void Hide()
    {
        Object.Active = false;
        // Gives the counter's place back in time for the layout of this frame.
        Object.EndUse();
        if (hide_is_destroy)
            Object.Destroy();
    }

    public void SetT(string text)
    {
        countT?.Text = text;
        countT?.Object.Active = true;
    }

    protected override void OnCreate() => particle.Arrived += Land;

    protected override void OnLateUpdate()
    {
        // The battle that follows a victory has bars of its own where the counters would be.
        if (UIManager.It.IsOpen<BattleView>())
            Hide();
        else if (goal.Exists())
            SetTargetPos(goal.PlaceOnScreen());
    }

    private static void Bump(SceneObject one)
    {
        // Uses its own id, so that the object's other tweens continue. A button animates its own scale.
        object id = one.Life;
        if (Tweens.IsPlaying(id))
            return;
        var bump = one.Get<Button>() == null
            ? one.PunchScale(one.LocalScale * BumpGrowth, BumpSeconds, vibrato: 1)
            : one.PunchRotation(BumpDegrees, BumpSeconds);
        bump.OnRealTime().WithId(id);
    }

    private async Task HideAfter(float seconds)
    {
        await Wait.Seconds(seconds, Clock.Real, Use);
        Hide();
    }

    private void Land()
    {
        if (Clocks.RealNow >= nextSound)
        {
            nextSound = Clocks.RealNow + SoundGap;
            audio_controller.Instance.Play(landSound);
        }

        if (sparks is { Count: 0 })
            sparks.Restart();
        if (goal.Exists())
            Bump(goal);
    }
}

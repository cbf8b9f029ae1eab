/*
 * Plays a pushing scene in time with an animator. The animator raises the cues listed in Cycle,
 * OnCue calls the method of the same name, and that sets curState and the figures' animations.
 * OnUpdate then moves the block according to curState and the animator's speed. SetDuration turns
 * the training time into the scale that SetScale applies to the step under way.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Figures;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>
/// A shield bearer pushes a block up the yard and walks it back. Only the pushing gets faster with the camp's level.
/// </summary>
public sealed class DunTrainingGroundAnimation : AnimationMixer
{
    /// <summary>Seconds of one cycle that scale with the speed.</summary>
    public const float CanScaleDuration = 6;

    /// <summary>Seconds of one cycle that do not scale.</summary>
    public const float CantScaleDuration = 4;

    /// <summary>
    /// Matches the time between the GoDown cue at 6.8 and the jump at 8.8, as CanScaleDuration
    /// matches the push from .8 to 6.8. Change cues and constants together.
    /// </summary>
    private const float WayBackSeconds = 2;
    private const float SlowestScale = .2f;
    private const float FastestScale = 5;

    public Figure _soldier = null!;
    public Figure _soldierRest = null!;
    public Figure _soldierTarget = null!;

    /// <summary>Carries soldier and block.</summary>
    public SceneObject group = null!;

    /// <summary>How far the block is pushed.</summary>
    public Vector2 way = new(.56f, .28f);

    private float pushed;

    /// <summary>
    /// Decides the speeds and whether the block rises. Jumping down sets no state, so the one
    /// before it lasts until GoUp.
    /// </summary>
    public enum State
    {
        Idle,
        Up,
        Down,
        JumpUp,
    }

    /// <summary>The cues of one cycle, for the animator's working state.</summary>
    public static List<Cue> Cycle =>
    [
        new(0, nameof(IsJumpingDown)), new(.8f, nameof(GoUp)), new(6.8f, nameof(GoDown)),
        new(8.8f, nameof(TargetIsIdle)), new(8.8f, nameof(IsJumpingUp)), new(9.6f, nameof(SoldierIsIdle)),
    ];

    public float _speedScale { get; private set; } = 1;

    public State curState { get; private set; }

    /// <summary>
    /// For 7 seconds the scale is 6 / (7 - 4) = 2: the push takes 3 seconds and the rest 4. At 4
    /// seconds or less the division would fail or turn negative, so the fastest scale applies.
    /// </summary>
    public override void SetDuration(float duration) => SetScale(duration > CantScaleDuration
        ? Math.Clamp(CanScaleDuration / (duration - CantScaleDuration), SlowestScale, FastestScale)
        : FastestScale);

    public void SetScale(float speed)
    {
        _speedScale = speed;
        if (curState == State.Up)
            SetSpeeds(speed, speed);
        else if (curState != State.Idle)
            SetSpeeds(curState == State.Down ? 2.5f : 1, 1);
    }

    public override void Work()
    {
        (_soldier.Object.Active, _soldierRest.Object.Active) = (true, false);
        // Pause has set the speeds to 0; this restores those of an interrupted push, walk back or
        // jump up.
        SetScale(_speedScale);
        base.Work();
    }

    public override void Pause()
    {
        (_soldier.Object.Active, _soldierRest.Object.Active) = (false, true);
        // Stopping the animator also holds the block, because OnUpdate multiplies by its speed.
        SetSpeeds(0, 0);
    }

    protected override void OnStart()
    {
        anim?.Cued += OnCue;
        anim?.Entered += OnEntered;
        foreach (var figure in new[] { _soldier, _soldierRest })
        {
            Stand(figure);
            figure.ShowWeapons(false);
        }

        TargetIsIdle();
        _soldierRest.Object.Active = false;
    }

    protected override void OnUpdate()
    {
        // A block that was left half-way rolls back by itself.
        float step = Clocks.FrameTime * (anim?.Speed ?? 0);
        // The animator's speed drives both block and cues, so they stay in step: at speed 2 the
        // push covers the whole way in 3 seconds, just when GoDown is due. At .5 the offset is
        // half of way.
        pushed = Math.Clamp(pushed + (curState == State.Up ? step / CanScaleDuration : -step / WayBackSeconds), 0, 1);
        group.LocalPosition = way * pushed;
    }

    private static void Stand(Figure figure) => figure.Play(figure.Unarmed("Idle", "Idle_noArmed"));

    private void OnEntered(string state)
    {
        if (state != "Idle")
            return;
        // Work may end in mid-push. Leaving Up makes the block roll back, and speed 1 lets it do
        // so within 2 seconds, whatever the scale.
        curState = State.Idle;
        SetSpeeds(1, 1);
        TargetIsIdle();
    }

    private void OnCue(string cue)
    {
        // A new cue needs a case here as well as an entry in Cycle; unknown names are ignored.
        switch (cue)
        {
            case nameof(SoldierIsIdle): SoldierIsIdle(); break;
            case nameof(TargetIsIdle): TargetIsIdle(); break;
            case nameof(IsJumpingDown): IsJumpingDown(); break;
            case nameof(IsJumpingUp): IsJumpingUp(); break;
            case nameof(GoUp): GoUp(); break;
            case nameof(GoDown): GoDown(); break;
        }
    }

    private void SoldierIsIdle() => Stand(_soldier);

    private void TargetIsIdle()
    {
        _soldierTarget.Speed = _speedScale;
        _soldierTarget.Play("Idle");
    }

    private void IsJumpingDown() => _soldier.Play("Jump_Base", loop: false);

    private void IsJumpingUp()
    {
        Enter(State.JumpUp);
        _soldier.Play("Jump_Base_1", loop: false);
    }

    private void GoUp()
    {
        Enter(State.Up);
        _soldier.Play("Push");
        _soldierTarget.Play("Working_B");
    }

    private void GoDown()
    {
        Enter(State.Down);
        _soldier.Play("Walk_Back");
        _soldierTarget.Play("Working_F");
    }

    private void Enter(State state)
    {
        // Has to come first, since SetScale chooses the speeds by curState.
        curState = state;
        SetScale(_speedScale);
    }

    private void SetSpeeds(float block, float soldier)
    {
        (_soldierTarget.Speed, _soldier.Speed) = (block, soldier);
        anim?.Speed = soldier;
    }
}

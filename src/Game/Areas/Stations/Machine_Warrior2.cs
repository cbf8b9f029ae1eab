using Kelvory.Game.Areas.Training.Camps;
using Kelvory.Game.BaseMap.Paths;
using Pose = Kelvory.Game.Areas.Pipeline.Product.State;

namespace Kelvory.Game.Areas.Stations;

/// <summary>
/// A station of the obstacle course: its product's speed is set so that it arrives when the work ends.
/// </summary>
public sealed class Machine_Warrior2 : MachineBase
{
    /// <summary>In the last seconds the runner makes up for what the traps have cost him.</summary>
    private const float SprintSeconds = 5;

    private NodePathMover? mover;
    private float totalDistance;
    private bool UseCustomSpeed;

    public float leftDistance { get; private set; }

    public float moveSpeed { get; private set; }

    private static float SpeedRate => FactoryBoost.It.GetFactorySpeedRate();

    public override void WorkStart()
    {
        RestoreProgress();
        base.WorkStart();
    }

    /// <summary>Makes the runner cover a distance in the given time.</summary>
    /// <param name="revivi">Whether he returns to his own speed afterwards.</param>
    public async Task SetCustomSpeed(float length, float duraton, bool revivi)
    {
        float seconds = duraton * SpeedRate;
        (UseCustomSpeed, moveSpeed) = (true, seconds > 0 ? length / seconds : 0);
        if (!revivi)
            return;
        await Wait.Seconds(seconds, life: Life);
        UseCustomSpeed = false;
    }

    public void SetPauseDuration(float duraton) => CurWorkProressTimer -= SpeedRate * duraton;

    public void LeftDistanceReduce(float length) => leftDistance -= length;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (state.Value != State.Working || pmono == null || mover == null)
            return;
        if (!UseCustomSpeed)
        {
            float rest = CurWorkTime - CurWorkProressTimer;
            moveSpeed = rest < SprintSeconds ? leftDistance / rest : totalDistance / CurWorkTime;
            pmono.state.Value = moveSpeed > 0 ? Pose.Moving : Pose.Idle;
        }

        leftDistance -= moveSpeed * Clocks.FrameTime;
        mover.Speed = moveSpeed;
        mover.Update(Clocks.FrameTime);
    }

    /// <summary>Puts the runner as far along the course as his work has come.</summary>
    private void RestoreProgress()
    {
        if (pmono == null)
            return;
        float done = CurWorkTime > 0 ? Math.Min(1, CurWorkProressTimer / CurWorkTime) : 0;
        mover = new NodePathMover(pmono.Object, ((AreaTraining_Warrior2)area).paths, 0);
        mover.SetProgress(done);
        (totalDistance, leftDistance) = (mover.Length, mover.Length * (1 - done));
    }
}

using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.Training.Traps;

/// <summary>Spikes that slide out of the lane and back. They strike when they leave it and when they return.</summary>
public sealed class Trap_躲地刺 : Training_Trap
{
    public SceneObject trap = null!;
    public SceneObject trapStartPoint = null!;
    public SceneObject TrapEndPoint = null!;
    public float trapMoveSpeed = .8f;

    private SceneObject to = null!;
    private float cool_time;
    private bool _currentTrapCheckHappen;

    public override void UpdateAnim()
    {
        cool_time -= Clocks.FrameTime;
        if (cool_time > 0)
            return;
        // Checked before the step too, so that a long frame skips no strike.
        StrikeNearStart();
        trap.LocalPosition = trap.LocalPosition.Towards(to.LocalPosition, trapMoveSpeed * Clocks.FrameTime);
        StrikeNearStart();
        if (trap.LocalPosition == to.LocalPosition)
        {
            to = to == TrapEndPoint ? trapStartPoint : TrapEndPoint;
            (cool_time, _currentTrapCheckHappen) = (Chance.Range(2f, 3f), false);
        }
    }

    protected override void OnCreate() =>
        (trap.LocalPosition, to, cool_time) = (trapStartPoint.LocalPosition, TrapEndPoint, Chance.Range(0f, 2f));

    private void StrikeNearStart()
    {
        if (_currentTrapCheckHappen || Vector2.Distance(trap.LocalPosition, trapStartPoint.LocalPosition) >= .1f)
            return;
        _currentTrapCheckHappen = true;
        Strike(delay: 0, distance: .2f);
    }
}

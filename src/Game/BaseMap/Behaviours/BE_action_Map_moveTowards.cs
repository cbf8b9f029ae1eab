using Kelvory.Engine.Behaviour;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Walks to the way point, facing his direction of movement.</summary>
public sealed class BE_action_Map_moveTowards : WalkerTask
{
    private const float _reachDistance = .1f;

    /// <summary>A direction with less sideways movement than this does not turn him.</summary>
    private const float LeastLean = .2f;

    protected override void Begin()
    {
        var way = mapPerson.Destination - Object.LocalPosition;
        if (way.Length() >= _reachDistance && Math.Abs(way.X) > way.Length() * LeastLean)
            mapPerson.SetFace(Math.Sign(way.X));
    }

    protected override Outcome Step()
    {
        if (mapPerson.inZs2_trapTime > 0)
            return Outcome.Running;
        if (mapPerson.MoveTarget == null)
            return Outcome.Failure;
        var place = Object.LocalPosition;
        var way = mapPerson.Destination - place;
        float left = way.Length();
        if (left < _reachDistance)
            return Outcome.Success;

        float stride = Math.Min(left, mapPerson.moveSpeed * Clocks.FrameTime);
        Object.LocalPosition = place + way * (stride / left);
        if (!mapPerson.inZs2_act)
            mapPerson.Play("Walk", loop: true);
        // He arrives in the same frame, so that he does not pause at each corner.
        return left - stride < _reachDistance ? Outcome.Success : Outcome.Running;
    }
}

using Kelvory.Game.Progression.Talk;

namespace Kelvory.Game.BaseMap;

// The traps of the obstacle course.
public sealed partial class MapPersonControl
{
    internal const float StunSeconds = .5f;

    private const float TrapReach = .4f;

    /// <summary>Each trap hits him once at the most.</summary>
    private readonly List<int> _hitTrapInstance = [];

    /// <summary>He performs the action of a training way point instead of walking.</summary>
    public bool inZs2_act { get; internal set; }

    /// <summary>Seconds for which a trap still holds him.</summary>
    public float inZs2_trapTime { get; private set; }

    private void OnTrap(Event_trapHappen strike)
    {
        // Every walker receives every trap's event, so those who are elsewhere must not allocate a wait.
        if (status == MapSystem.E_map_person_status.训练营战士2_训练0)
            FaceTrap(strike).Forget();
    }

    private async Task FaceTrap(Event_trapHappen strike)
    {
        await Wait.Seconds(strike.trapDelay, life: Use);
        var trap = strike.trapTransform;
        if (!inZs2_act || !trap.Exists() || _hitTrapInstance.Contains(trap.Id)
            || Vector2.Distance(Object.Position, trap.Position) >= TrapReach)
        {
            return;
        }

        _hitTrapInstance.Add(trap.Id);
        Say(E_PersonTalks.xunlian_1_zhanshi);
        Play("Hited", loop: false);
        bool wasStunned = inZs2_trapTime > 0;
        inZs2_trapTime = StunSeconds;
        if (wasStunned)
            return;
        while (inZs2_trapTime > 0)
        {
            await Wait.Frame(Use);
            inZs2_trapTime -= Clocks.FrameTime;
        }

        Play("Run", loop: true);
    }

    private void ForgetTraps()
    {
        (inZs2_act, inZs2_trapTime) = (false, 0);
        _hitTrapInstance.Clear();
    }

    /// <summary>A trap is about to strike.</summary>
    /// <param name="trapDelay">Seconds until it does.</param>
    /// <param name="distance">The reach that the trap reports. Walkers use their own value instead.</param>
    public readonly record struct Event_trapHappen(float trapDelay, SceneObject trapTransform, float distance);
}

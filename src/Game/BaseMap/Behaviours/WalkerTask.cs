using Kelvory.Engine.Behaviour;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>A task of a walker's tree. While an era changes it does nothing and succeeds.</summary>
public abstract class WalkerTask : BehaviourTask
{
    protected MapPersonControl mapPerson { get; private set; } = null!;

    protected MapSystem Map { get; private set; } = null!;

    protected sealed override void OnCreate() =>
        (mapPerson, Map) = (Object.Get<MapPersonControl>()!, GameApp.GetSystem<MapSystem>());

    protected sealed override void OnStart()
    {
        if (!MapParam.s_forceEnd_whenShidaibianqian)
            Begin();
    }

    protected sealed override Outcome OnTick() => MapParam.s_forceEnd_whenShidaibianqian ? Outcome.Success : Step();

    protected virtual void Begin()
    {
    }

    protected abstract Outcome Step();

    protected Outcome StandAndWait()
    {
        mapPerson.Play("Idle", loop: true);
        return Outcome.Running;
    }

    /// <summary>Work without a timer counts as done: otherwise he would hold his place forever.</summary>
    protected bool IsWorkDone()
    {
        float left = Map.GetTimeByPersonControl(mapPerson);
        if (left == MapSystem.NoTimer)
            Log.Warning($"【人物不存在于学习DIC中】{mapPerson.status}");
        return left <= 0;
    }
}

using Kelvory.Engine.Behaviour;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>
/// Staggers for a moment, runs on and fails. It is for a tree that handles traps instead of the walker's own code.
/// </summary>
public sealed class BE_action_Map_beHitBy_trap : WalkerTask
{
    private float _spawnTime;

    protected override void Begin()
    {
        Log.Info("触发被陷阱击中了");
        mapPerson.Play("Hited", loop: false);
        _spawnTime = MapPersonControl.StunSeconds;
    }

    protected override Outcome Step()
    {
        _spawnTime -= Clocks.FrameTime;
        Log.Info($"陷阱时间{_spawnTime}");
        if (_spawnTime >= 0)
            return Outcome.Running;
        Log.Info("陷阱时间结束");
        mapPerson.Play("Run", loop: true);
        return Outcome.Failure;
    }
}

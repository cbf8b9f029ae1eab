using Kelvory.Game.Areas.States;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Shows the state machine at work: three states that take turns, a second each.</summary>
public sealed class FSMTest : Component
{
    protected override void OnStart()
    {
        var machine = Life.Add(new StateMachine(autoExecute: true));
        State idle = null!;
        var custom = machine.CreateState(
            static () => Log.Info("enter customState"), PassOnTo(() => idle), static () => Log.Info("exit customState"),
            log: true);
        var move = machine.CreateState(PassOnTo(() => custom), "TestFsm MoveState", log: true);
        idle = machine.CreateState(PassOnTo(() => move), "TestFsm IdleState", log: true);
        machine.ChangeState(idle);

        Action<float> PassOnTo(Func<State> next) => seconds =>
        {
            if (seconds > 1)
                machine.ChangeState(next());
        };
    }
}

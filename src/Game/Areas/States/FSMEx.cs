/*
 * Turns plain actions into states, so that a caller needs no State subclass of its own. The
 * shorter overloads pass null for the actions they lack, and a null action is skipped. CreateState
 * does not enter the new state; that takes a call to StateMachine.ChangeState.
 */
namespace Kelvory.Game.Areas.States;

/// <summary>Makes states out of actions. The action of each frame is given the seconds spent in the state.</summary>
public static class FSMEx
{
    public static InnerState CreateState(this StateMachine fsm, Action? OnEnter, Action<float>? OnExecute,
        Action? OnExit, string customName = "", bool log = false) =>
        new(OnExecute, OnEnter, OnExit) { name = customName, log = log };

    public static InnerState CreateState(this StateMachine fsm, Action? OnEnter, Action<float>? OnExecute,
        string customName = "", bool log = false) => fsm.CreateState(OnEnter, OnExecute, null, customName, log);

    public static InnerState CreateState(this StateMachine fsm, Action<float>? OnExecute,
        string customName = "", bool log = false) => fsm.CreateState(null, OnExecute, null, customName, log);

    public sealed class InnerState(Action<float>? OnExecute, Action? OnEnter = null, Action? OnExit = null) : State
    {
        public override void Enter()
        {
            base.Enter();
            if (log)
                Log(name + "   enter");
            OnEnter?.Invoke();
        }

        public override void Execute()
        {
            // Adds the frame first, so the first call gets one frame's time, not 0.
            base.Execute();
            OnExecute?.Invoke(timer);
        }

        public override void Exit()
        {
            // Resets the timer first, so OnExit reads 0 and not the time spent.
            base.Exit();
            if (log)
                Log(name + "   exit");
            OnExit?.Invoke();
        }
    }
}

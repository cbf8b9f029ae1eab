using Kelvory.Engine.Animation;
using Kelvory.Engine.Input;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Tries out a saucer that brings a chest. The key A calls it.</summary>
public sealed class UFOAnimationEffect : Preview
{
    public Figure UFO = null!;
    public SceneObject UFO_startPoint = null!;
    public SceneObject UFO_endPoint = null!;
    public SceneObject chest = null!;
    public SceneObject chestEffect = null!;
    public SceneObject Chest_prevPoint = null!;
    public float UFO_moveSpeed = 1;
    public float Chest_moveSpeed = 1;

    /// <summary>Played once on arrival. Its cue shows the chest.</summary>
    public string unloadAnimation = "StandStill";

    public enum State
    {
        Idle,
        Come,
        PutDownTheChest,
        Leave,
    }

    public State state { get; private set; }

    public void AnimtionComplete() => chest.Active = true;

    public void HideChest() => chest.Active = false;

    protected override void OnStart()
    {
        UFO.Cued += _ => AnimtionComplete();
        Enter(State.Idle, Idle);
    }

    protected override void OnUpdate()
    {
        if (Keyboard.WasPressed(Key.A))
        {
            HideChest();
            chest.Position = UFO_endPoint.Position;
            Enter(State.Come, "Walk");
        }

        switch (state)
        {
            case State.Come when Approach(UFO.Object, UFO_endPoint.Position, UFO_moveSpeed):
                Enter(State.PutDownTheChest, unloadAnimation);
                After(2, () => chestEffect.Active = true);
                After(3, () => Enter(State.Leave, "Walk"));
                break;
            case State.PutDownTheChest when chest.Active:
                Approach(chest, Chest_prevPoint.Position, Chest_moveSpeed);
                break;
            case State.Leave when Approach(UFO.Object, UFO_startPoint.Position, UFO_moveSpeed):
                Enter(State.Idle, Idle);
                break;
        }
    }

    private void Enter(State next, string animation)
    {
        state = next;
        UFO.Object.Active = next != State.Idle;
        UFO.Play(animation, loop: next != State.PutDownTheChest);
    }
}

using Kelvory.Engine.Animation;
using Kelvory.Game.BaseMap.Paths;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>The flying courier, who comes with new offers and leaves when the order is over.</summary>
public sealed class IndentViewPlane : Component
{
    private const float Speed = 3;

    private NodePathMover? mover;
    private IndentState lastState;

    /// <summary>It has come, or is on its way in.</summary>
    private bool isHere;

    /// <summary>Its visible part; hidden while it is away.</summary>
    public required SceneObject Body { get; init; }

    /// <summary>Null for a courier that is a plain sprite.</summary>
    public Figure? anim { get; init; }

    public required List<SceneObject> comingPaths { get; init; }

    public required List<SceneObject> leavingPaths { get; init; }

    protected override void OnUpdate()
    {
        if (CurrentState() != lastState)
        {
            lastState = CurrentState();
            bool isWanted = lastState is IndentState.CanReceive or IndentState.Property or IndentState.Battling;
            if (isWanted != isHere)
                Fly(isWanted);
        }

        if (mover?.Update(Clocks.FrameTime) != true)
            return;
        mover = null;
        Body.Active = isHere;
        anim?.Play("Idle", loop: true);
        Face(leavingPaths[1]);
    }

    private void Fly(bool comes)
    {
        var path = comes ? comingPaths : leavingPaths;
        (isHere, Body.Active) = (comes, true);
        mover = new NodePathMover(Object, [.. path.Select(point => point.Position)], Speed);
        anim?.Play("Walk", loop: true);
        Face(path[^1]);
    }

    private void Face(SceneObject point) =>
        Object.LocalScale = new Vector2(point.Position.X < Object.Position.X ? -1 : 1, 1);
}

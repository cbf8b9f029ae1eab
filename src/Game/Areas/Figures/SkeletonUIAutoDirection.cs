namespace Kelvory.Game.Areas.Figures;

/// <summary>Turns a figure in a window. Movement of its root is ignored.</summary>
public sealed class SkeletonUIAutoDirection : SkeletonAutoDirection
{
    [Optional] public SceneObject? root;

    protected override Vector2 Place => Object.Position - (root?.Position ?? Vector2.Zero);
}

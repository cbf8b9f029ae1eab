namespace Kelvory.Game.Areas.Figures;

/// <summary>Turns a figure in a window. Being carried along with its root is no move of its own.</summary>
public sealed class SkeletonUIAutoDirection : SkeletonAutoDirection
{
    [Optional] public SceneObject? root;

    protected override Vector2 Place => Object.Position - (root?.Position ?? Vector2.Zero);
}

/*
 * Holds optional marker objects of a station, with its own object standing in for a missing
 * center.
 */
namespace Kelvory.Game.Areas.Scenery;

/// <summary>Named points of a station.</summary>
public sealed class Anchor : Component
{
    [Optional] public SceneObject? center;
    [Optional] public SceneObject? head;
    [Optional] public SceneObject? effect;

    public Vector2 center_pos => (center ?? Object).Position;
}

namespace Kelvory.Game.Progression.Hints;

/// <summary>A tapping hand whose tip is at its object's position. It takes no clicks.</summary>
public sealed class PointingFinger : Component
{
    /// <summary>
    /// Below this height a hand under the position would cover the bottom bar or leave the screen, so it points down.
    /// </summary>
    private const float LowestFromBelow = 270;

    public SceneObject fromBelow = null!;
    public SceneObject fromAbove = null!;

    /// <summary>Shows the hand at a position on the screen.</summary>
    public void PointAt(Vector2 position)
    {
        (Object.Position, Object.Active) = (position, true);
        fromBelow.Active = position.Y >= LowestFromBelow;
        fromAbove.Active = !fromBelow.Active;
    }
}

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>Moves that the figures of all mock fights share.</summary>
public static class StageMoves
{
    /// <summary>A step towards a position, but not beyond it.</summary>
    public static Vector2 Towards(this Vector2 from, Vector2 to, float step)
    {
        float distance = Vector2.Distance(from, to);
        return distance <= step ? to : Vector2.Lerp(from, to, step / distance);
    }

    /// <summary>Flashes it red to show a hit.</summary>
    public static void FlashRed(this Drawable target, float seconds = .1f)
    {
        target.Color = Color.Red;
        TimelineTool.DelayRun(seconds, () => target.Color = Color.White).SetId(target);
    }
}

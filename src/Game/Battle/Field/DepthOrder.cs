using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Field;

/// <summary>Draws what stands lower on the screen in front of what stands higher.</summary>
internal static class DepthOrder
{
    /// <summary>The height of a soldier: one who stands further below a hero does not reach up to him.</summary>
    private const float SoldierHeight = 70;

    /// <summary>Sorts the children by height. It is stable, and cheap when they are nearly in order.</summary>
    /// <param name="parent">Holds the units.</param>
    /// <param name="inFight">
    /// No soldier is drawn over a hero, whom the crowd would hide otherwise, and no skill effect over any unit.
    /// </param>
    public static void Sort(SceneObject parent, bool inFight = false)
    {
        var children = parent.Children;
        for (int next = 1; next < children.Count; next++)
        {
            float height = HeightOf(children[next]);
            int index = next;
            while (index > 0 && HeightOf(children[index - 1]) < height)
                index--;
            if (index != next)
                children[next].SiblingIndex = index;
        }

        float HeightOf(SceneObject child) => !inFight ? child.LocalPosition.Y : child.Get<Fighter_control>() switch
        {
            null => float.PositiveInfinity,
            { data.isHero: true } => child.LocalPosition.Y - SoldierHeight,
            _ => child.LocalPosition.Y,
        };
    }
}

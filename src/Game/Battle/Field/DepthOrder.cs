namespace Kelvory.Game.Battle.Field;

/// <summary>Draws what stands lower on the screen in front of what stands higher.</summary>
internal static class DepthOrder
{
    /// <summary>Sorts the children by height. It is stable, and cheap when they are nearly in order.</summary>
    public static void Sort(SceneObject parent)
    {
        var children = parent.Children;
        for (int next = 1; next < children.Count; next++)
        {
            float height = children[next].LocalPosition.Y;
            int index = next;
            while (index > 0 && children[index - 1].LocalPosition.Y < height)
                index--;
            if (index != next)
                children[next].SiblingIndex = index;
        }
    }
}

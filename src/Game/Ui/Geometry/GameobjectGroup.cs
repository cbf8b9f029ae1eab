namespace Kelvory.Game.Ui.Geometry;

/// <summary>A set of objects that can be searched by position.</summary>
public sealed class GameobjectGroup
{
    private const float Reach = 9999;

    private readonly List<SceneObject> members = [];

    public void Add(SceneObject member) => members.Add(member);

    public void Remvoe(SceneObject member) => members.Remove(member);

    /// <summary>The first member within reach that still exists, in the order of adding.</summary>
    public bool Nearest(Vector2 position, out SceneObject? result) =>
        (result = members.Find(one => one.Exists() && Vector2.Distance(one.Position, position) < Reach)) != null;
}

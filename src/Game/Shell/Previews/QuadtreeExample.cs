using Kelvory.Engine.Input;
using Kelvory.Game.Core.Geometry;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Shows a quadtree at work: a click puts a thing on the map, or with Delete takes it away.</summary>
public sealed class QuadtreeExample : Drawable
{
    private const float Radius = .5f;
    private const float HalfLine = .02f;

    public SceneObject objectPrefab = null!;

    private readonly Quadtree<SceneObject> tree = new(5, 5, -5, -5, 3, 1, static one => one.LocalPosition);

    public override void Draw(Painter painter) => tree.DrawField((from, to) =>
        painter.Draw(null, new Rect(Vector2.Min(from, to), Vector2.Max(from, to)).Grown(HalfLine), Color));

    protected override void OnUpdate()
    {
        if (Pointer.WasReleased && Camera.Main is { } camera)
        {
            var place = Object.ToLocal(camera.ToMap(Pointer.Position));
            if (Keyboard.IsHeld(Key.Delete))
                tree.CheckCollision(place, 0).ForEach(TakeAway);
            else
                Put(place);
        }

        tree.Update();
    }

    private void Put(Vector2 place)
    {
        var thing = objectPrefab.Copy(Object).Show(true);
        thing.LocalPosition = place;
        tree.Add(thing, Radius);
    }

    private void TakeAway(SceneObject thing)
    {
        tree.Remove(thing);
        thing.Destroy();
    }
}

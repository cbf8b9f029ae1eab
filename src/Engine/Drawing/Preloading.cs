using Kelvory.Engine.Drawing.Batching;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// Loads the pictures of objects that are about to be shown, on other threads. Without it a large picture is decoded in
/// the frame that first draws it.
/// </summary>
public static class Preloading
{
    /// <summary>An object is searched more than once, because code may still choose its sprites.</summary>
    private const int Searches = 3;

    private static readonly List<Request> Requests = [];

    static Preloading() => Loop.Restarted += Requests.Clear;

    /// <summary>
    /// Loads what the object shows during the next frames, and keeps it while the life lasts. The object itself may be
    /// inactive; inactive objects below it are left out.
    /// </summary>
    public static void Start(SceneObject root, Life life)
    {
        var request = new Request(root, life);
        Requests.Add(request);
        life.OnEnd(() => Requests.Remove(request));
    }

    /// <summary>Runs before each picture that is drawn on a GPU.</summary>
    internal static void Update()
    {
        foreach (var request in Requests)
            request.Search();
    }

    private sealed class Request(SceneObject root, Life life)
    {
        private readonly HashSet<Texture> held = [];
        private int searchesLeft = Searches;

        public void Search()
        {
            if (searchesLeft == 0)
                return;
            searchesLeft--;
            var drawables = root.Components.OfType<Drawable>().ToList();
            foreach (var child in root.Children)
                child.Collect(drawables, hidden: false);
            foreach (var sprite in drawables.SelectMany(drawable => drawable.UsedSprites))
            {
                if (sprite.Texture.Address != null && held.Add(sprite.Texture))
                    sprite.Texture.Hold(life);
            }
        }
    }
}

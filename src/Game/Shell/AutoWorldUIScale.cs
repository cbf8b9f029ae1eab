namespace Kelvory.Game.Shell;

/// <summary>Scales labels on the map along with the camera, so that they keep their size on the screen.</summary>
public sealed class AutoWorldUIScale
{
    private const float NormalScale = .01f;

    private readonly List<SceneObject> targets = [];

    public void Add(SceneObject target)
    {
        if (!targets.Contains(target))
            targets.Add(target);
    }

    public void Remove(SceneObject target) => targets.Remove(target);

    public void Rescale()
    {
        if (Camera.Main is not { } camera)
            return;
        var scale = new Vector2(camera.Size / Camera.NormalSize * NormalScale);
        for (int i = targets.Count - 1; i >= 0; i--)
        {
            if (targets[i].IsDestroyed)
                targets.RemoveAt(i);
            else if (targets[i].Active && targets[i].LocalScale != scale)
                targets[i].LocalScale = scale;
        }
    }
}

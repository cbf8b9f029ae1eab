namespace Kelvory.Game.Home.Labels;

/// <summary>Keeps labels over targets that move, for owners that have no frame step of their own.</summary>
public sealed class HeadUIFollowTrusteeship : SingleTon<HeadUIFollowTrusteeship>
{
    private readonly List<Data> all = [];

    /// <summary>The label follows until it or its target is gone.</summary>
    public void Registor(HeadUIBase ui, SceneObject followTarget, Vector2 followOffset) =>
        all.Add(new Data(ui, followTarget, followOffset));

    protected override void Init() => Updater.Add(_ => FollowAll());

    private void FollowAll()
    {
        for (int i = all.Count - 1; i >= 0; i--)
        {
            var (ui, target, offset) = all[i];
            if (ui.go.Exists() && target.Exists())
                ui.Follow(target, offset);
            else
                all.RemoveAt(i);
        }
    }

    private readonly record struct Data(HeadUIBase ui, SceneObject target, Vector2 offset);
}

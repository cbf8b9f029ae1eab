using Kelvory.Game.Areas;

namespace Kelvory.Game.Home.Labels;

/// <summary>The label of an area: over the sign of a building site, and clear of the roof once it is built.</summary>
public sealed class AreaHeadUI : HeadUIBase<Area>
{
    private static readonly Vector2 OverSign = new(0, .5f);

    public AreaHeadContent content { get; private set; } = null!;

    public override void Init(SceneObject template, SceneObject? parent = null)
    {
        base.Init(template, parent);
        content = go!.Get<AreaHeadContent>()!;
        AutoScale();
    }

    public override void RefreshView(Area target)
    {
        if (target is { Rank: > 0, View.roof: { } roof })
            Follow(roof);
        else
            Follow(target.center, OverSign);
        if (!IsShow())
            return;
        go!.Get<AreaTap>()!.Area = target;
        content.RefreshView(target);
    }

    /// <summary>
    /// Scales halfway with the zoom. At a fixed size on the map the label would be unreadable when zoomed out; at a
    /// fixed size on the screen it would overlap its neighbours.
    /// </summary>
    public void AutoScale()
    {
        if (go.Exists() && Camera.Main is { } camera)
            go.LocalScale = new Vector2(MapScale * MathF.Sqrt(camera.Size / Camera.NormalSize));
    }
}

/*
 * Places one point on the map and opens its details on a click. SetData stores the point and its
 * team and draws what stays the same until the next call. OnUpdate switches the two activity tags,
 * because a team arrives by the clock and not by an event.
 */
using Kelvory.Game.Shell;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>A point on the map, with what its team is doing there or has brought home.</summary>
public sealed class ExplorationPointItem : UIBase
{
    private const float PopSeconds = .4f;

    [Node(".")] public Button button = null!;
    public Image qualityImg = null!;
    public Image icon = null!;
    public ResultTags result = new();
    public SceneObject battlingTag = null!;

    /// <summary>Shown while a team gathers here.</summary>
    public SceneObject caijingTag = null!;

    private Working? team;

    public Point? data { get; private set; }

    public void SetData(Point data, Working? team, bool isNew)
    {
        (this.data, this.team) = (data, team);
        Object.LocalPosition = new Vector2(data.x, data.y);
        (qualityImg.Sprite, icon.Sprite) = (PointLooks.QualityMark(data.Row().Quality), PointLooks.Sign(data));
        result.Show(team);
        button.SetListener(() => ExplorationPointDetailContent.Open(data));
        if (!isNew)
            return;
        // Completing an unfinished pop first restores the full scale, which the new tween grows
        // back to; cut off halfway, it would leave the item too small.
        this.KillTweens(complete: true);
        this.ScaleTo(0, PopSeconds).From().Ease(Ease.OutBack).OnRealTime();
    }

    protected override void OnUpdate()
    {
        bool isVisited = team != null
            && GameApp.GetSystem<ExplorationSystem>().MarchOf(team).Stage == March.Phase.AtPoint;
        caijingTag.Active = isVisited && data!.Kind() == ExTy.NotBattle;
        // A visit that is not gathering counts as a fight, so at most one of the two tags is on.
        battlingTag.Active = isVisited && !caijingTag.Active;
    }
}

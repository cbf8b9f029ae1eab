using Kelvory.Engine.Animation;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Shell;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>A team on the map: its first hero walks between the camp and the point.</summary>
public sealed class ExplorationTeamItem : UIBase
{
    /// <summary>The share of the way that stays free at each end, for the camp and for the point's mark.</summary>
    private const float Margin = .1f;

    public Figure skeleton = null!;

    private Working? working;
    private Vector2 target;
    private long second;
    private double secondBegan;

    public void SetData(Working working, Point point)
    {
        (this.working, target) = (working, new Vector2(point.x, point.y));
        skeleton.Skeleton = HeroLooks.Skeleton(working.instructorIds[0]);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (working == null)
            return;
        var march = GameApp.GetSystem<ExplorationSystem>().MarchOf(working);
        // The game clock counts whole seconds; the figure also moves between them.
        if (march.Now != second)
            (second, secondBegan) = (march.Now, Clocks.RealNow);
        double between = Math.Min(1, Clocks.RealNow - secondBegan);
        // The result is decided only when the last second before it has passed, so the way back begins and ends a
        // second late.
        if (working.isBack)
            between--;
        float done = Math.Clamp(march.Progress + (float)between / Math.Max(1, working.onceTime), 0, 1);
        Object.LocalPosition = target * float.Lerp(Margin, 1 - Margin, working.isBack ? 1 - done : done);
        Object.LocalScale = new Vector2(target.X < 0 != working.isBack ? -1 : 1, 1);
        string motion = march.IsWalking ? "Walk" : "Attack";
        if (skeleton.Animation != motion)
            skeleton.Animation = motion;
    }
}

/*
 * Products enter through ProductEnter, which registers them and has them carried inside; when that
 * ends, UpdateOuterPatrols chooses anew who is outside. Patrol, called from UpdateFunc, then moves
 * each chosen product by one step per frame. Its PatrolData alternates between walking to a
 * scattered point and standing still for a while.
 */
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.Kinds;

// Products in the barracks: they walk in, and some of those in stock stroll about in front of it.
public sealed partial class AreaBarrack
{
    private const int PatrollersPerLine = 3;

    private readonly List<int> enterInnerMovingIds = [];
    private readonly Dictionary<int, PatrolData> patrolDatas = [];

    /// <summary>The products that stroll about outside.</summary>
    public List<int> inOuterIds { get; } = [];

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        UpdateOuterPatrols();
    }

    public override void Coming(int productId)
    {
    }

    public override int ProductEnter(int productId, float progress)
    {
        BarrackNewUtil.Enter(productId);
        // Shares the timer of the dispatch: each arrival holds back the next soldier for the ship
        // by a second.
        timer = 1;
        enterInnerMovingIds.Add(productId);
        Carry(productId, Places?.innerEnterPoint ?? center, () =>
        {
            enterInnerMovingIds.Remove(productId);
            UpdateOuterPatrols();
            RefreshHeadUI();
        });
        return 0;
    }

    /// <summary>Updates which products are outside. New ones come out of the door.</summary>
    public void UpdateOuterPatrols()
    {
        List<int> before = [.. inOuterIds];
        inOuterIds.Clear();
        foreach (var line in Enum.GetValues<SoldierType>())
        {
            if (BarrackNewUtil.TryGetCount(line, PatrollersPerLine, out var productIds))
                inOuterIds.AddRange(productIds);
        }

        // Only newcomers are placed at the exit; those who were already outside stay where they
        // are and stroll on.
        foreach (int productId in inOuterIds.Except(before))
            Home.GetProduct(productId).Object.Position = (Places?.innerExitPoint ?? center).Position;
    }

    private void Patrol()
    {
        if (Places?.patrolPoints is not { Count: > 0 } points)
            return;
        foreach (int productId in inOuterIds)
        {
            if (!patrolDatas.TryGetValue(productId, out var patrol))
                patrolDatas[productId] = patrol = new PatrolData { point_index = Chance.Range(0, points.Count) };
            patrol.Step(Home.GetProduct(productId), points);
        }
    }

    private sealed class PatrolData
    {
        private const float Speed = 1;
        private const float Scatter = .5f;

        public int point_index;

        private Vector2 point_offset;
        private float idle_timer;

        public void Step(Product soldier, List<SceneObject> points)
        {
            idle_timer -= Clocks.FrameTime;
            if (idle_timer <= 0)
                Walk(soldier.Object, points);
            // Set after the walk, so that a soldier who arrives in this frame already counts as
            // idle.
            soldier.state.Value = idle_timer > 0 ? Product.State.Idle : Product.State.Moving;
        }

        private void Walk(SceneObject soldier, List<SceneObject> points)
        {
            var target = points[point_index].Position + point_offset;
            float distance = Vector2.Distance(soldier.Position, target), step = Speed * Clocks.FrameTime;
            soldier.Position = soldier.Position.Towards(target, step);
            // The distance was measured before the step, so less than one step is left here. At
            // .02 seconds a frame the step is .02: from .05 away he walks on, from .03 he has
            // arrived.
            if (distance >= 2 * step)
                return;
            point_index = Chance.Range(0, points.Count);
            var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
            // The square root spreads the points evenly over a disc of radius .5 instead of
            // crowding them at its centre: a random .25 gives the distance .25, and a quarter of
            // the disc lies within that.
            point_offset = new Vector2(cos, sin) * MathF.Sqrt(Chance.Value) * Scatter;
            idle_timer = Chance.Range(1f, 5f);
        }
    }
}

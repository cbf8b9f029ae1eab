/*
 * Copies and destroys walkers for ten thousand frames and checks that memory, tweens, waits and
 * colliders do not pile up. Walker builds the model with a figure, particles, a behaviour tree and
 * physics, and Live starts endless work on each copy. That work can end only with the walker, so
 * anything that outlives it shows in the final counts.
 */
using Kelvory.Engine.Animation;
using Kelvory.Engine.Behaviour;
using Kelvory.Engine.Physics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;

namespace Kelvory.Engine.Tests;

public class SoakTests : LoopTest
{
    [Fact]
    public void Ten_thousand_frames_of_coming_and_going_leave_nothing_behind()
    {
        var map = Stage.Add(new SceneObject("map"));
        var model = Walker();
        // The first thousand frames fill caches and pools, so that the measurement afterwards sees
        // only growth that goes on.
        Churn(1000);
        long before = GC.GetTotalMemory(forceFullCollection: true);
        Churn(9000);
        // Memory may shrink by any amount but grow by no more than 100,000 bytes over 9000
        // walkers, about 11 bytes each.
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - before, long.MinValue, 100_000);
        map.DestroyChildren();
        Frames(2);
        Assert.Equal((0, 0), (Tweens.Count, Wait.Count));
        Assert.Empty(Overlaps.Circle(default, 1e6f));

        void Churn(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                Live(model.Copy(map)).Forget();
                // Above ten walkers one is picked at random, so they leave at different ages, some
                // of them in the middle of their first move.
                if (map.Children.Count > 10)
                    map.Children[Chance.Range(0, map.Children.Count)].Destroy();
                Frames(1);
            }
        }
    }

    private static SceneObject Walker()
    {
        var walker = new SceneObject("walker");
        walker.Add<Figure>().Skeleton = "age2_zs";
        walker.Add<Particles>().Emitter = "dust";
        walker.Add<BehaviourTree>().Plan = new BehaviourPlan(() => Tasks.Repeat(Tasks.Pause(.1f)));
        walker.Add<CircleCollider>();
        walker.Add<Body>();
        new SceneObject("senses", walker).Add<CircleCollider>().IsTrigger = true;
        return walker;
    }

    private static async Task Live(SceneObject walker)
    {
        walker.Get<Figure>()!.Play("Walk");
        walker.Get<BehaviourTree>()!.Start();
        _ = walker.Sequence().Append(walker.ScaleTo(2, .1f)).Append(walker.PunchRotation(10, .1f)).Forever();
        await walker.MoveXTo(5, .1f);
        // The condition never holds, so this wait ends only when the walker's use does.
        await Wait.Until(() => false, walker.Use);
    }
}

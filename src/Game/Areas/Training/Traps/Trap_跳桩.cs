/*
 * Builds one timeline that carries a runner over the stumps, with a step for each pair of
 * neighbours. The station's own speed is zero for the sum of all hops. The last step restores the
 * animation speed and reports the distance covered to the station.
 */
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Stations;

namespace Kelvory.Game.Areas.Training.Traps;

/// <summary>Stumps to hop over on one leg.</summary>
public sealed class Trap_跳桩 : Training_Trap
{
    private const float HopSeconds = .67f;
    private const float UsualSpeed = 3;

    /// <summary>In the order of the hops.</summary>
    public List<SceneObject> poss = [];

    /// <summary>Takes a station's runner from stump to stump, while his own running waits.</summary>
    public void JumpFunc(Machine_Warrior2 w2)
    {
        if (w2.pmono is not { } runner)
            return;
        var (anim, start) = (runner.Object.GetBelow<IAnimBridge>(), runner.Object.Position);
        var timeline = TimelineTool.CreateTimeline().SetId(this).SetId(runner.Object);
        float time = 0, speed = w2.moveSpeed > 0 ? w2.moveSpeed : UsualSpeed;
        foreach (var (from, to) in poss.Zip(poss.Skip(1)))
        {
            // Stumps 1.5 apart at speed 3 take .5 seconds, so the animation plays at .67 / .5 =
            // 1.34 times its speed.
            float seconds = Vector2.Distance(from.Position, to.Position) / speed;
            timeline.Add(time, () =>
            {
                // From the second hop on the state is already Jump_SingleLeg; going through Idle
                // makes each hop a change of value.
                runner.state.Value = Product.State.Idle;
                runner.state.Value = Product.State.Jump_SingleLeg;
                anim?.SetPlaySpeed(HopSeconds / seconds);
                runner.MoveTo(to.Position, seconds).Ease(Ease.OutCubic);
            });
            time += seconds;
        }

        timeline.Add(time, () =>
        {
            anim?.SetPlaySpeed(1);
            w2.LeftDistanceReduce(Vector2.Distance(start, runner.Object.Position));
        });
        w2.SetCustomSpeed(0, time, revivi: true).Forget();
    }
}

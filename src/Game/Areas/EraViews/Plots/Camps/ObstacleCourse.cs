using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Traps;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Warriors run past punching posts, over spikes and from step to step.</summary>
internal sealed class ObstacleCourse : Camp<FactoryView.WarriarTrainingConfig2>
{
    /// <summary>The offset from a post to where its fist lands; the runners' distance is measured from there.</summary>
    private static readonly Vector2 Punch = new(.55f, 0);

    private static readonly Vector2 Slide = new(.8f, -.4f);

    protected override void Finish(FactoryView.WarriarTrainingConfig2 config)
    {
        config.move_paths = Points("move_paths");
        foreach (var place in PropPlaces("gear_post"))
        {
            var trap = Model.Mark("post", place + Punch);
            config.traps.Add(trap.With(new Trap_推手
            {
                skeleton = trap.Figure("gear_post", -Punch),
                attack_timer = config.traps.Count * .9f,
            }));
        }

        string spikes = PropOfKind("spikes"), step = PropOfKind("step");
        foreach (var place in PropPlaces(spikes))
        {
            var trap = Model.Mark("spikes", place);
            config.traps.Add(trap.With(new Trap_躲地刺
            {
                trap = trap.Picture(spikes, order: MapOrder.OnFloor).Object,
                trapStartPoint = trap.Mark("start"),
                TrapEndPoint = trap.Mark("end", Slide),
            }));
        }

        var piles = Model.Mark("piles");
        config.traps.Add(piles.With(new Trap_跳桩
        {
            poss = [.. PropPlaces(step).Select(at => piles.Picture(step, at, MapOrder.OnFloor).Object)],
        }));
    }

    /// <summary>The name of this era's prop of a kind, such as "iron_spikes" for "spikes".</summary>
    private string PropOfKind(string kind) =>
        Plan.Props.Keys.FirstOrDefault(name => name.EndsWith($"_{kind}", StringComparison.Ordinal))
        ?? throw Lacks(kind);
}

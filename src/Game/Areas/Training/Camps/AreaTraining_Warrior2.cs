/*
 * Runs the obstacle traps of a course. SetView takes the traps and the positions of the path
 * points from the view; each frame UpdateFunc activates the traps, advances the running ones and
 * applies them to the stations at work. Until a fitting view is set, both lists are empty and no
 * trap runs.
 */
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Traps;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The warriors' obstacle course, whose traps run from its first rank on.</summary>
public sealed class AreaTraining_Warrior2 : AreaTraining
{
    private List<Training_Trap> traps = [];

    /// <summary>The points of the course.</summary>
    public IReadOnlyList<Vector2> paths { get; private set; } = [];

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        if (View is FactoryView.WarriarTrainingConfig2 course)
            (traps, paths) = (course.traps, course.move_paths.ConvertAll(point => point.Position));
        else
            ReportWrongView();
    }

    public override void UpdateFunc()
    {
        base.UpdateFunc();
        foreach (var trap in traps)
        {
            trap.Object.Active = true;
            if (!trap.IsRunning)
                continue;
            // Stays outside the station loop, or three stations would advance the trap three times
            // a frame.
            trap.UpdateAnim();
            foreach (var station in Stations)
            {
                if (station.state.Value == MachineBase.State.Working)
                    trap.UpdateFunc(station);
            }
        }
    }
}

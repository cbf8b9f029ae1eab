/*
 * Decides what a walker does at the way point he has reached. Step hands the point to Pass; if he
 * may go on, it asks for the next target, and at the end of the path it tries the next status.
 * Where he must stop, Pass sends the tree an event, after writing any variables the waiting task
 * reads.
 */
using Kelvory.Engine.Behaviour;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.BaseMap.Paths;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;
using static Kelvory.Game.BaseMap.Paths.MapMoveNode;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>
/// Handles the way point just reached. Succeeds when there is a next one to go to; fails when the walker must wait
/// here, and at the end of the path.
/// </summary>
public sealed class BE_conditional_Map_think : WalkerTask
{
    private const float CourseSpeed = 2;
    private const float LastMoment = .01f;

    private E_study_pos Position => GetStudyPosBy_status(mapPerson.status);

    protected override Outcome Step()
    {
        // The way point is handled later: if he passed the end of the course while stunned, his slot would never be
        // freed.
        if (mapPerson.inZs2_trapTime > 0)
            return Outcome.Running;
        // The target stays the same while he waits, so this point comes up again when the task
        // next runs.
        if (mapPerson.MoveTarget is { } point && !Pass(point))
            return Outcome.Failure;
        if (mapPerson.SetNextMoveTarget())
            return Outcome.Success;
        mapPerson.TryNextStatus();
        return Outcome.Failure;
    }

    private static string? AnimationOf(E_point kind) => kind switch
    {
        E_point.act_jump => "Jump",
        E_point.act_run => "Run",
        E_point.act_drink => "Drink",
        E_point.act_read => "ReadBook",
        E_point.act_study => "Idle_noAemed",
        E_point.act_juzhong => "JuZhong",
        _ => null,
    };

    /// <summary>Returns whether he may walk on.</summary>
    private bool Pass(MapMoveNode point)
    {
        if (point.改变层级)
            mapPerson.SetOrder(point.newOrder);
        if (AnimationOf(point.PointType) is { } animation)
        {
            // Keeps BE_action_Map_moveTowards from playing "Walk" over this animation on the way
            // to the next point.
            mapPerson.inZs2_act = true;
            mapPerson.Play(animation, loop: point.PointType != E_point.act_jump);
            return true;
        }

        // A tag he already carries lets him pass. This is how he gets away from a point that
        // stopped him before, without its commands being sent twice.
        if (point.PointType == E_point.road || mapPerson.HasTag(point.Tag))
            return true;
        mapPerson.AddTag(point.Tag);
        switch (point.PointType)
        {
            case E_point.dispense:
                GameApp.SendCommand(new Command_map_dispenseSequence
                {
                    mapPersonControl = mapPerson,
                    fenpeiSequence = GetSequenceBy_status(mapPerson.status),
                });
                return true;
            case E_point.study:
                ReachDesk(point);
                return false;
            // He stops at his own place in the queue and walks past the others. At place 3 he
            // waits for place 2 to become free.
            case var _ when point.IsInQueue && point.GetSequenceNum() == mapPerson.wait_stay_sequence:
                Tree.Variable<int>(WalkerPlan.SequenceIndex).Value = point.GetSequenceNum() - 1;
                Tree.Send(WalkerPlan.WaitSequence);
                return false;
            case E_point.training:
                StartTraining(point.training_index);
                Tree.Send(WalkerPlan.WaitTrainingEnd);
                GameApp.SendCommand(new Command_map_showTrainingAnimation
                {
                    studyPos = Position,
                    moveNode = point,
                    mapPerson = mapPerson,
                });
                return false;
            case E_point.training_move:
                // A larger ratio slows him down: 2 gives a speed of 1, and .5 gives 4.
                mapPerson.moveSpeed = CourseSpeed / training_speedRadio;
                StartTraining(mapPerson.temp_training_index);
                return true;
            case E_point.training_move_end:
                mapPerson.ResetMoveSpeed();
                mapPerson.inZs2_act = false;
                Tree.Send(WalkerPlan.WaitTrainingEnd);
                // On the course the path determines the end, not the clock: cutting the time left
                // to .01 seconds ends the wait almost at once.
                Map.SetPersonStudyTime(mapPerson, LastMoment);
                return false;
            default:
                return true;
        }
    }

    private void ReachDesk(MapMoveNode desk)
    {
        var position = mapPerson.temp_study_type = Position;
        if (position == E_study_pos.酒吧)
            mapPerson.LeaveDesk();
        // Both variables must be written before the event is sent, since the tasks it leads to
        // read them as they begin.
        Tree.Variable<E_study_pos>(WalkerPlan.StudyPos).Value = position;
        Tree.Variable<float>(WalkerPlan.StudyEndWaitTime).Value = desk.studyEndWaitTime;
        Tree.Send(StudyPlace.At(position) != null ? WalkerPlan.WalkStudy : WalkerPlan.Study);
    }

    /// <summary>He took his slot at the door; the station only determines where the training is shown.</summary>
    private void StartTraining(int station) => GameApp.SendCommand(
        new Command_map_studyAtPos { studyPos = Position, trainingIndex = station, mapPerson = mapPerson });
}

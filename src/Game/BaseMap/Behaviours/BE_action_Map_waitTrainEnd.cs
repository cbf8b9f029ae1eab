/*
 * Lets the walker train until his time is over, then reports the end and releases him from slot
 * and exercise.
 */
using Kelvory.Engine.Behaviour;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Trains until the time is over, pays, and frees the slot.</summary>
public sealed class BE_action_Map_waitTrainEnd : WalkerTask
{
    protected override Outcome Step()
    {
        if (!IsWorkDone())
            return Outcome.Running;
        GameApp.SendCommand(
            new Command_map_trainingEnd { studyPos = mapPerson.temp_training_type, mapPerson = mapPerson });
        mapPerson.LeaveSlot();
        // Lets BE_action_Map_moveTowards play "Walk" again.
        mapPerson.inZs2_act = false;
        return Outcome.Success;
    }
}

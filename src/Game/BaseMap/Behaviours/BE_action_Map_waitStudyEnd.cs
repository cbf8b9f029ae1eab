/*
 * Sends the start command when the task begins, keeps the walker standing until his work is done,
 * and then sends the matching end command.
 */
using Kelvory.Engine.Behaviour;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Stands at a desk for as long as its work takes.</summary>
public sealed class BE_action_Map_waitStudyEnd : WalkerTask
{
    /// <summary>
    /// Needs temp_study_type, which BE_conditional_Map_think sets on reaching a desk.
    /// </summary>
    protected override void Begin() =>
        GameApp.SendCommand(new Command_map_studyAtPos { studyPos = mapPerson.temp_study_type, mapPerson = mapPerson });

    protected override Outcome Step()
    {
        if (!IsWorkDone())
            return StandAndWait();
        GameApp.SendCommand(
            new Command_map_studyEndAtPos { studyPos = mapPerson.temp_study_type, mapPerson = mapPerson });
        return Outcome.Success;
    }
}

/*
 * Tries at each step to admit the walker and keeps him standing until that succeeds; desks without
 * a limit let him through at once.
 */
using Kelvory.Engine.Behaviour;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Waits at a desk until there is room for one more: on the map, or in the barracks.</summary>
public sealed class BE_action_Map_waitStudyStart_numLimit : WalkerTask
{
    /// <summary>
    /// The guard itself tries to enter the barracks: if he gets in, it is false and the last arm
    /// returns success.
    /// </summary>
    protected override Outcome Step() => mapPerson.temp_study_type switch
    {
        E_study_pos.招募 => Enlist(),
        E_study_pos.战士兵营 or E_study_pos.射手兵营 or E_study_pos.盾兵兵营
            when !TryEnterBarracks(mapPerson) => StandAndWait(),
        _ => Outcome.Success,
    };

    private Outcome Enlist()
    {
        if (s_checkSceneCanEnter())
        {
            // Counted before the event is sent, so that its receivers can read the new number.
            person_SceneNum++;
            GameApp.SendEvent<AreaRecruit.Event_flushPersonNumShow>();
            return Outcome.Success;
        }

        if (mapPerson.status == MapSystem.E_map_person_status.招募处_队列2)
            GameApp.GetSystem<GuideSystem>().TryBindFirstPerson(mapPerson);
        person_at_zhaomu0 = mapPerson;
        return StandAndWait();
    }
}

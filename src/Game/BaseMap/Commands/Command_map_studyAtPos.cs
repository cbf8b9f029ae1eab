/*
 * Finds out how many seconds the walker stays at a position and starts his timer in MapSystem.
 * Desks and barracks doors have fixed or cached times, while places known to StudyPlace get theirs
 * through their Key. The timer also receives the object from StandIn, which is null except at two
 * camps.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Starts a walker's work at a desk, or his training.</summary>
public sealed class Command_map_studyAtPos : Command
{
    private const float BarracksDoorSeconds = 1;
    private const int ShieldCamp = 23;

    public E_study_pos studyPos;

    /// <summary>The station of a camp; -1 at a desk.</summary>
    public int trainingIndex = -1;

    public required MapPersonControl mapPerson;

    protected override void OnExecute()
    {
        var place = StudyPlace.At(studyPos);
        // An area that is not built gives 0 and not null, so it passes the check below and the
        // timer starts at 0.
        float? seconds = studyPos switch
        {
            E_study_pos.招募 => building_zhaomuSpeed,
            E_study_pos.分配 => building_fenpeiSpeed,
            E_study_pos.战士兵营 or E_study_pos.射手兵营 or E_study_pos.盾兵兵营 => BarracksDoorSeconds,
            _ => place == null ? null : GetTrainingTime(place.Key),
        };
        if (seconds == null)
        {
            Log.Error($"缺少学习时间:{studyPos}");
            return;
        }

        if (studyPos == E_study_pos.盾兵1 && trainingIndex < 0)
        {
            Log.Error($"没有传入对应训练位{(int)studyPos}");
            return;
        }

        if (place?.Talk is { } talk)
            mapPerson.Say(talk);
        // StandIn runs only after the checks, because at 射手3 it takes a cart seat that stays taken
        // until release_ss3_slot.
        GameApp.GetSystem<MapSystem>().SetPersonStudyTime_withBindTransformString(mapPerson, seconds.Value, StandIn());
    }

    /// <summary>The figure that trains for the walker, if it moves away from his position.</summary>
    private SceneObject? StandIn() => studyPos switch
    {
        E_study_pos.射手3 => Get_ss3_slot(mapPerson),
        E_study_pos.盾兵1 => (Factory.It?.view?.Get(ShieldCamp) as FactoryView.SingleQueueTrainingConfig)?.stations
            .ElementAtOrDefault(trainingIndex)?.model?.FindBelow("训练动画组"),
        _ => null,
    };
}

/*
 * Gives back the seat and the layer that the walker used while training, and has him pay the
 * place's income.
 */
using Kelvory.Game.BaseMap.Places;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Ends a walker's training: he pays and becomes visible again.</summary>
public sealed class Command_map_trainingEnd : Command
{
    public MapParam.E_study_pos studyPos;
    public required MapPersonControl mapPerson;

    protected override void OnExecute()
    {
        if (StudyPlace.At(studyPos) is not { } place)
        {
            Log.Error($"缺少训练完后的处理{studyPos}");
            return;
        }

        // Frees the seat taken at 射手3; for a walker without one it changes nothing.
        MapParam.release_ss3_slot(mapPerson);
        mapPerson.Pay(MapParam.GetTrainingIncome(place.Key));
        if (place.HasStandIn)
            mapPerson.ResetPersonLayer();
    }
}

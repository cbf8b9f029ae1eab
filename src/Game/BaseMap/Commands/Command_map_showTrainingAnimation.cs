using Kelvory.Game.BaseMap.Paths;
using Kelvory.Game.BaseMap.Places;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Lets the station at which a walker trains play for as long as he does.</summary>
public sealed class Command_map_showTrainingAnimation : Command
{
    public MapParam.E_study_pos studyPos;
    public required MapMoveNode moveNode;
    public required MapPersonControl mapPerson;

    protected override void OnExecute()
    {
        var place = StudyPlace.At(studyPos);
        if (place == null)
            Log.Error($"缺少动画时间:{studyPos}");
        else if (place.HasStandIn)
            mapPerson.SetPersonLayerLowest();
    }
}

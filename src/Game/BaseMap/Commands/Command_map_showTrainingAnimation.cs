using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap.Paths;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Plays the animation of the station at which a walker trains, for as long as he does.</summary>
public sealed class Command_map_showTrainingAnimation : Command
{
    public MapParam.E_study_pos studyPos;
    public required MapMoveNode moveNode;
    public required MapPersonControl mapPerson;

    protected override void OnExecute()
    {
        if (StudyPlace.At(studyPos) is not { } place)
        {
            Log.Error($"缺少动画时间:{studyPos}");
            return;
        }

        // Desks and gear stand to the right of the walker; in the tavern two share the table between them.
        mapPerson.SetFace(studyPos == MapParam.E_study_pos.酒吧 && moveNode.training_index % 2 == 1 ? -1 : 1);
        if (place.HasStandIn)
            mapPerson.SetPersonLayerLowest();
        GameApp.SendEvent(new Map_training_animator.Event_play_training_animator(
            studyPos, moveNode.training_index, MapParam.GetTrainingTime(place.Key)));
    }
}

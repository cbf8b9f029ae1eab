using Kelvory.Engine.Behaviour;
using static Kelvory.Game.BaseMap.MapParam;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Waits at the door of a camp for a slot and heads for it. Nobody waits at a full tavern.</summary>
public sealed class BE_action_Map_waitStudyPosEmpty : WalkerTask
{
    private E_study_pos _waitPosIndex;

    protected override void Begin() => _waitPosIndex = Tree.Variable<E_study_pos>(WalkerPlan.StudyPos).Value;

    protected override Outcome Step()
    {
        int slot = CheckStudyPosEmpty(_waitPosIndex, mapPerson);
        if (slot < 0)
        {
            if (_waitPosIndex != E_study_pos.酒吧)
                return StandAndWait();
            mapPerson.SetStatus(MapSystem.E_map_person_status.喝酒后退伍, clearTarget: true);
            return Outcome.Success;
        }

        (mapPerson.temp_training_type, mapPerson.temp_training_index) = (_waitPosIndex, slot);
        mapPerson.LeaveDesk();
        mapPerson.SetStatus(GetStudyHead(_waitPosIndex, slot), clearTarget: true);
        return Outcome.Success;
    }
}

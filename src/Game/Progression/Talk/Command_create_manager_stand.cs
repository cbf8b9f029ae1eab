using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Talk;

/// <summary>Gives a camp the badge at its hero's stand. Other areas get none.</summary>
public sealed class Command_create_manager_stand : Command
{
    public int areaId;

    protected override void OnExecute()
    {
        if (TrainingUtil.AreaIsTraining(areaId)
            && Factory.It?.view?.Get(areaId) is FactoryView.TrainingAreaConfigBase { instructorStandPoint: { } stand })
        {
            GameApp.GetSystem<PersonTalkSystem>().CreateManagerStand(areaId, stand);
        }
    }
}

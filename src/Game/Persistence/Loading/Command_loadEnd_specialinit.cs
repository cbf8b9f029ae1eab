using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;

namespace Kelvory.Game.Persistence.Loading;

/// <summary>The first late initialisation: once the model is loaded, systems read their own cells.</summary>
public sealed class Command_loadEnd_specialinit : Command
{
    protected override void OnExecute()
    {
        GameApp.GetSystem<LandmarkSystem>().Deinit();
        GameApp.GetSystem<InstructorBlessSystem>().Deinit();
        GameApp.GetSystem<ExplorationSystem>().Deinit();
        GameApp.GetSystem<ChallegeSystem>().Deinit();
        GameApp.GetSystem<PackSystem>().Deinit();
    }
}

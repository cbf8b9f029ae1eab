using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Progression.Tutorial;

/// <summary>Base of the tests that take a new game through all segments. The play between them is left out.</summary>
public abstract class CourseTest : TutorialTest
{
    /// <summary>The segments in the order in which a player meets them, each with its home level.</summary>
    protected static readonly (int Start, int Level)[] Course =
    [
        (2001, 1), (2201, 2), (2301, 2), (3001, 3), (3201, 3), (2601, 4), (3401, 5), (3601, 9), (2801, 10), (3901, 16),
        (3701, 17), (3801, 25),
    ];

    /// <summary>Gives the game the progress at which a segment is due.</summary>
    protected static void AdvanceTo(int start, int level)
    {
        Home.FactoryLevel.Value = level;
        switch (start)
        {
            case 2601:
                Home.MachineDatas[21] = Home.MachineDatas[21] with { incomeLevel = 15 };
                break;
            case 3601:
                Home.ManagerDatas[InstructorUtil.All().Find(InstructorUtil.IsOwned)] = new(rank: 3, level: 40);
                Save.battle_map_index = 9;
                break;
            case 3801:
                var landmark = GameApp.GetSystem<LandmarkSystem>();
                landmark.Unlock();
                SaveMgr.It.InventoryCtrl.AppendByID(Const.MineID, 1_000_000);
                for (int i = 0; i < 300 && !EraProgress.HasLandmarkStep; i++)
                    landmark.Upgrade(SoldierLine.All[i % 3].Type);
                break;
        }
    }
}

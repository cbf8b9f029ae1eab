using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Areas;

/// <summary>Base class of the areas' tests: a new game in era 2 with a running game clock, and no scene.</summary>
public abstract class AreaTest : GameTest
{
    protected AreaTest()
    {
        _ = UI;
        GameApp.GetUtility<TimeUtility>().syncInternetTime();
        Home.EvolutionLv.Value = 2;
        Boost.EvolutionIncomeRate.Value = 1;
        EventManager.instance.AddListener<EventAreaUpdate>(e => Updates.Add((e.id, e.type)));
    }

    protected static FactoryData Home => SaveMgr.It.mainFactory;

    protected static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    protected static FactoryBoost Boost => FactoryBoost.It;

    protected static Table Tables => TableManager.It.table;

    /// <summary>Everything that has been announced about areas, in order.</summary>
    protected List<(int Area, UpdateAreaType Type)> Updates { get; } = [];

    /// <summary>Writes an area's records without raising an event.</summary>
    protected static void Set(int area, int rank, int income = 1, int speed = 1, int slots = 1)
    {
        Home.RankDatas[area] = new() { rank = rank };
        Home.MachineDatas[area] = new()
        {
            incomeLevel = income,
            speedLevel = speed,
            slots = [.. new FactoryData.MachineData.SlotMsg[slots]],
        };
    }

    /// <summary>Moves the game clock, forwards or back.</summary>
    protected void Pass(int seconds)
    {
        Wall.AdjustTime(Wall.GetUtcNow().AddSeconds(seconds));
        GameApp.GetUtility<TimeUtility>().syncInternetTime();
    }
}

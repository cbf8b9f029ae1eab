using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Areas.Panels;

/// <summary>Base of the tests that tap an area in the running game and use its panel.</summary>
public abstract class PanelTest : HomeTest
{
    protected const int Office = 1;
    protected const int Dummies = 21;
    protected const int Archery = 22;

    protected PanelTest() => Boot();

    protected static InventoryCtrl Items => SaveMgr.It.InventoryCtrl;

    protected static Area AreaOf(int id) => Factory.It!.machines[id];

    /// <summary>All texts that are seen below a node, without their tags.</summary>
    protected static string[] TextsOf(IPlaced node) =>
        [.. node.Object.AllBelow<Label>(hidden: false).Select(label => RichText.Strip(label.Text).Trim())];

    /// <summary>Gives an area a rank with all its levels, except for this many income levels.</summary>
    protected static void Grow(int id, int rank, int levelsLeft = 0)
    {
        TrainingUtil.Unlock(Base, id, free: true);
        var caps = AreaRows.Rank(id, rank)!;
        Base.RankDatas[id] = new FactoryData.RankData { rank = rank };
        Base.MachineDatas[id] = new FactoryData.MachineData
        {
            incomeLevel = caps.IncomeLevelMax - levelsLeft,
            speedLevel = caps.SpeedLevelMax,
            slots = [.. new FactoryData.MachineData.SlotMsg[caps.SlotLevelMax]],
        };
    }

    /// <summary>Closes what is open, looks at the area and taps it with the pointer.</summary>
    protected T Tap<T>(int id)
        where T : UIPanelModule
    {
        UIPanelStack.It.ClosePopPanelExceptConstView();
        Play(.5);
        CameraManager.FocusPos(AreaOf(id).center.Position);
        Frames(2);
        Click(AreaOf(id).center);
        Settle();
        return Assert.IsType<T>(OnTop<T>(), exactMatch: false);
    }
}

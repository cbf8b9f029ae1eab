/*
 * Registers pairs of condition and function with the game's watcher and checks when, in what order
 * and how often the functions run. The constructor fills the tables and fetches the system for
 * each test, the conditions read the shared switch holds, and the functions write to ran. The last
 * test does the same with a ConditionSystem, which starts asking later than the UnlockSystem does.
 */
using Kelvory.Engine.Scene;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Conditions;
using Kelvory.Game.Config.Functions;
using Kelvory.Game.Config.Unlocks;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Config;

public sealed class UnlockSystemTests : LoopTest
{
    private readonly List<string> ran = [];
    private readonly UnlockSystem watcher;
    private bool holds;

    public UnlockSystemTests()
    {
        TableManager.It.InitAllTable();
        watcher = GameApp.GetSystem<UnlockSystem>();
    }

    [Fact]
    public void Functions_run_once_when_their_condition_holds_the_later_first()
    {
        // This condition already holds, so the function runs inside Registor, before a frame has
        // passed.
        watcher.Registor(() => true, () => ran.Add("at once"));
        watcher.Registor(() => holds, () => ran.Add("first"));
        watcher.Registor(() => holds, () => ran.Add("second"));
        var calledOff = watcher.Registor(() => holds, () => ran.Add("never"));
        Assert.Equal(["at once"], ran);

        Frames(2);
        holds = true;
        // The handle is disposed after the condition has turned true but before a frame could
        // notice it, so "never" must stay out of the list.
        calledOff.Dispose();
        Frames(3);

        Assert.Equal(["at once", "second", "first"], ran);
    }

    [Fact]
    public void A_function_that_fails_is_dropped_and_holds_up_nobody()
    {
        watcher.Registor(() => holds, () => ran.Add("sound"));
        // Being registered later, this one runs before "sound", so its exception comes while the
        // other function is still waiting.
        watcher.Registor(() => holds, () => throw new InvalidOperationException("broken"));

        holds = true;
        Frames(3);

        ExpectError("broken");
        Assert.Equal(["sound"], ran);
    }

    [Fact]
    public void Building_an_area_can_show_an_object_and_grant_a_reward()
    {
        var (button, gone) = (new SceneObject("button") { Active = false }, new SceneObject("gone"));
        var (home, inventory) = (SaveMgr.It.mainFactory, SaveMgr.It.InventoryCtrl);
        foreach (var function in new FunctionBase[] { new Show(button), new Show(gone), new Reward(Const.JewelID, 5) })
            watcher.Registor(new HasTraining(21), function);
        // With the later first, the reward comes before Show(gone) and Show(button) after it, so a
        // destroyed target must not keep the button hidden.
        gone.DestroyNow();
        Frames(2);
        Assert.Equal((false, 0), (button.Active, inventory.GetCountByID(Const.JewelID)));

        home.RankDatas[21] = new() { rank = 1 };
        Frames(2);
        Assert.Equal((true, 5), (button.Active, inventory.GetCountByID(Const.JewelID)));
    }

    [Fact]
    public void The_second_watcher_first_asks_in_the_next_frame()
    {
        var system = new ConditionSystem();
        GameApp.It.Register(system);
        // The condition holds from the start, yet the list stays empty until a frame passes.
        system.Registor(ConditionConfigFactory.CreateByFunc(() => true), () => ran.Add("once"));
        Assert.Empty(ran);
        Frames(3);
        Assert.Equal(["once"], ran);
    }
}

using Kelvory.Game.Config;
using Kelvory.Game.Config.Unlocks;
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
        watcher.Registor(() => true, () => ran.Add("at once"));
        watcher.Registor(() => holds, () => ran.Add("first"));
        watcher.Registor(() => holds, () => ran.Add("second"));
        var calledOff = watcher.Registor(() => holds, () => ran.Add("never"));
        Assert.Equal(["at once"], ran);

        Frames(2);
        holds = true;
        calledOff.Dispose();
        Frames(3);

        Assert.Equal(["at once", "second", "first"], ran);
    }

    [Fact]
    public void A_function_that_fails_is_dropped_and_holds_up_nobody()
    {
        watcher.Registor(() => holds, () => ran.Add("sound"));
        watcher.Registor(() => holds, () => throw new InvalidOperationException("broken"));

        holds = true;
        Frames(3);

        ExpectError("broken");
        Assert.Equal(["sound"], ran);
    }
}

using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Tests.Shell;

public class StartupTests : PlayTest
{
    [Fact]
    public void Whoever_comes_back_finds_everything_as_it_was()
    {
        Boot();
        Picture("home");
        SaveMgr.It.InventoryCtrl.AppendByID(4, 123);
        Restart();
        Assert.False(SaveMgr.It.IsFirstEnter);
        Assert.Equal(123, SaveMgr.It.InventoryCtrl.GetCountByID(4));
    }
}

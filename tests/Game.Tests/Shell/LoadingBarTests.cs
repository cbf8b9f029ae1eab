using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Tests.Shell;

public class LoadingBarTests : GameTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    public void Without_a_bar_a_run_lasts_its_least_time_and_until_the_work_is_done(double work, double expected)
    {
        var run = Stage.Add(new SceneObject("cover")).Add<LoadingBar>().Run(1, () => Clocks.RealNow >= work);
        Play(expected - .1);
        Assert.False(run.IsCompleted);
        Play(.2);
        Assert.True(run.IsCompletedSuccessfully);
    }
}

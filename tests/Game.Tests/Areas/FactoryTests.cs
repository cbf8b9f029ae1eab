/*
 * Checks the factory as a whole: which areas stand, where people go next, the regular income
 * message, what is left after its destruction, and what a quiet frame allocates. Most tests enter
 * the tiny map, change the Home records or the clock, run a few frames and read the result from
 * Root. Looks turns an area's view into one word for the comparisons.
 */
using Kelvory.Engine.Time;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Core;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Areas;

public sealed class FactoryTests : FactoryTest
{
    [Fact]
    public void An_area_is_hidden_then_a_site_when_the_one_before_it_stands_then_built_when_its_time_has_come()
    {
        EnterFactory();
        // Some of these ids, such as 10 and 91, have no place on the tiny map and still count as
        // unlocked.
        Assert.Equal([1, 10, 11, 21, 91, 101, 211, 881, 891], Root.machines.Keys.Where(Root.IsUnlocked).Order());
        Assert.Equal(["built", "site", "hidden"], Looks(21, 22, 23));

        Home.Coin.Value = 1e9;
        TrainingUtil.Unlock(Home, 22, free: false);
        Frames(2);
        Assert.Equal(["site", "hidden"], Looks(22, 23));
        // An hour is enough for the paid building of 22. Once it stands, 23 moves up from hidden
        // to site.
        Pass(3600);
        Frames(2);
        Assert.Equal(["built", "site"], Looks(22, 23));
    }

    /// <summary>
    /// From 11 people may go on to 21 and also to 23, though 22 between them is not built. From
    /// camp 21, with no later camp built, they go to the barracks, 101. From 121 there is nowhere
    /// to go, and HasNextUnlockedArea must agree.
    /// </summary>
    [Theory]
    [InlineData(1, new int[0], new[] { 10, 11 })]
    [InlineData(11, new[] { 23 }, new[] { 21, 23 })]
    [InlineData(21, new int[0], new[] { 101 })]
    [InlineData(43, new[] { 151 }, new[] { 151 })]
    [InlineData(121, new int[0], new int[0])]
    public void People_go_on_to_what_is_built_and_else_from_a_camp_to_the_barracks(int from, int[] built, int[] next)
    {
        Build(built);
        EnterFactory();
        Assert.Equal(next, Root.GetNextUnlockedArea(from).Select(area => area.AreaID));
        Assert.Equal(next.Length > 0, Root.HasNextUnlockedArea(from));
    }

    [Fact]
    public void Every_sixtieth_frame_tells_the_income_which_follows_the_home_level()
    {
        List<(int Frame, double Coins, string? Text)> news = [];
        EventManager.instance.AddListener<StatusBar_dynamic.Event_flush_statusBar_show_num>(
            e => news.Add((Clocks.Frame, e.showNum, e.showStr)));
        EnterFactory();
        Frames(60);
        // The level changes between frames 60 and 120, so only the second message can carry the
        // higher income.
        Home.FactoryLevel.Value = 20;
        Frames(60);

        Assert.Equal([60, 120], news.Select(one => one.Frame));
        double total = IncomeUtil.Calc(Home, calc_boost: false) * Boost.EvolutionIncomeRate.Value;
        Assert.Equal(total, news[1].Coins, 1e-6);
        Assert.True(news[1].Coins > news[0].Coins);
        Assert.Equal(NumberSuffix.GetDoubleString(total) + "/分钟", news[1].Text);
    }

    [Fact]
    public void The_factory_of_an_era_leaves_nothing_behind_and_the_landmark_opens_in_the_next_one()
    {
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        unlocks.SetScriptable();
        Startup.Inited = true;
        EnterFactory();
        // Counted while the first factory lives. A second factory must bring the number back to
        // the same value; a listener left behind by the first would make it higher.
        int listeners = EventManager.instance.Count;
        var oldView = Root.view!.Object;
        Root.Object.Destroy();
        Frames(2);
        Assert.True(oldView.IsDestroyed);
        Assert.Null(Factory.It);

        Home.UpgradeEvolutionLv();
        EnterFactory();
        Assert.Equal(listeners, EventManager.instance.Count);
        Assert.Equal(Tables.EvolutionDataByID[3].IncomeIncrease, Boost.EvolutionIncomeRate.Value);
        // The landmark, 201, stays hidden in the new era until its unlock is forced and checked,
        // and then it appears as a site.
        Assert.Equal(["built", "hidden"], Looks(191, 201));
        unlocks.SetForceUnlock(E_unlock.时代地标);
        unlocks.CheckForceOpenSoon();
        Frames(2);
        Assert.Equal(["site"], Looks(201));
    }

    [Fact]
    public void A_quiet_frame_allocates_nothing_in_the_factory()
    {
        Home.Coin.Value = 1e9;
        TrainingUtil.Unlock(Home, 22, free: false);
        // A finish time that is never reached keeps the camp under construction, so no completion
        // falls into the measured seconds.
        Home.RankDatas[22] = Home.RankDatas[22] with { rank_upgrade_finish_time = long.MaxValue };
        Play(20);
        // What the game allocates without a factory is the allowance. The factory then gets 20
        // seconds to settle before it is measured against it.
        long without = BytesOver(20);
        EnterFactory();
        Play(20);
        Assert.InRange(BytesOver(20), 0, without);
    }

    /// <summary>
    /// A hidden root decides first. Other areas go by their model alone, but a training area must
    /// also have its site shown in the opposite state: model and site both active, or both
    /// inactive, give "both or neither", which fails the comparison.
    /// </summary>
    private static IEnumerable<string> Looks(params int[] areas) => areas.Select(id => Root.machines[id].View switch
    {
        { root.Active: false } => "hidden",
        { model.Active: true } and not FactoryView.TrainingAreaConfigBase { canUnlockShow.Active: true } => "built",
        { model.Active: false } and not FactoryView.TrainingAreaConfigBase { canUnlockShow.Active: false } => "site",
        _ => "both or neither",
    });

    /// <summary>
    /// Counts allocations of the calling thread only, so work done on other threads does not show.
    /// </summary>
    private long BytesOver(int seconds)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play(seconds);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}

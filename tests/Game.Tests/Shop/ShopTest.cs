using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Shop;

/// <summary>Base of the shop's tests: every shelf and pack is open, and nobody asks before a sale.</summary>
public abstract class ShopTest : HomeTest
{
    protected ShopTest()
    {
        Start();
        Open(
            E_unlock.商城, E_unlock.商城_经理箱子, E_unlock.商城_钻石, E_unlock.商城_金币收益, E_unlock.商城_经理币,
            E_unlock.商城_升星币, E_unlock.商城_矿石, E_unlock.去广告, E_unlock.每日周礼包, E_unlock.特惠礼包, E_unlock.Vip,
            E_unlock.等级礼包_1, E_unlock.经理箱子链式礼包, E_unlock.金猪活动, E_unlock.英雄礼包, E_unlock.设置,
            E_unlock.顶部状态数值, E_unlock.金币支援);
        Lobby.DrawButtons();
        Frames(1);
    }

    protected static int Jewels => Held(Const.JewelID);

    protected static int Held(int item) => SaveMgr.It.InventoryCtrl.GetCountByID(item);

    protected static void Hold(int item, int count)
    {
        SaveMgr.It.InventoryCtrl.TryReduceByID(item, Held(item));
        SaveMgr.It.InventoryCtrl.AppendByID(item, count);
    }

    /// <summary>Kills the game that runs, if any, and starts the next.</summary>
    protected void Start() => Boot(static () =>
    {
        Settings.Set("payments", "unattended");
        Settings.Set("adverts", "unattended");
    });

    /// <summary>Quits, stays away this many hours and comes back to the home screen.</summary>
    protected void ComeBack(double hours)
    {
        Quit();
        Wall.Advance(TimeSpan.FromHours(hours));
        Start();
        Play(3, framesPerSecond: 4);
        GoHome();
    }

    /// <summary>Lets this many hours pass while the game runs.</summary>
    protected void Skip(double hours)
    {
        Wall.Advance(TimeSpan.FromHours(hours));
        Play(7, framesPerSecond: 4);
    }

    protected void GoHome()
    {
        for (int i = 0; i < 10 && OnTop<HomeContent>() == null; i++)
            Back();
        Assert.NotNull(OnTop<HomeContent>());
    }

    protected void Back()
    {
        Rest();
        Press(Key.Escape);
        Rest();
    }

    /// <summary>Clicks, and waits until windows have opened and closed and the next toast can show.</summary>
    protected void Tap(IPlaced target)
    {
        Click(target);
        Rest();
    }

    /// <summary>Taps and returns the window that this has opened.</summary>
    protected new T Enter<T>(IPlaced target)
        where T : class
    {
        Tap(target);
        return Assert.IsType<T>(OnTop<T>());
    }

    /// <summary>Taps a button that gives something, and closes the reward popup.</summary>
    protected void Collect(IPlaced button)
    {
        Enter<RewardResultContent>(button);
        Back();
    }

    protected void Rest() => Play(1.1, framesPerSecond: 10);
}

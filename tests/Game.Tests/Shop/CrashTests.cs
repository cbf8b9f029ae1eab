using Kelvory.Game.Activities.LuckySpin;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Chests;
using Kelvory.Game.Shop.GiftCodes;

namespace Kelvory.Game.Tests.Shop;

/// <summary>What was drawn by chance or paid for from outside is saved at once: a second try may bring less.</summary>
public class CrashTests : ShopTest
{
    private const int SilverRewards = 9001, RandomHeroItem = 222;

    public enum Source
    {
        Chest,
        LuckySpin,
        RandomHero,
        LocalCode,
        Advert,
    }

    [Theory]
    [InlineData(Source.Chest)]
    [InlineData(Source.LuckySpin)]
    [InlineData(Source.RandomHero)]
    [InlineData(Source.LocalCode)]
    [InlineData(Source.Advert)]
    public void A_crash_right_after_it_takes_nothing_back(Source source)
    {
        string before = Belongings;
        Take(source);
        string after = Belongings;
        Start();
        Assert.NotEqual(before, after);
        Assert.Equal(after, Belongings);
    }

    private static string Belongings => string.Join(' ',
        [.. SaveMgr.It.InventoryCtrl.GetAll().Values, "heroes:", .. InstructorUtil.AllUnlocked()]);

    private void Take(Source source)
    {
        switch (source)
        {
            case Source.Chest:
                _ = new ChestOpening(Const.SilverKey, SilverRewards, 1, isTaught: false);
                break;
            case Source.LuckySpin:
                var (rewards, weights) = LuckySpinCtrl.GetSpinData();
                LuckySpinCtrl.Spin(rewards, weights, LuckySpinCtrl.UseByType.Free);
                break;
            case Source.RandomHero:
                GameApp.GetSystem<RewardSystem>().AddReward(RandomHeroItem, 1);
                Frames(2);
                break;
            case Source.LocalCode:
                LocalGiftCodes.Redeem("VIPHARBOUR");
                break;
            case Source.Advert:
                var shop = Enter<Panel_Shop>(Lobby.btnShop);
                Tap(shop.menuBtns[2]);
                Collect(shop.jewelItems[0].btnGroup);
                Tap(shop.jewelItems[0].btnGroup);
                break;
        }
    }
}

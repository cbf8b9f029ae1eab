using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Ui.Items;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Rewards;

public class AwardUtilityTests : GameTest
{
    private readonly SceneObject container;

    public AwardUtilityTests() => container = UI.GetLayerRoot(UILayer.middle);

    private static AwardUtility Awards => GameApp.GetUtility<AwardUtility>();

    [Theory]
    [InlineData(2, 30, 1, "ty_item_base_purple jewel x30", 34)]
    [InlineData(1, 5_000_000_000, .5f, "ty_item_base_blue coin x5.00B", 32)]
    [InlineData(997, 3, 2, "chips_rare x3", 40)]
    public void An_icon_shows_its_reward_at_its_scale(int id, long count, float scale, string seen, int fontSize)
    {
        var icon = Awards.ParseAwardForUI(id, count, container, scale);
        Assert.Equal(
            (seen, 112 * scale, fontSize), (ItemListTests.Seen(icon), icon.Bg.Box.Size.X, (int)icon.num_tmp.FontSize));
    }

    [Fact]
    public void An_icon_comes_back_from_the_pool_as_new()
    {
        int taps = 0;
        var used = Awards.ParseAwardForUI(1101, 1, container, 2);
        used.SetClickHandle(() => taps++);
        used.GetLockImg().Active = used.GetBeGetImg().Active = used.CanGetEffect = true;
        used.FlushCanGetEffect();
        used.SetBGAlpha();
        Click(used);
        Assert.Null(UI.itemMassage);
        _ = new SceneObject("stranger", container);
        Awards.Despawner(container);
        Assert.Empty(container.Children);

        Assert.Equal(2, Awards.ParseAwardsForUI("(4,1)|(2,100)|", container));
        Assert.Same(used, container.GetBelow<UI_award_icon>());
        Assert.Equal(("ty_item_base_blue hero_coin x1", Color.White), (ItemListTests.Seen(used), used.Bg.Color));
        Play(.6);
        Click(used);
        Assert.Equal((1, true), (taps, UI.itemMassage!.Object.Active));
    }

    [Fact]
    public void A_reward_text_is_granted_entry_by_entry()
    {
        Awards.GetAwards("(1,250)|(2,100)|(2,5)", "test");
        Assert.Equal((250, 105), (SaveMgr.It.mainFactory.Coin.Value, SaveMgr.It.InventoryCtrl.GetCountByID(2)));
    }
}

using Kelvory.Engine.Drawing;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Shop;

public class ShopPanelTests : ShopTest
{
    [Fact]
    public void The_menu_scrolls_to_its_shelves_and_follows_the_list()
    {
        var shop = UI.Open<Panel_Shop>(UILayer.back)!;
        Rest();
        Picture("shop-top");
        Assert.False(shop.menuBtns[0].Object.Active, "No pack is on offer.");
        Assert.Equal(1, Highlighted());

        Tap(shop.menuBtns[3]);
        Picture("shop-middle");
        Assert.Equal(shop.scrollRect.Viewport.Bounds().Max.Y, shop.instructoCoinContent.Bounds().Max.Y, 1f);
        Tap(shop.menuBtns[6]);
        Assert.Equal((6, 0), (Highlighted(), MathF.Round(shop.scrollRect.NormalizedPosition.Y, 2)));
        Assert.Equal(0, Panel_Shop.ScrollToTargetUniq_TtoB(shop.scrollRect, shop.coinContent));
        Assert.Equal(1, Panel_Shop.ScrollToTargetUniq_TtoB(shop.scrollRect, shop.chestContent.RT));

        Wheel(shop.scrollRect, 100);
        Rest();
        Assert.Equal(1, Highlighted());

        int Highlighted() =>
            shop.menuBtns.FindIndex(entry => entry.Object.Get<Image>()!.Sprite!.Name == "shop_icn_tap2");
    }

    [Fact]
    public void Free_jewels_come_once_for_nothing_and_then_for_adverts_with_pauses()
    {
        var shop = Enter<Panel_Shop>(Lobby.btnShop);
        Tap(shop.menuBtns[2]);
        var button = shop.jewelItems[0].btnGroup;
        Hold(Const.JewelID, 0);
        Collect(button);
        Collect(button);
        Picture("shop-jewels");
        Tap(button);
        Assert.Equal((30, UIBase.LL("冷却中,请稍后")), (Jewels, Toast));
        for (int advert = 0; advert < 3; advert++)
        {
            Skip(hours: .1);
            Collect(button);
        }

        Skip(hours: .1);
        Tap(button);
        Assert.Equal((75, UIBase.LL("已领完")), (Jewels, Toast));
        Assert.Equal(Look.Grey, button.btnFunc.bgImg.Look);

        Skip(hours: 24);
        Assert.Equal(UIBase.LL("免费"), button.btnFunc.mainText.Text);
    }

    [Fact]
    public void Income_takes_a_voucher_before_jewels_and_nothing_from_a_poor_player()
    {
        Hold(101, 1);
        Hold(Const.JewelID, 100);
        Assert.Equal(3, ShopCtrl.CheckRedPointAll());
        var shop = Enter<Panel_Shop>(Lobby.btnShop);
        Tap(shop.menuBtns[6]);
        Picture("shop-coins");
        Collect(shop.coinItems[0].btnGroup);
        Assert.Equal((0, 100), (Held(101), Jewels));
        Collect(shop.coinItems[0].btnGroup);
        Assert.Equal(20, Jewels);
        Assert.Same(shop, Enter<Panel_Shop>(shop.coinItems[0].btnGroup));
        Assert.Equal(20, Jewels);
    }

    [Fact]
    public void A_jump_shows_the_chests_alone_and_gives_the_other_windows_back()
    {
        var settings = Enter<SettingContent>(Lobby.btnSetting);
        GameApp.SendCommand(new JumpToShopCommand());
        Rest();
        Assert.False(settings.Object.Active);
        Back();
        Assert.True(settings.Object.Active);
        Assert.True(Lobby.Object.Active);
    }
}

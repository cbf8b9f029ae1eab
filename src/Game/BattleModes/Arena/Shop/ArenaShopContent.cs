/*
 * Shows the goods of the present offer and the button that redraws it. The handler set in OnInit
 * leaves payment and drawing to ArenaShop, and RefreshView then runs Draw, which reads the offer
 * and the redraw count back from the League data. The window keeps no copy of either, so whatever
 * ArenaShop changes appears with the next Draw.
 */
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Shop;

/// <summary>The arena's shop window.</summary>
public sealed class ArenaShopContent : ArenaWindow
{
    /// <summary>Time to see the new offer: the rest of a double click must not pay for the next one.</summary>
    private const float RedrawSeconds = 1;

    public ArenaShopItem itemPrefab = null!;
    public FuncButton btnRefresh = null!;

    private CopyList<ArenaShopItem> shopItems => field ??= new(itemPrefab);

    public override void OnInit() => btnRefresh.AddListener(() =>
    {
        ArenaShop.RefreshShop();
        btnRefresh.SetInnerCD(RedrawSeconds);
        RefreshView();
    });

    protected override void Draw()
    {
        shopItems.Show(League.shop_buy_data.Keys, (item, id) => item.SetData(id));

        var prices = GameApp.GetUtility<UIUtility>();
        bool isFree = League.shop_refresh_count == 0;
        btnRefresh.SetMainText(LL(isFree ? "竞技场_免费刷新" : "刷新"));
        // This background goes with the price: both need the free redraw to be used and another to
        // be left. With a limit of 3, a count of 0 is free, 1 and 2 show a price, and 3 turns the
        // button grey.
        btnRefresh.SetBg(ArenaShop.HasRedrawsLeft && !isFree ? SpriteHelper.btn_green_2l : SpriteHelper.btn_green);
        btnRefresh.SetGray(!ArenaShop.HasRedrawsLeft);
        if (isFree || !ArenaShop.HasRedrawsLeft)
            btnRefresh.HideSubContent();
        else
            btnRefresh.SetSubText(prices.CheckCoinEnough(Const.JewelID, ArenaShop.RedrawPrice));
    }

    protected override void DrawStatusBar() => ShowCounters(CoinCounter, Const.Jewelkey);
}

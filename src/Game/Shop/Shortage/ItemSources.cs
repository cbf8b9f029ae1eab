using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.BattleModes;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>The places where items are earned, by the column ResourceJump of the item table.</summary>
public static class ItemSources
{
    /// <summary>Closes all windows and opens the item's place. If that is not open yet, it only says so.</summary>
    public static void GoTo(int itemId)
    {
        if (!TableManager.It.table.ItemDataByID.TryGetValue(itemId, out var item))
        {
            Log.Error($"字段不存在{itemId}的信息");
            return;
        }

        if (SourceOf(item.ResourceJump) is not { } source)
            return;
        if (ShopCtrl.IsOpen(source.Feature))
            UIManager.It.OpenOverHome(source.Open).Forget();
        else
            GameApp.GetUtility<UnlockUtility>().ShowClosedTip(source.Feature, source.ClosedTip);
    }

    private static Source? SourceOf(int resourceJump) => resourceJump switch
    {
        1 => new(E_unlock.引导_订单完成, "订单开启条件", () => UIManager.It.Open<IndentCenterContent>()),
        2 => new(E_unlock.引导_战斗, "战斗开启条件", () => GameApp.SendCommand(new Command_battle_enter_select())),
        3 => new(E_unlock.引导_经理抽奖, "商城开启条件", Panel_Shop.OpenAtTop),
        4 => new(E_unlock.活动, "活动开启条件", () => UIManager.It.Open<ActiveListContent>()),
        5 => new(E_unlock.引导_订单积分, "订单积分开启条件", () => UIManager.It.Open<Panel_IndentAcive>()),
        _ => null,
    };

    private sealed record Source(E_unlock Feature, string ClosedTip, Action Open);
}

using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Battle;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Tests.Shell;

public class AnalyticsTests : GameTest
{
    [Fact]
    public void Events_are_formed_from_what_counts_and_from_nothing_else()
    {
        List<string> formed = [];
        SDKManager.Formed += (_, table) => formed.Add(string.Join(' ', table.Select(one => $"{one.Key}={one.Value}")));
        SDKManager.LogCurrencyChange(1, 5, "coins");
        SDKManager.LogCurrencyChange(2, 0, "nothing");
        SDKManager.LogCurrencyChange(2, -5, "shop");
        SDKManager.LogOpenPanel("BattleView");
        SDKManager.LogOpenPanel("Panel_Shop");
        SDKManager.LogOpenPanel("MailView");
        SDKManager.LogFinishIndent(new() { diff = IndentCore.IndentQuality.Diff, rewards = [new(1, 9), new(6, 1)] });
        SDKManager.LogBattleResult(true, 7, Battle_map_data.E_battleMapType.arena_fight, 12);
        Assert.Equal(
        [
            "H=0 U=0 C=1 T=0 G=5 R=shop", "H=0 U=0 L=1 PAGE_TYPE=2", "H=0 U=0 L=1 PAGE_TYPE=MailView",
            "H=0 U=0 S=2 G=0 N=3 T=2", "H=0 U=0 L=1 type=4 G=12 S=1 V=0 A=-1 B=-1 C=-1 D=-1 E=-1 T=7 P=0",
        ], formed);
    }

    [Fact]
    public void Only_the_fifth_star_leads_to_the_store()
    {
        Settings.Set("store", "web");
        Settings.Set("store.address", "https://store.invalid/?id=");
        List<string> opened = [];
        Application.AddressRequested += page => opened.Add(page.Query);
        var window = UI.Open<PlayerAppraiseContent>()!;
        Settle();
        Click(window.btnStars[2]);
        Assert.Equal([true, true, true, false, false], window.btnStars.Select(star => star.Object.Children[1].Active));
        Click(window.btnStars[4]);
        Assert.Equal(["?id=com.quellbrook.kelvory"], opened);
        Assert.False(UI.IsOpen<PlayerAppraiseContent>());
    }
}

using Kelvory.Engine;
using Kelvory.Engine.Text;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Messages;

namespace Kelvory.Game.Tests.Persistence;

public class GiftTests : SavedGameTest
{
    public GiftTests() =>
        Cloud.Write(FolderBackend.GiftsFile, """{"codes":{"WELCOME":1},"compensation":[21,22]}"""u8.ToArray());

    [Fact]
    public void A_code_is_redeemed_once_and_its_gift_outlasts_a_crash()
    {
        StartPlaying();
        Assert.Equal((0, ""), Redeem("welcome"));
        Start();
        Assert.Equal((1, "You have used this code already"), Redeem("WELCOME"));
        Assert.Equal(100, Inventory.GetCountByID(Const.JewelID));
    }

    [Fact]
    public void Closing_the_window_waits_for_a_gift_that_is_under_way()
    {
        StartPlaying();
        var held = new HeldBackend();
        HttpHelper.Backend = held;
        Redeem("welcome");
        Application.Quit();
        Assert.False(Application.HasQuit);

        held.Standing = """{"code":0,"data":{"gift_id":1}}""";
        held.Answer(held.Standing);
        RunUntil(() => Application.HasQuit);
        Start();
        Assert.Equal(100, Inventory.GetCountByID(Const.JewelID));
    }

    [Fact]
    public void The_player_sees_the_gift_or_why_there_is_none()
    {
        StartPlaying();
        var ui = UIManager.Create();
        Redeem("welcome");
        Assert.Contains(ui.Find<RewardResultContent>()!.rewards, gift => gift is { ID: Const.JewelID, Count: 100 });
        string reason = Redeem("welcome").Reason;
        Assert.Equal(reason, ui.Object.GetBelow<TipsContent>()!.Object.GetBelow<Label>()!.Text);
    }

    [Theory]
    [InlineData("""{"code":1,"msg":"<size=900>No\n</size>"}""", "(size=900)No (/size)", null)]
    [InlineData("Bad gateway", "The server does not answer. Please try again later", null)]
    [InlineData("""{"code":0,"data":{"gift_id":"777"}}""", "No such code. Check the letters?", "777")]
    public void A_code_that_brings_nothing_still_calls_back(string reply, string reason, string? error)
    {
        StartPlaying();
        HttpHelper.Backend = new HeldBackend { Standing = reply };
        Assert.Equal((1, reason), Redeem("WELCOME"));
        if (error != null)
            ExpectError(error);
    }

    [Fact]
    public void Compensation_comes_once_and_only_to_a_game_that_is_kept()
    {
        Start();
        GameApp.SendCommand(new Command_net_getBuchang());
        Assert.Empty(Model.mails);

        for (int run = 0; run < 2; run++)
        {
            StartPlaying();
            GameApp.SendCommand(new Command_net_getBuchang());
            Assert.Equal([102, 102], Model.mails.Select(mail => mail.id));
        }
    }

    [Fact]
    public void One_bad_gift_does_not_cost_the_others()
    {
        StartPlaying();
        HttpHelper.Backend = new HeldBackend { Standing = """{"code":0,"data":{"gift_ids":["21","x",22]}}""" };
        GameApp.SendCommand(new Command_net_getBuchang());
        var shop = TableManager.It.table.ShopDataByID;
        Assert.Equal([shop[22].Rewards, shop[21].Rewards], Model.mails.Select(mail => mail.specialAwardStr));
        ExpectError("no number");
    }

    private (int Result, string Reason) Redeem(string code)
    {
        int result = -1;
        var command = new Command_GiftBag_Net_get_one_key { giftBagCodeId = code, requestCallback = r => result = r };
        GameApp.SendCommand(command);
        Play(1.1);
        return (result, command.Reason);
    }
}

using Kelvory.Engine.Input;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.Pass.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Tests.Progression;

public class PassTests : TaskTest
{
    private static int Jewels => Items.GetCountByID(Const.JewelID);

    [Fact]
    public void A_player_claims_the_free_track_buys_a_level_and_the_gold_pass_and_claims_that_track()
    {
        Items.AppendByID(BattlePass.ExperienceItem, 100);
        Items.AppendByID(Const.JewelID, 1000 - Jewels);
        var window = Enter<PassportView>(Lobby.btnIAPPassport);
        Picture("pass");

        Click(FirstLine(window).item_free.Children[0]);
        CloseRewards();
        GameApp.SendCommand(new Command_passport_getFreeAward_one_key());
        GameApp.SendCommand(new Command_passport_getGoldAward_one_key());
        Assert.Equal(1015, Jewels);

        Click(window.mask_buy_btn);
        Picture("pass_level");
        Click(window.buy_exp_panel.certain_btn);
        Assert.Equal((3, 0, 995), (BattlePass.Info.Level, BattlePass.Info.Exp, Jewels));

        Click(FirstLine(window).items_gold.Children[0]);
        Picture("pass_gold");
        Click(window.btn_buy_passport);
        PayAtCashier();
        Click(FirstLine(window).items_gold.Children[0]);
        CloseRewards();
        Picture("pass_bought");
        Assert.False(ShopGoods.Take(5001));

        Restart();
        Assert.Equal(995 - 500 + 50, Jewels);
        Assert.Equal([3, 3, 2, 0], Enumerable.Range(1, 4).Select(Tasks.GetAwardGetFlagByLevel));
    }

    [Fact]
    public void Boxes_need_the_gold_pass_and_stop_at_their_limit()
    {
        Items.AppendByID(BattlePass.ExperienceItem, BattlePass.Steps.Sum(step => step.exp) + 1250);
        var window = Enter<PassportView>(Lobby.btnIAPPassport);
        Picture("pass_top");
        Assert.False(window.mask_buy_btn.Object.Active);
        Assert.False(BattlePass.OpenBox());

        GameApp.SendCommand(new Command_passport_buy());
        Click(window.box_award_panel.box_getBtn);
        while (BattlePass.OpenBox())
            Frames(1);

        Assert.Equal((10, 10), (Save.passport_box_getNum, Items.GetCountByID(Const.GoldenKey)));
    }

    [Fact]
    public void A_season_that_ends_under_the_open_window_mails_what_was_not_claimed_and_the_next_begins()
    {
        Items.AppendByID(BattlePass.ExperienceItem, 135);
        Save.passport_get_award_dic[2] = Passport_line.flag_free;
        var window = Enter<PassportView>(Lobby.btnIAPPassport);

        Pass(TimeSpan.FromDays(28));

        Assert.Equal("(2,15)|(10,1)", Assert.Single(Save.mails, mail => mail.id == 400).specialAwardStr);
        Assert.Equal((302, 0), (Save.passport_run_id, Items.GetCountByID(BattlePass.ExperienceItem)));
        Assert.Equal(LanguageConfig.Get("赛季_2"), window.title_txt.Text);
    }

    [Fact]
    public void A_season_that_turns_in_the_middle_of_the_day_keeps_what_is_earned_after_it()
    {
        (Save.passport_buy_gold, Save.passport_box_getNum, Save.passport_get_award_dic[1]) = (true, 1, 3);
        Restart(TimeSpan.FromSeconds(BattlePass.SecondsLeft - 60));
        Wall.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(8), "East", "East"));
        Restart();
        Pass(TimeSpan.FromSeconds(60));
        Items.AppendByID(BattlePass.ExperienceItem, 30);
        Restart(TimeSpan.FromDays(1));
        Assert.Equal((302, 30), (Save.passport_run_id, Items.GetCountByID(BattlePass.ExperienceItem)));
        Assert.Equal((false, 0), (Save.passport_buy_gold, Save.passport_box_getNum));
        Assert.Empty(Save.passport_get_award_dic);
    }

    [Fact]
    public void The_reminder_of_the_gold_pass_holds_the_player_back_once_a_day()
    {
        var window = Enter<PassportView>(Lobby.btnIAPPassport);
        foreach (bool staysOpen in (bool[])[true, true, false])
        {
            Press(Key.Escape);
            Play(.6);
            Assert.Equal(staysOpen, UI.IsOpen<PassportView>());
        }

        Enter<PassportView>(Lobby.btnIAPPassport);
        Click(window.exitBtn);
        Settle();
        Assert.False(UI.IsOpen<PassportView>());
    }

    private static Passport_line FirstLine(PassportView window)
    {
        Assert.True(window.itemContent.TryGetItem(0, out var cell));
        return cell.Get<Passport_line>()!;
    }
}

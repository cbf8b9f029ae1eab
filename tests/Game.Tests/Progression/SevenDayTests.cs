using Kelvory.Game.Config;
using Kelvory.Game.Progression.SevenDays;
using Kelvory.Game.Progression.SevenDays.Commands;
using Kelvory.Game.Progression.SevenDays.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue.E_countType;

namespace Kelvory.Game.Tests.Progression;

public class SevenDayTests : TaskTest
{
    [Fact]
    public void A_day_opens_at_midnight_with_fresh_counters_and_its_tasks_and_prizes_pay_once()
    {
        Count(indent, 6);
        Items.AppendByID(SevenDayEvent.PointsItem, 130);
        var window = Enter<Task7DaySelectPanel>(Lobby.task7Day_btn);
        Picture("seven_days");
        Click(window.Trans_7day_btns[1]);
        Assert.Equal(0, window.SelectedDay);

        var task = window.taskRows[0].task;
        Click(window.taskRows[0].task_list_getBtn);
        GameApp.SendCommand(new Command_task7Day_finish { task = task });
        GameApp.SendCommand(new Command_task7Day_finish { task = Tables.Task_7dayDataByID[22] });
        CloseRewards();
        Assert.Equal(("140", task), (window.box_progress_txt.Text, window.taskRows[^1].task));
        Click(window.boxes[0].awardIcon);
        CloseRewards();
        Assert.Equal([301, 302], Save.task7Day_getBox);

        window.scrollRect.NormalizedPosition = default;
        Pass(TimeSpan.FromHours(12));
        Assert.Equal(0, window.scrollRect.NormalizedPosition.Y);
        Click(window.Trans_7day_btns[1]);
        Assert.Equal("0/6", window.taskRows.Single(row => row.task.ID == 22).task_list_progress_txt.Text);
        Assert.Equal(-1, GameApp.SendCommand(new Command_task7day_checkOneDayTaskCanAward { day_index = 2 }));

        Restart(TimeSpan.FromDays(14));
        Play(1.1);
        Assert.False(Lobby.task7Day_btn.Object.Active);
    }

    [Fact]
    public void A_free_and_a_bought_gift_come_once_each_and_move_to_the_end()
    {
        Items.AppendByID(Const.JewelID, 500);
        int jewels = Items.GetCountByID(Const.JewelID);
        var window = Enter<Task7DaySelectPanel>(Lobby.task7Day_btn);
        Click(window.btn_select_shop);
        Settle();

        Click(window.giftRows[0].btnGroup);
        CloseRewards();
        Picture("seven_gifts");
        Click(window.giftRows[1].btnGroup);
        PayAtCashier();
        CloseRewards();

        Assert.Equal([2001, 2003, 2000, 2002], window.giftRows.Select(row => row.ID));
        Assert.All([2000, 2002, 2010], id => Assert.False(ShopGoods.Take(id)));
        Assert.Equal((5, jewels - 50), (Items.GetCountByID(Const.SilverKey), Items.GetCountByID(Const.JewelID)));
        Assert.False(window.gift_Red_can_reward.Active);
    }
}

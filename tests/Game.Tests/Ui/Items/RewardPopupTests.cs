using System.Numerics;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Input;
using Kelvory.Engine.Time;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Ui.Items;

public class RewardPopupTests : GameTest
{
    private readonly List<int> flown = [];

    public RewardPopupTests() =>
        GameApp.GetSystem<RewardSystem>().SpecialRewardFlyUIFunc += (_, reward) => flown.Add(reward.ID);

    private static RewardResultContent Popup => UI.Find<RewardResultContent>()!;

    private static string Landed => string.Concat(Popup.itemList.itemUIs.Where(slot => slot.Object.Active)
        .Select(slot => slot.CG.Alpha == 1 && slot.Object.LocalScale == Vector2.One ? '#' : '.'));

    [Fact]
    public void Slots_pop_in_one_by_one_and_only_once_also_while_the_game_stands_still()
    {
        Clocks.Scale = 0;
        Show("(6,1)|(7,1)|(8,1)|(9,1)|(16,1)");
        Frames(3);
        Assert.Equal("#....", Landed);
        Play(.28);
        Assert.Equal("###..", Landed);
        Play(.2);
        Popup.RefreshView();
        Assert.Equal("#####", Landed);
    }

    [Fact]
    public void It_closes_before_all_have_popped_in_and_each_reward_flies_once()
    {
        List<string> sounds = [];
        Sounds.Played += sounds.Add;
        Show(string.Join('|', Enumerable.Range(1001, 18).Select(id => $"({id},1)")));
        Settle();
        Click(Popup.itemList.itemUIs[^1]);
        Assert.Equal(Enumerable.Range(1001, 18), flown);
        Assert.Single(sounds, "ui_common_reward");
    }

    [Fact]
    public void Rewards_that_come_while_it_is_open_or_closing_are_shown_too()
    {
        Show("(6,1)");
        Settle();
        Show("(7,1)|(8,1)");
        Settle();
        Assert.Equal("###", Landed);
        Press(Key.Escape);
        Show("(9,1)");
        Play(.7);
        Press(Key.Escape);
        Assert.Equal([6, 7, 8, 9], flown);
    }

    [Fact]
    public void The_last_of_more_than_fit_is_reached_by_scrolling()
    {
        Show(string.Join('|', Enumerable.Repeat("(6,1)", 60)));
        Play(7, framesPerSecond: 20);
        Wheel(Popup.itemList.itemUIs[7], -50);
        Play(1);
        Click(Popup.itemList.itemUIs[^1]);
        Assert.Same(Popup.itemList.itemUIs[^1].Object, UI.itemMassage?.currentTarget);
    }

    private static void Show(string rewards) => UI.ShowRewards(RewardSystem.ParseArray(rewards));
}

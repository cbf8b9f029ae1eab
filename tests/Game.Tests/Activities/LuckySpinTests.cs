using Kelvory.Engine.Input;
using Kelvory.Game.Activities.LuckySpin;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.Activities.LuckySpin.LuckySpinCtrl;

namespace Kelvory.Game.Tests.Activities;

public class LuckySpinTests : HomeTest
{
    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    public void The_wheel_only_turns_forwards_and_stops_on_every_slot_within_seconds(int framesPerSecond)
    {
        float angle = 0;
        for (int slot = 0; slot < WheelMotion.Slots; slot++)
        {
            var wheel = new WheelMotion(angle, slot);
            for (int frame = 0; frame < 5 * framesPerSecond && !wheel.HasStopped; frame++)
            {
                wheel.Step(1f / framesPerSecond);
                Assert.True(wheel.Angle > angle);
                angle = wheel.Angle;
            }

            Assert.Equal(0, (angle + slot * 60) % 360);
        }
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    public void The_prize_under_the_pointer_is_the_one_that_is_paid(int framesPerSecond)
    {
        Boot();
        Open(E_unlock.转盘);
        var window = Enter<LuckySpinContent>(Lobby.btnLuckySpin);
        Click(window.btnFree);
        Press(Key.Escape);
        Picture("spin");
        Play(6, framesPerSecond);

        var topmost = window.itemUIs.MaxBy(slot => PlaceOf(slot.icon).Y)!;
        Assert.Same(ItemRows.Of(OnTop<RewardResultContent>()!.rewards.Single().ID).Icon(), topmost.icon.Sprite);
        Press(Key.Escape);
        Settle();
        Assert.True(window.btnAds.Object.Active);

        Wall.Advance(TimeSpan.FromSeconds(Game.Core.Time.GetSecondsToTomorrow() - 1));
        Play(3, framesPerSecond);
        Assert.True(window.btnFree.Object.Active, "The open window follows midnight.");
    }

    [Fact]
    public void Spins_are_counted_by_kind_and_the_third_is_the_rarest_and_a_refused_one_takes_nothing()
    {
        Boot();
        var (rewards, _) = GetSpinData();
        int? Turn(UseByType useBy) => Spin(rewards, [1, 0, 0, 0, 0, 0], useBy)?.Slot;

        Assert.Null(Spin(rewards, [0, 0, 0, 0, 0, 0], UseByType.Free));
        Assert.Equal(0, Turn(UseByType.Free));
        Assert.Null(Turn(UseByType.Free));
        Assert.Null(Turn(UseByType.Cost));
        Assert.Equal(UseByType.Ad, Offer);
        SaveMgr.It.InventoryCtrl.AppendByID(costID, 1);
        Assert.Equal(UseByType.Cost, Offer);
        SaveMgr.It.adFree.Value = true;
        Assert.Equal(UseByType.Ad, Offer);
        Assert.Equal(0, Turn(UseByType.Ad));
        Assert.Null(Turn(UseByType.Ad));
        Assert.Equal(5, Turn(UseByType.Cost));
        Assert.Equal((0, 6), (Tickets, next_sper_reward_need_use_count));

        Restart(TimeSpan.FromDays(1));
        Assert.Equal((UseByType.Free, 3), (Offer, total_use_count));
    }
}

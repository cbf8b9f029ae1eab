/*
 * Checks that a delayed red dot request evaluates its condition one frame later, and skips it when
 * the button has been destroyed by then.
 */
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Rewards;

public class RedPointSystemTests : GameTest
{
    [Fact]
    public void A_delayed_check_looks_in_the_next_frame_and_not_at_all_for_a_button_that_is_gone()
    {
        SceneObject button = new("button", UI.Object), gone = new("gone", UI.Object);
        button.Add<Box>();
        bool due = false;
        var dots = GameApp.GetSystem<RedPointSystem>();
        dots.Delay1FrameCheck(button, () => due);
        dots.Delay1FrameCheck(gone, () => throw new InvalidOperationException("asked"));
        // Turned true only after the request, so a check made at once would show no dot. The other
        // condition throws if it is evaluated.
        due = true;
        gone.DestroyNow();
        Assert.Empty(button.Children);
        Frames(1);
        Assert.True(Assert.Single(button.Children).Active);
    }
}

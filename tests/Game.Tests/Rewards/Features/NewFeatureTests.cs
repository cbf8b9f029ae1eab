/*
 * Walks a newly unlocked feature through the running home screen, from the unlock request to the
 * visible button. The request is accepted at once, but the mode of its row decides whether the
 * popup replaces the open settings window or waits until the player closes it. Clicking the popup
 * sends the feature to its button and records the unlock in the save.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Rewards.Features;

public class NewFeatureTests : HomeTest
{
    [Theory]
    [InlineData(E_unlockOpen.跳回主页开启新功能, false)]
    [InlineData(E_unlockOpen.回到主页再开启新功能, true)]
    public void A_feature_is_presented_on_the_home_screen_and_flies_to_its_button(E_unlockOpen mode, bool waits)
    {
        const E_unlock feature = E_unlock.双倍收益, other = E_unlock.盾兵;
        Boot();
        var button = Lobby.starBtn.Object;
        Unlocks.MyDictionary[feature] = new() { openModel = mode };
        Unlocks.MyDictionary[other] = new() { openModel = E_unlockOpen.静默开启 };
        UI.Open<SettingContent>();
        Play(.5);

        Assert.True(Unlocks.CheckUnlock_withBtn(feature, button));
        Play(.5);
        Assert.Equal(waits, OnTop<SettingContent>() != null);
        if (waits)
            Press(Key.Escape);
        Play(1);
        Picture("new feature");
        var popup = OnTop<UnlockForce>()!;
        Assert.Equal((true, 0), (button.Active, button.CG().Alpha));
        // The popup blocks a second feature even though that one opens silently; the same request
        // succeeds below once the popup is finished, and brings up no popup of its own.
        Assert.False(Unlocks.CheckUnlock_withBtn(other, null));

        Click(popup.indent_order);
        Play(1.3);
        Assert.Equal((1, true), (button.CG().Alpha, Save.unlock_hash.Contains(feature)));
        Assert.True(Unlocks.CheckUnlock_withBtn(other, null));
        Assert.Null(OnTop<UnlockForce>());
    }
}

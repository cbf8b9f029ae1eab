/*
 * Looks for overlapping buttons on the fullest home screen the test can make, in Chinese and in
 * English. It opens all features, switches on what is still hidden, takes a picture, and then
 * compares the buttons' rectangles in pairs.
 */
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

public class HomeLayoutTests : HomeTest
{
    [Theory]
    [InlineData("zh")]
    [InlineData("en")]
    public void With_every_button_on_none_covers_another(string locale)
    {
        // Set before Boot, so that the screen is built with the texts of this language.
        LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale(locale));
        Boot();
        Base.FactoryLevel.Value = 24;
        GameApp.GetSystem<RewardSystem>().AddReward(Const.MineID, 356);
        (RandomOffers.Rule.CooldownTime, RandomOffers.Rule.CoolingTimeAdjustment) = (4, 0);
        Open(Enum.GetValues<E_unlock>());
        Play(8, framesPerSecond: 10);
        UIPanelStack.It.ClosePopPanelExceptConstView();
        Lobby.RefreshView();
        Play(1, framesPerSecond: 10);

        var buttons = Lobby.Object.AllBelow<Button>().FindAll(button => button != Lobby.starBtn.Object.Get<Button>());
        // Parents are switched on as well, since a button under an inactive parent would not be
        // seen.
        foreach (var button in buttons)
            button.Object.Active = button.Object.Parent!.Active = true;
        Lobby.ShowIncomeChangeUIPop(1_384_000, 1_250_000);
        Frames(1);
        Picture($"home {locale}", 720);

        // TakeWhile stops at the button itself, so a pair is compared once and no button with
        // itself. An empty result passes; otherwise the message names both buttons.
        Assert.Empty(
            from one in buttons
            from other in buttons.TakeWhile(earlier => earlier != one)
            where AreaOf(one).Overlaps(AreaOf(other))
            select $"{one.Object.Name} covers {other.Object.Name}");
    }

    /// <summary>Neighbours may touch.</summary>
    private static Rect AreaOf(Button button) =>
        Rect.Around(PlaceOf(button), button.Object.Get<Box>()!.Size).Grown(-5);
}

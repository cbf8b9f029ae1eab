using Kelvory.Engine.Drawing;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Home.Bubbles;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Areas.Panels;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Progression.Tutorial;

public sealed class OpeningTests : PanelTest
{
    private static List<PersonTalkContent> Bubbles =>
        UIManager.It.headUIRoot1.AllBelow<PersonTalkContent>(hidden: false);

    [Fact]
    public void A_new_game_shows_a_queue_and_asks_for_a_tap_on_the_camp_until_it_gets_one()
    {
        var camera = Camera.Main!;
        Assert.True(GameControl.It.Map_Layer_person.AllBelow<MapPersonControl>().Count >= 8);
        Assert.All([Office, Dummies], id => Assert.InRange(
            AreaOf(id).center.Position.X, camera.ToMap(new(0, 0)).X, camera.ToMap(new(Screen.Width, 0)).X));

        Tap<AreaRecruitContent>(Office);
        Assert.Single(Bubbles);
        Tap<MachineAreaContent>(Dummies);
        Assert.Empty(Bubbles);

        Restart(TimeSpan.Zero);
        Play(1);
        Assert.Empty(Bubbles);
    }
}

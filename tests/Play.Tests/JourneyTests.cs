using System.Globalization;
using System.Text.RegularExpressions;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Ui;
using Kelvory.Play.Journey;
using Kelvory.Play.Journey.Hands;
using Kelvory.Play.Playing;
using Microsoft.Extensions.Time.Testing;

namespace Kelvory.Play.Tests;

public sealed class JourneyTests : LoopTest
{
    [Fact]
    [Trait("Speed", "Slow")]
    public void A_new_player_gets_from_the_comic_into_era_3_without_getting_stuck()
    {
        using var output = new StringWriter();

        Assert.True(JourneyRun.Run(new Options { Days = 4 }, output), output.ToString());

        Assert.Matches(
            @"^day=4 level=\d+ era=3 stage=\d+ heroes=\d+ tasks=\d+ windows=\d+/\d+ stuck=0 errors=0 seconds=[\d.]+$",
            output.ToString().TrimEnd().Split('\n')[^1]);

        // In one long sitting, and in visits.
        double[] firstBattles = [.. Regex.Matches(output.ToString(), @"first battle in minute ([\d.]+)")
            .Select(match => double.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture))];
        Assert.Equal(2, firstBattles.Length);
        Assert.All(firstBattles, minute => Assert.InRange(minute, 5, 15));
    }

    [Theory]
    [InlineData("is covered by")]
    [InlineData("is hidden")]
    [InlineData("is disabled")]
    [InlineData("does not open")]
    public void A_button_that_a_person_could_not_use_stops_the_hand(string complaint)
    {
        using var machine = new Machine(new Options(), new FakeTimeProvider(Machine.NewGame));
        var hand = new Hand(new Playtime(machine, new Options()));
        var startup = machine.Launch(isAttended: false);
        hand.Time.Until(() => startup.IsPlayable, "no start");
        var button = UIManager.It.lobbyContent.Module.btnSetting;
        hand.Open<SettingContent>(button);
        hand.GoHome();

        if (complaint == "is covered by")
            new SceneObject("cover", button.Object.Parent!.Parent!).Add<Image>().Box.Size = new(5000);
        else if (complaint == "is hidden")
            button.Object.Parent!.Active = false;
        else if (complaint == "is disabled")
            button.Interactable = false;
        else
            button.SetListener(null);

        Assert.Contains(complaint, Assert.Throws<StuckException>(() => hand.Open<SettingContent>(button)).Message);
    }
}

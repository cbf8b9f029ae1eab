using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Controls;

namespace Kelvory.Engine.Tests.Ui;

public class ControlTests : CanvasTest
{
    private readonly List<string> heard = [];

    [Fact]
    public void A_button_out_of_use_swallows_the_click_but_code_can_still_press_it()
    {
        var card = Plate(Root, 400, 400).Add<Button>();
        var button = Plate(card.Object, 100, 100).Add<Button>();
        card.Clicked += () => heard.Add("card");
        button.Clicked += () => heard.Add("replaced");
        button.SetListener(() => heard.Add("button"));
        Click(button);
        var group = button.Object.Add<CanvasGroup>();
        group.Interactable = false;
        Click(button);
        button.Click();
        group.BlocksPointer = false;
        Play(.6);
        Click(button);
        Assert.Equal(["button", "button", "card"], heard);
    }

    [Fact]
    public void One_tab_of_a_copied_group_is_on_and_the_old_one_hears_of_a_change_first()
    {
        var model = Plate(new SceneObject("outside"), 400, 100).Add<ToggleGroup>();
        for (int i = 0; i < 2; i++)
        {
            var tab = Plate(model.Object, 100, 100, x: i * 100, name: $"{i}");
            tab.Add(new Toggle { Group = model, OnMark = Plate(tab, 10, 10), IsOn = i == 0 });
        }

        var tabs = model.Copy(Root).Toggles;
        tabs.ForEach(tab => tab.Changed += on => heard.Add($"{tab.Object.Name} {on}"));
        Click(tabs[0]);
        Click(tabs[1]);
        tabs[1].IsOn = true;
        tabs[0].SetQuietly(true);
        Assert.Equal(["0 False", "1 True"], heard);
        Assert.Equal([true, false], tabs.Select(tab => tab.OnMark!.Active));
    }

    [Fact]
    public void A_slider_follows_the_pointer_in_whole_steps_and_stays_within_its_ends()
    {
        var track = Plate(Root, 400, 40);
        var slider = (Slider)track.Add(new Slider { Max = 10, WholeNumbers = true, Fill = Plate(track, 0, 0).Box });
        slider.Changed += value => heard.Add($"{value}");
        Drag(track, new Vector2(90, 300), frames: 1);
        Assert.Equal(280, slider.Fill!.Size.X, .01f);
        Drag(track, new Vector2(900, 0), frames: 1);
        slider.Max = 4;
        slider.SetQuietly(float.NaN);
        Assert.Equal(["5", "7", "5", "10", "4"], heard);
        Assert.Equal(0, slider.Value);
    }
}

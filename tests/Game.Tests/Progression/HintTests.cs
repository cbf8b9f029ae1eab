using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Progression.Hints;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using static Kelvory.Game.Progression.Hints.WeakGuideSystem.E_weakGuideType;

namespace Kelvory.Game.Tests.Progression;

public class HintTests : TaskTest
{
    private static readonly Vector2 Lawn = new(540, 500);

    private static PointingFinger Finger => UI.WeakGuideUI.Get<WeakGuideUI>()!.Finger;

    private static WeakGuideSystem Hints => GameApp.GetSystem<WeakGuideSystem>();

    [Theory]
    [InlineData(1, 2)]
    [InlineData(9, 15)]
    public void An_idle_player_is_led_to_the_task_list_and_its_first_row(int level, int seconds)
    {
        Base.FactoryLevel.Value = level;
        Play(7, framesPerSecond: 10);
        TutorialSkip.Set(false);
        Click(Lawn);
        Play(seconds - .5, framesPerSecond: 20);
        Assert.False(Finger.Object.Active);
        Play(1.2, framesPerSecond: 20);
        AssertFingerIsOn(Lobby.task_btn);
        Assert.False(Finger.fromBelow.Active, "The hand covers the bottom bar.");

        Click(Finger);
        Play(1);
        AssertFingerIsOn(UI.Find<TaskSelectPanel>()!.taskMain.rows[0].task_list_getBtn);
    }

    [Fact]
    public void A_hint_leads_from_window_to_window_and_idleness_does_not_replace_it()
    {
        OwnHeroAndWait();
        Hints.SetGuideCircle(instructor_levelUp, 1);
        Hints.SetGuideCircle(instructor_levelUp, 19);
        TutorialSkip.Set(false);
        Play(16, framesPerSecond: 10);
        TutorialSkip.Set(true);
        AssertFingerIsOn(Lobby.btnInstructor);

        for (int window = 0; window < 2; window++)
        {
            Click(Finger);
            Play(1);
        }

        AssertFingerIsOn(UI.Find<InstructorDetailContent>()!.upgradeBtn);
        Picture("hint");
        Click(Finger);
        Play(.5);
        Assert.False(Finger.Object.Active);
    }

    [Fact]
    public void A_hint_finds_a_hero_at_the_far_end_of_the_list()
    {
        foreach (int hero in Enumerable.Range(2, 17))
            Base.ManagerDatas[hero] = new(rank: 1, level: 20);
        OwnHeroAndWait();
        Hints.SetGuideCircle(instructor_levelUp, 1);

        for (int window = 0; window < 2; window++)
        {
            Play(1);
            Click(Finger);
        }

        Assert.Equal(1, UI.Find<InstructorDetailContent>()!.instructorId);
    }

    [Fact]
    public void The_hands_to_a_heros_level_button_go_at_each_touch()
    {
        OwnHeroAndWait();
        var top = UI.GetLayerRoot(UILayer.top);
        GameApp.SendCommand(new LowGuide_UpgradeInstructorCommand());

        for (int window = 0; window < 2; window++)
        {
            Click(Assert.Single(top.AllBelow<PointingFinger>(hidden: false)));
            Play(1);
        }

        var hand = Assert.Single(top.AllBelow<PointingFinger>(hidden: false));
        Assert.Equal(PlaceOf(UI.Find<InstructorDetailContent>()!.upgradeBtn), hand.Object.Position);
    }

    private static void AssertFingerIsOn(IPlaced button)
    {
        Assert.True(Finger.Object.Active);
        Assert.InRange(Vector2.Distance(PlaceOf(button), Finger.Object.Position), 0, 1);
    }

    private void OwnHeroAndWait()
    {
        (Base.FactoryLevel.Value, Base.ManagerDatas[1]) = (3, new(rank: 1, level: 1));
        Play(7, framesPerSecond: 10);
    }
}

using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Bubbles;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Progression;

public class TalkTests : PlayTest
{
    /// <summary>Nobody in a new game has a reason to say this.</summary>
    private const E_PersonTalks Kind = E_PersonTalks.jiuguan;

    public TalkTests() => Boot();

    private static PersonTalkSystem Talk => GameApp.GetSystem<PersonTalkSystem>();

    [Fact]
    public void A_bubble_shows_only_on_the_screen_and_then_its_kind_cools_down()
    {
        Play(4, framesPerSecond: 10);
        Assert.False(Says(Kind, x: -31));
        Assert.True(Says(Kind, x: -29));
        Play(TableManager.It.table.BubbleDataByID[(int)Kind].CD - 1, framesPerSecond: 5);
        Assert.False(Says(Kind));
        Play(1.4, framesPerSecond: 5);
        Assert.True(Says(Kind));

        Assert.False(Says((E_PersonTalks)99));
        ExpectError("说话系统需要的话语不存在99");
    }

    [Fact]
    public void Each_camp_has_one_badge_also_in_the_next_era()
    {
        Assert.Equal(TrainingUtil.AllTrainingIDs.Count, Badges());
        GameControl.It.Debug_EnterNextEra();
        Play(8, framesPerSecond: 10);
        Assert.Equal(TrainingUtil.AllTrainingIDs.Count, Badges());

        static int Badges() => UI.headUIRoot1.AllBelow<PersonTalkContent>(hidden: false)
            .Count(bubble => bubble.Object.CG().BlocksPointer);
    }

    private static bool Says(E_PersonTalks kind, float x = 540)
    {
        var person = GameControl.It.Map_Layer_person.AllBelow<MapPersonControl>(hidden: false)
            .First(one => !Talk.CheckPersonTalking(one.Object.Id));
        var position = person.Object.Position;
        person.Object.Position = Camera.Main!.ToMap(new Vector2(x, 900));
        GameApp.SendCommand(new Command_person_talk { person = person, talks = kind });
        person.Object.Position = position;
        return Talk.CheckPersonTalking(person.Object.Id);
    }
}

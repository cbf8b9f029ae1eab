/*
 * Tests the bubbles over people's heads: spoken lines, faces, guide arrows, the badge of an area's
 * manager, and the work bar. Talk bubbles come from a pool through Spawn and are reused, so
 * several tests check that nothing from an earlier use shows up in the next. A test sets up the
 * save, often calls Flush to announce the change, lets frames pass, and then compares what Seen
 * reads from the bubble. Badge and BadgeOfWeakManager prepare area 21 for the manager tests.
 */
using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;
using Kelvory.Engine.Ui;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Home.Bubbles;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Areas;
using static Kelvory.Game.Home.Bubbles.PersonTalkContent;

namespace Kelvory.Game.Tests.Home.Bubbles;

public sealed class BubbleTests : AreaTest
{
    private readonly SceneObject person;

    public BubbleTests()
    {
        person = Stage.Add(new SceneObject("person"));
        GameApp.GetUtility<UnlockUtility>().SetScriptable();
    }

    private static PoolUtility Pools => GameApp.GetUtility<PoolUtility>();

    private static List<PersonTalkContent> Shown => UI.headUIRoot1.AllBelow<PersonTalkContent>(hidden: false);

    /// <summary>
    /// A duration of 3.9 counts as 3 whole seconds, and the bubble is gone between 3.1 and 3.2
    /// seconds after the call. An empty line must be gone at once, whatever duration it was given.
    /// </summary>
    [Theory]
    [InlineData("Hello!", 3.9f, 3.1)]
    [InlineData("", 3, 0)]
    public void A_line_stays_for_its_whole_seconds_and_an_empty_one_not_at_all(string line, float during, double stay)
    {
        double start = Clocks.Now;
        Spawn().SetData(line, person, during).Forget();
        // The limit of 5 seconds ends the loop even if the bubble stays, so that the range check
        // below fails instead of the test hanging.
        while (Shown.Count > 0 && Clocks.Now < start + 5)
            Frames(1);
        Assert.InRange(Clocks.Now - start, stay, stay + .1);
    }

    [Fact]
    public void Of_200_bubbles_none_is_left_over_and_none_shows_what_another_was_given()
    {
        // Keyed by bubble, so a reused one overwrites its former entry. The number of entries is
        // therefore the number of different instances the pool handed out.
        var given = new Dictionary<PersonTalkContent, (SceneObject Person, string Shows)>();
        int tweens = Tweens.Count;
        for (int i = 0; i < 200; i++)
        {
            // Each speaker gets its own X, from 0 to 199, so a bubble that follows the speaker of
            // an earlier use is noticed by its position.
            var (bubble, speaker) = (Spawn(), new SceneObject("speaker", person) { Position = new Vector2(i, 0) });
            var (task, shows) = (i % 3) switch
            {
                0 => (bubble.SetData($"line {i}", speaker, 3), $"line {i}"),
                1 => (bubble.SetFaceData($"{i % 25}", speaker, 3), $"face_{i % 25} 80 0"),
                _ => (bubble.SetGuideArrow(speaker, 2), "ty_pic_jiantou 128 -90"),
            };
            task.Forget();
            given[bubble] = (speaker, shows);
            // Five frames give the bubble time to fade in, which the check of Alpha relies on.
            Frames(5, .05f);
            Assert.Equal(1, bubble.Object.Get<CanvasGroup>()!.Alpha, .05f);
            Assert.All(Shown, one =>
            {
                Assert.Equal(given[one].Shows, Seen(one));
                Assert.Equal(given[one].Person.Position.X, one.Object.Position.X, .001f);
            });

            // Some are recycled early, and so are some of the speakers.
            if (i % 7 == 0)
                Pools.Despawner(bubble);
            else if (i % 5 == 0)
                speaker.EndUse();
            // One more frame lets a bubble notice that its speaker is gone. At i = 35 both
            // conditions hold, but the first branch wins: the bubble is recycled and the speaker
            // stays.
            Frames(1, .05f);
            Assert.Equal(i % 7 != 0 && i % 5 != 0, bubble.IsRunning);
        }

        // Four seconds outlast the longest duration given, 3. After that no bubble may be visible,
        // and the tween count must be back at its value from before the loop.
        Play(4);
        Assert.Equal((0, tweens), (Shown.Count, Tweens.Count));
        // A round plays six frames of .05 s, or .3 s, so a bubble of 3 seconds lives through about
        // ten rounds. More than 15 instances for 200 bubbles would mean that they are not reused.
        Assert.InRange(given.Count, 2, 15);
    }

    [Fact]
    public void A_badge_offers_a_manager_only_once_there_are_any_and_a_drag_does_not_take_the_offer()
    {
        var badge = Badge();
        var offer = badge.Object.Children[^1];
        Assert.Equal((InstructorStatus.belock, false), (badge.Status, offer.Active));
        Set(21, rank: 1);
        Frames(33);
        Assert.Equal((InstructorStatus.empty, false), (badge.Status, offer.Active));

        // The offer needs two things in turn: the unlocked feature makes it visible, and the first
        // manager in the save turns on its second child.
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.引导_经理抽奖);
        Flush();
        Assert.Equal((true, false), (offer.Active, offer.Children[1].Active));
        Home.ManagerDatas[1] = new(0, 1);
        Flush();
        Assert.True(offer.Children[1].Active);

        // The number of visible texts stands for an open window: it must stay the same after the
        // drag and grow after the click.
        int texts = Texts();
        Drag(offer, new Vector2(34, 0));
        Frames(5);
        Assert.Equal(texts, Texts());
        Click(offer);
        Frames(5);
        Assert.True(Texts() > texts);

        static int Texts() => UI.Object.AllBelow<Engine.Text.Label>(hidden: false).Count;
    }

    [Fact]
    public void A_badge_shows_the_share_of_its_manager_who_complains_until_he_is_good_enough()
    {
        var badge = BadgeOfWeakManager();
        // If an income already contains a bonus of 20%, the bonus is .2 / 1.2 of it: for an income
        // of 120 that is 20.
        string share = NumberSuffix.GetDoubleString(TrainingUtil.GetMachineIncome_PerMin(Home, 21, true) * .2f / 1.2);
        Assert.Equal($"<sprite name=Coin>+{share}/分钟", badge.Object.Children[^2].Get<Engine.Text.Label>()!.Text);
        Assert.Equal((InstructorStatus.noauto, ""), (badge.Status, Seen(badge)));

        Pass(31);
        Play(2.5);
        Assert.Equal(LanguageConfig.Get("冒泡_39_1"), Seen(badge));
        Play(2);
        Assert.Equal((InstructorStatus.noauto, ""), (badge.Status, Seen(badge)));
        // Level 5 meets the ManageLevel set in BadgeOfWeakManager, so even the longer Pass(99)
        // must bring no complaint.
        Home.ManagerDatas[1] = new(0, 5);
        Flush();
        Pass(99);
        Play(1);
        Assert.Equal((InstructorStatus.auto, ""), (badge.Status, Seen(badge)));

        // Recycled in the middle of a complaint, it must not fade or stop its next use.
        Home.ManagerDatas[1] = new(0, 1);
        Flush();
        Pass(61);
        Play(1);
        Pools.Despawner(badge);
        // The pool has to return the very same instance, or the checks below would prove nothing
        // about leftovers.
        Assert.Same(badge, Spawn());
        // The 9 seconds outlast the Play(5) below, so the face must still be there, fully opaque.
        badge.SetFaceData("3", person, 9).Forget();
        Flush();
        Play(5);
        Assert.Equal(("face_3 80 0", 1), (Seen(badge), badge.Object.Get<CanvasGroup>()!.Alpha));
    }

    [Fact]
    public void Where_soldiers_may_slack_a_badge_has_a_head_that_turns_while_the_camp_runs_by_itself()
    {
        var barred = (ISet<E_unlock>)UnlockUtility.LockForce;
        barred.Remove(E_unlock.士兵偷懒);
        // LockForce is static and outlives this game. The feature has to go back in at the end, or
        // later tests would run without the bar.
        Life.Game.OnEnd(() => barred.Add(E_unlock.士兵偷懒));
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.士兵偷懒);
        var badge = BadgeOfWeakManager();
        Assert.Equal("face_noauto 80 0", Seen(badge));

        Home.ManagerDatas[1] = new(0, 5);
        Flush();
        Play(2.5);
        Assert.Equal("face_auto", badge.Icon.Sprite!.Name);
        Assert.InRange(badge.Icon.Object.LocalRotation, -100, -80);

        // There is no Flush here: the badge has to notice the weaker manager by itself within a
        // second.
        Home.ManagerDatas[1] = new(0, 1);
        Play(1);
        Assert.Equal("face_noauto 80 0", Seen(badge));
    }

    [Fact]
    public void A_work_bar_gives_way_to_the_sign_of_a_slacker_and_flashes_for_a_second_when_he_wakes()
    {
        var bar = Templates.Load("Map/Bubbles/PersonWorkProgressContent").Copy(UI.headUIRoot1)
            .Get<PersonWorkProgressContent>()!;
        // A second object under the same root makes the order of siblings visible: the sign comes
        // after it, the work bar before it.
        var other = Spawn().Object;
        person.Position = new Vector2(3, 4);

        bar.SetLazy(person);
        Assert.Equal((false, true, false), Parts());
        Assert.Equal([other, bar.Object], UI.headUIRoot1.Children);
        // The sign hangs 1.3 above the person: 4 + 1.3 = 5.3.
        Assert.InRange(Vector2.Distance(new Vector2(3, 5.3f), bar.Object.Position), 0, .001f);

        bar.SetData(.25f, null);
        Play(.9);
        Assert.Equal(((true, false, true), .25f), (Parts(), bar.fill.FillAmount));
        Assert.Equal([bar.Object, other], UI.headUIRoot1.Children);
        // This call comes .9 s after the flash began and must not start it again: at .9 + .2 = 1.1
        // s the flash is over.
        bar.SetData(.5f, null);
        Play(.2);
        Assert.Equal((true, false, false), Parts());

        (bool Bar, bool Sign, bool Flash) Parts() =>
            (bar.progressGo.Active, bar.lazyGo.Active, bar.outLazyEffect.Active);
    }

    private static PersonTalkContent Spawn() =>
        Pools.Spawner(E_Pool.persontalk, UI.headUIRoot1).Get<PersonTalkContent>()!;

    /// <summary>
    /// Announces that the save has changed, so that bubbles bring themselves up to date.
    /// </summary>
    private static void Flush() => GameApp.SendEvent<Event_soonFlush>();

    /// <summary>The text, and the icon's sprite, width and rotation, if they are active.</summary>
    private static string Seen(PersonTalkContent bubble)
    {
        var icon = bubble.Icon.Object;
        return (bubble.QTxt_talkDescT.IsRunning ? bubble.QTxt_talkDescT.Text : "")
            + (icon.Active ? $"{bubble.Icon.Sprite!.Name} {icon.Box!.Size.X} {icon.LocalRotation}" : "");
    }

    /// <summary>He is of level 1, and the camp runs by itself from level 5 on.</summary>
    private PersonTalkContent BadgeOfWeakManager()
    {
        // The new table has to be in place before the row is changed, or the change would be lost
        // with the old one.
        TableManager.It.table = TableManager.Read();
        AreaRows.Rank(21, 1)!.ManageLevel = 5;
        Set(21, rank: 1);
        Home.ManagerDatas[1] = new(0, 1);
        // Assigns manager 1 to area 21; the entry in ManagerDatas alone does not place him.
        Home.managerPlanDatas.Add(new(1, 21));
        return Badge();
    }

    private PersonTalkContent Badge()
    {
        var badge = Spawn();
        badge.SetAreaData(21, person);
        Frames(1);
        return badge;
    }
}

/*
 * Checks the labels that float over the areas of the factory: which face each one shows, what a
 * tap on it does, and how it follows its area and the language. A test puts the home, the tables
 * or an area into a state, usually enters the factory, and reads the label through Face, which
 * first lets enough frames pass for a refresh. A face is recognised by the name of the one active
 * child of the label, and null means that the label shows nothing. Taps are checked both by real
 * clicks and by comparing the area's current click action with its own. The last test runs the
 * follower alone, without a factory.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Tests.Areas;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Home.Labels;

public sealed class AreaLabelTests : FactoryTest
{
    [Fact]
    public void A_label_follows_its_area_from_the_offer_to_the_finished_building()
    {
        // The row below is edited in place, so the freshly read tables must be installed first;
        // otherwise the edit would land in the tables being replaced.
        TableManager.It.table = TableManager.Read();
        var row = AreaRows.Base(22)!;
        (row.FactoryLevel, row.NeedSpendCoin, row.NeedSpendTime) = (2, "518", 5);
        EnterFactory();
        var label = Root.areaHeadUIs[22].content;
        // Area 23 gets its label only after 22 is built, as the end of the construction shows
        // below.
        Assert.False(Root.areaHeadUIs.ContainsKey(23));
        Assert.Equal("cantUnlockShow", Face(22));
        // The home is at level 1 of the 2 demanded, which gives 1/2 and a half-full bar.
        Assert.Equal(("1/2", .5f), (label.cantUnlockShow.progressT.Text, label.cantUnlockShow.progress.Value));
        Click(label.cantUnlockShow.progress);
        Frames(3);
        Assert.Contains(UI.Object.AllBelow<Label>(hidden: false), text => text.Text == "家园需要达到2级");

        (Home.FactoryLevel.Value, Home.Coin.Value) = (2, 517);
        // 517 coins are one short of the price of 518: the offer is shown, but in red and without
        // its bubble enabled. One more coin turns both.
        var offer = label.canUnlockShow;
        Assert.Equal(("canUnlockShow", "<sprite name=Coin> 518"), (Face(22), offer.costT.Text));
        Assert.Equal((ColorHelper.text_red, false), (offer.costT.Color, offer.bubble.Enabled));
        // Once the area is on offer, a tap runs the area's own OnClick in place of the message
        // about the home level.
        Assert.Equal(Camp(22).OnClick, Camp(22).sendClickAction!.OnClick);
        Home.Coin.Value = 518;
        Assert.Equal(("canUnlockShow", Color.White, true), (Face(22), offer.costT.Color, offer.bubble.Enabled));

        TrainingUtil.Unlock(Home, 22, free: false);
        Pass(2);
        var work = label.upgradeRankingShow;
        // Two of the five seconds have passed, so the bar stands at 2/5 = .4 and three seconds
        // remain.
        Assert.Equal(("upgradeRankingShow", "建造中", .4f), (Face(22), work.nameT.Text, work.progress.Value));
        Assert.StartsWith("<sprite name=timer>3", work.progressT.Text);
        Pass(3);
        Assert.Equal((null, "cantUnlockShow"), (Face(22), Face(23)));

        LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale("en"));
        Frames(10);
        Assert.Equal(LanguageConfig.Get("盾牌训练场"), Root.areaHeadUIs[23].content.cantUnlockShow.nameT.Text);
        // The labels hang below two roots of the UI and not below the factory, so they must be
        // removed separately when the factory goes.
        Root.Object.Destroy();
        Frames(2);
        Assert.Empty(UI.headUIRoot2.Children.Concat(UI.headUIRoot.Children));
    }

    [Fact]
    public void An_area_opens_once_its_home_level_is_reached_although_its_label_was_not_drawn_again()
    {
        EnterFactory();
        Assert.Equal("cantUnlockShow", Face(22));

        // No frame runs between this change and the tap, so the label still has its locked face.
        // The tap has to go by the present level.
        Home.FactoryLevel.Value = AreaRows.Base(22)!.FactoryLevel;
        Camp(22).sendClickAction!.Tap();

        Assert.Equal(22, UI.Find<MachineAreaContent>()?.AreaID);
    }

    [Fact]
    public void An_area_that_is_built_without_having_been_for_sale_gets_its_own_tap_back()
    {
        EnterFactory();
        // Building directly skips the offer, which in the first test was the step that had
        // restored the area's tap.
        Build(22);
        Assert.Null(Face(22));
        Assert.Equal(Camp(22).OnClick, Camp(22).sendClickAction!.OnClick);
    }

    /// <summary>
    /// The first case meets every condition. Each of the others breaks exactly one: an income level
    /// short, a coin short, or a rank of a later era.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true, "canUpgradeRankShow")]
    [InlineData(1, 0, true, null)]
    [InlineData(0, 1, true, null)]
    [InlineData(0, 0, false, null)]
    public void A_rank_is_offered_only_when_it_can_be_had(int levelsShort, int coinsShort, bool inEra, string? face)
    {
        // Reads as (NeedAgeLevel > 2) != inEra: true picks the first rank that needs era 2 or
        // less, false the first that needs a later one.
        var row = Tables.BuildingRank.First(one => one.ID == 21 && one.NeedAgeLevel > 2 != inEra);
        // Speed and slots are at their maximum, so only the income level can hold the rank back.
        Set(21, row.Rank, row.IncomeLevelMax - levelsShort, row.SpeedLevelMax, row.SlotLevelMax);
        (Home.FactoryLevel.Value, Home.Coin.Value) = (99, AreaRows.Coins(row.NeedSpendCoin) - coinsShort);
        EnterFactory();
        Assert.Equal(face, Face(21));
    }

    [Fact]
    public void A_label_takes_no_tap_that_its_area_would_not_take()
    {
        EnterFactory();
        int taps = 0;
        var bar = Root.areaHeadUIs[22].content.cantUnlockShow.progress;
        // The counter replaces the area's action. The first click reaches it through the label;
        // the second must not, because tap shapes are switched off.
        Camp(22).OverrideClickFunc(() => taps++);
        Click(bar);
        TapShape.AreEnabled = false;
        Click(bar);
        Assert.Equal(1, taps);
    }

    [Fact]
    public void The_barracks_show_the_lines_in_training_and_catch_up_when_they_come_into_sight()
    {
        EnterFactory();
        var barracks = Area<AreaBarrack>(101);
        var label = barracks.headUI.content;
        Assert.Equal((false, false), (label.shooterT.IsRunning, label.knightT.IsRunning));
        Build(22);
        Frames(2);
        Assert.Equal((true, false), (label.shooterT.IsRunning, label.knightT.IsRunning));

        BarrackNewUtil.Max(out int room, out _, out _);
        BarrackNewUtil.Total(out int stock, out _, out _);
        BarrackNewUtil.Store(SoldierType.Warrior);
        // The increment accounts for the soldier just stored and also sets the start of the loop
        // below, which then fills the room exactly.
        Assert.Equal(($"{++stock}/{room}", "ty_slider_office2"), Warriors());
        // At x = 11 the barracks are out of sight and their label is hidden while the stock grows.
        // Back at 10, one frame must be enough to show the full stock.
        barracks.Object.Position = new Vector2(11, 0);
        Frames(1);
        for (int i = stock; i < room; i++)
            BarrackNewUtil.Store(SoldierType.Warrior);
        Assert.False(barracks.headUI.IsShow());
        barracks.Object.Position = new Vector2(10, 0);
        Frames(1);
        Assert.Equal(($"{room}/{room}", "ty_slider_office3"), Warriors());

        (string, string) Warriors() => (label.warriorT.Text, label.warriorSli.Fill!.Object.Get<Image>()!.Sprite!.Name);
    }

    [Fact]
    public void Labels_that_have_nothing_new_to_say_allocate_nothing()
    {
        Home.FactoryLevel.Value = 2;
        EnterFactory();
        // Lets the labels do their first drawing, whose allocations are not meant to count.
        Frames(20);
        long before = GC.GetAllocatedBytesForCurrentThread();
        foreach (var (id, label) in Root.areaHeadUIs)
        {
            // The changed balance makes each label check its state again although what it shows
            // stays the same.
            Home.Coin.Value++;
            label.RefreshView(Root.machines[id]);
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void The_follower_moves_a_label_until_its_target_is_gone()
    {
        var (label, target) = (new AreaHeadUI(), Stage.Add(new SceneObject("target")));
        label.Init(Engine.Content.Templates.Load("Map/Labels/AreaHeadContent"));
        // The offset is added to the target's position: (2, 3) + (0, 1) = (2, 4). The label must
        // keep that place after the target is destroyed.
        HeadUIFollowTrusteeship.It.Registor(label, target, Vector2.UnitY);
        target.Position = new Vector2(2, 3);
        Frames(2);
        target.DestroyNow();
        Frames(2);
        Assert.Equal(new Vector2(2, 4), label.go!.Position);
    }

    /// <summary>The name of what the area's label shows at its next refresh.</summary>
    private string? Face(int area)
    {
        // SingleOrDefault throws if two faces are active at once, so each call also checks that a
        // label never shows more than one.
        Frames(11);
        return Root.areaHeadUIs[area].go!.Children.SingleOrDefault(face => face.Active)?.Name;
    }
}

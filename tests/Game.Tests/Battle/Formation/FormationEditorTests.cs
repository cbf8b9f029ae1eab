/*
 * Edits the formation before a battle by taps, drags and buttons, and checks the saved slot list.
 * That list has five entries, one hero id per slot and -1 for an empty one; the shown figures must
 * agree with it. Tests write the save before Enter, because the editor reads and cleans it on
 * opening. The defence formation has a list of its own and is written when its button confirms it.
 */
using System.Numerics;
using Kelvory.Engine.Input;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Core;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Messages;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Tests.Battle.Formation;

public class FormationEditorTests : BattleScreenTest
{
    /// <summary>
    /// Home levels at which that many slots are open, not numbers of slots.
    /// </summary>
    private const int ThreeSlots = 5, AllSlots = 20;

    /// <summary>
    /// Searched anew on each use, so the list follows figures that come and go.
    /// </summary>
    private static List<PB_battle_map_person_drag> Figures => Shown<PB_battle_map_person_drag>(Editor);

    private static List<PB_click_instructor> Cards => Shown<PB_click_instructor>(Editor);

    [Fact]
    public void Opening_drops_heroes_that_are_unknown_twice_there_or_on_locked_slots()
    {
        Own(ThreeSlots, 1, 2);
        // The second 1 is a duplicate, 17 isn't owned, and 2 sits on the fourth slot while three
        // are open. Hero 1 keeps its place, and nobody moves up. Must follow Own, which overwrites
        // the list.
        Save.battle_drag_pos = [1, 1, 17, 2, -1];
        Enter();
        Assert.Equal([1, -1, -1, -1, -1], Save.battle_drag_pos);
        Assert.Single(Figures);
        Assert.True(Editor.weakGuide_alter.Active);
    }

    [Fact]
    public void Taps_place_and_remove_heroes_and_an_empty_formation_does_not_start()
    {
        // At home level 1 two slots are open, so Own puts one hero more into the save than fits,
        // and opening leaves the third without a place.
        Own(homeLevel: 1, 1, 2, 3);
        Enter();
        var third = Cards.Single(card => !card.select_img.Active);
        Click(third);
        Assert.Equal("位置满了", Shown<TipsContent>(UI).Single().tipsT.Text);

        // A tap on the figure frees the first slot, which the next tap on the card fills: 1, 2
        // becomes 3, 2.
        Click(FigureOf(1));
        Click(third);
        Assert.Equal([3, 2, -1, -1, -1], Save.battle_drag_pos);
        Assert.Equal([2, 3], Figures.Select(figure => figure._personId).Order());

        // FindAll builds its list before the first click, so cards that lose their mark on the way
        // don't disturb the loop.
        Cards.FindAll(card => card.select_img.Active).ForEach(Click);
        Play(1);
        Click(Editor.startBtn);
        Play(1);
        Assert.False(Model.battle_run);
        Assert.Empty(Shown<Fighter_control>(Editor.drag_container_self));
    }

    /// <summary>
    /// The third row lies about 57 from the point of the second row and 100 from that of the first,
    /// so the hero lands on the second slot and swaps.
    /// </summary>
    [Theory]
    [InlineData(-100, -130, "-1,2,1")] // an empty slot
    [InlineData(0, -250, "2,1,-1")] // a taken one: they swap
    [InlineData(-40, -210, "2,1,-1")] // two in reach: only the nearer counts
    [InlineData(-210, 70, "1,2,-1")] // a locked one
    [InlineData(400, 0, "1,2,-1")] // nowhere
    [InlineData(300, -700, "1,2,-1")] // over the list, where the drag ends
    public void A_dropped_figure_goes_to_the_nearest_open_slot_or_back(float x, float y, string expected)
    {
        Own(ThreeSlots, 1, 2);
        Enter();
        Drag(FigureOf(1), new Vector2(x, y));
        Settle();
        Assert.Equal(expected, string.Join(',', Save.battle_drag_pos.Take(3)));
        var slots = new SlotMarkers(Shown<PB_battle_map_drag_pos>(Editor));
        // The picture must follow the save: once settled, each figure stands on the slot its hero
        // is saved in.
        Assert.All(Figures, figure => Assert.InRange(
            Vector2.Distance(slots.PositionOf(Save.battle_drag_pos.IndexOf(figure._personId)), figure.Object.Position),
            0, .01));
    }

    [Fact]
    public void A_drag_from_the_lowest_slot_may_dip_on_its_way()
    {
        Own(AllSlots, 1);
        Save.battle_drag_pos = [-1, -1, -1, -1, 1];
        Enter();
        Hold(FigureOf(1).Object.Position);
        // The first move goes down towards the card list, where a drag can end; the second brings
        // the figure up to the second slot. It must survive the dip.
        MoveBy(new Vector2(100, -100), frames: 4);
        MoveBy(new Vector2(100, 160), frames: 4);
        LetGo();
        Assert.Equal([-1, 1, -1, -1, -1], Save.battle_drag_pos);
    }

    [Fact]
    public void One_key_deploys_the_strongest_with_shields_in_front_and_a_double_start_counts_once()
    {
        // Levels equal ids here, so hero 1 is the weakest of four and is left out when three slots
        // are open.
        Own(ThreeSlots, 1, 2, 3, 6);
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.战斗_一键上阵);
        Enter();
        int starts = 0;
        // Tied to the window's life, so it can be added only after Enter.
        EventManager.instance.AddListener<BattleView_drag_fighter.Event_buzhenEnd_startFight>(
            _ => starts++, View.Life);

        Editor.autoUpBtn.Click();
        Assert.Equal([6, 3, 2, -1, -1], Save.battle_drag_pos);
        Editor.startBtn.Click();
        // No frame runs between the two clicks, so the first has had no time to hide the button.
        Editor.startBtn.Click();
        Until(() => Model.battle_run);
        Assert.Equal(1, starts);
        Assert.Equal([2, 3, 6],
            Rules.fighters.Where(one => one.isHero && !one.isEnemy).Select(one => one.monsterId).Order());
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, -1)]
    public void The_defence_formation_is_kept_by_its_button_and_dropped_by_the_back_key(bool saves, int expected)
    {
        Own(ThreeSlots, 1);
        Enter("", E_battleMapType.arena_setDefenceZhenrong);
        Click(Cards[0]);
        if (saves)
            Click(Editor.startBtn);
        else
            Press(Key.Escape);
        Until(() => !UI.IsOpen<BattleView>());
        // Own doesn't fill the defence list, so a 1 here can come only from the tap and the
        // button.
        Assert.Equal(expected, Save.battle_drag_pos_defence[0]);
        Assert.Empty(Rules.fighters);
    }

    [Fact]
    public void Leaving_the_defence_formation_in_the_middle_of_a_drag_drops_that_too()
    {
        Own(ThreeSlots, 1);
        Save.battle_drag_pos_defence = [1, -1, -1, -1, -1];
        Enter("", E_battleMapType.arena_setDefenceZhenrong);
        Hold(FigureOf(1).Object.Position);
        // Carries the hero over another slot without releasing it. The release comes after the
        // back key, and must not write the move into the save.
        MoveBy(new Vector2(-100, -130), frames: 4);
        Press(Key.Escape);
        LetGo();
        Until(() => !UI.IsOpen<BattleView>());
        Assert.Equal([1, -1, -1, -1, -1], Save.battle_drag_pos_defence);
    }

    /// <summary>
    /// Throws if the hero has no visible figure or more than one, so it also guards against
    /// duplicates.
    /// </summary>
    private static PB_battle_map_person_drag FigureOf(int id) => Figures.Single(figure => figure._personId == id);
}

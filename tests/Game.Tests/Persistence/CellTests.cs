/*
 * Pins down when a save cell notifies its listeners, when it is marked for saving and what then
 * reaches the disk. A change sets need_save on the cell, and SaveHandler.Save, or AutoTickSave
 * once its interval is over, writes the marked cells, after which the tests read SavedFile or
 * count Disk.Writes. Cells register with the shared SaveHandler when they are constructed, so even
 * one that no variable holds takes part in the next save.
 */
using Kelvory.Game.Persistence.Cells;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

public class CellTests : SavedGameTest
{
    [Fact]
    public void Each_kind_of_change_notifies_and_marks_in_its_own_way()
    {
        var number = new SaveData<int>("number", 1);
        var any = new SaveDataAny<int>("any", 1);
        var list = new SaveList<int>("list");
        var lists = new SaveDictionary<int, List<int>>("lists", () => []);

        Check(number, () => number.Value = 1, notifies: false, marks: false);
        Check(number, () => number.Value = 2, notifies: true, marks: true);
        Check(any, () => any.Value = 1, notifies: true, marks: true);
        Check(list, () => list.Add(1), notifies: false, marks: true);
        Check(list, () => list.Remove(7), notifies: false, marks: true);
        Check(list, () => list[0] = 2, notifies: true, marks: true);
        Check(lists, () => lists[1].Add(5), notifies: false, marks: false);
        // Reading an absent key hands out a fresh list from the factory without storing it, so the
        // 5 added above is lost. A caller has to assign the list to keep it.
        Assert.Empty(lists[1]);
        Check(lists, () => lists.Remove(1), notifies: true, marks: true);
        Check(lists, () => lists.SetDontTriggerSave(1, []), notifies: true, marks: false);

        static void Check<T>(SaveDataAny<T> cell, Action change, bool notifies, bool marks)
        {
            bool heard = false;
            cell.AddListener(() => heard = true);
            change();
            Assert.Equal((notifies, marks), (heard, cell.need_save));
            // Clears the mark, so that the next check on the same cell sees only its own change.
            // Listeners of earlier checks stay attached but set their own variable.
            SaveHandler.Save();
        }
    }

    [Fact]
    public void The_tick_writes_changed_cells_every_thirty_seconds_and_nothing_else()
    {
        _ = new SaveData<int>("untouched", 1);
        new SaveData<int>("changed", 1).Value = 2;
        SaveHandler.AutoTickSave(29.9f);
        Assert.Equal(0, Disk.Writes);
        SaveHandler.AutoTickSave(5);
        Assert.Equal(["changed", SaveStamp.Key], SavedFile.Keys);

        int writes = Disk.Writes;
        SaveHandler.AutoTickSave(30);
        new SaveData<int>("later", 1).Value = 2;
        // The interval starts again from zero when it runs out. If the 4.9 seconds left over from
        // 29.9 + 5 were carried along, this call would reach 34.8 and write.
        SaveHandler.AutoTickSave(29.9f);
        Assert.Equal(writes, Disk.Writes);
    }

    [Fact]
    public void A_value_of_the_wrong_type_gives_the_default_and_is_kept_aside()
    {
        // Puts text where the cell expects a number, so the cell starts from its default 1 and the
        // old text moves to level.unreadable at the save.
        SaveHandler.Store.Document.Save("level", "high");
        var level = new SaveData<int>("level", 1);
        level.Value++;
        SaveHandler.Save();
        Assert.Equal((2, "high"), (SavedFile.Load<int>("level"), SavedFile.Load<string>("level.unreadable")));
        ExpectError(" save_key:level");
    }

    [Fact]
    public void A_rehearsal_stores_nothing_and_leaves_everything_to_the_next_save()
    {
        SaveHandler.Store.Document.Save("level", "high");
        new SaveData<int>("level", 1).Value = 2;
        SaveHandler.Rehearse();
        Assert.Equal(0, Disk.Writes);
        SaveHandler.Save();
        Assert.Equal(["level", "level.unreadable", SaveStamp.Key], SavedFile.Keys);
        ExpectError(" save_key:level");
    }

    [Fact]
    public void Neither_a_failing_cell_nor_a_failing_listener_keeps_the_rest_from_being_saved()
    {
        // A delegate cannot be written as JSON, which makes this the cell that fails.
        var broken = new SaveDataAny<Action>("broken", () => { });
        var coins = new SaveData<double>("coins", 0);
        coins.AddListener(() => throw new InvalidOperationException("deaf"));
        broken.Save();
        coins.Value = double.PositiveInfinity;

        Assert.False(SaveHandler.Save());

        // The mark survives the failure, so the cell is tried again at the next save.
        Assert.True(broken.need_save);
        Assert.Equal(double.PositiveInfinity, SavedFile.Load<double>("coins"));
        ExpectError("deaf");
        ExpectError("save_key:coins");
        ExpectError("save_key:broken");
    }

    [Fact]
    public void A_full_disk_keeps_the_last_game_and_the_next_save_makes_up_for_it()
    {
        var coins = new SaveData<int>("coins", 0) { Value = 1 };
        SaveHandler.Save();
        Disk.IsFull = true;
        coins.Value = 2;
        Assert.False(SaveHandler.Save());
        Assert.Equal(1, SavedFile.Load<int>("coins"));
        ExpectError("No space left");

        Disk.IsFull = false;
        // Nothing has changed since the failed save; the 2 is written only because that failure
        // did not lose it.
        Assert.True(SaveHandler.Save());
        Assert.Equal(2, SavedFile.Load<int>("coins"));
    }
}

using System.Diagnostics;
using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Equipment;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

public class RecordTests(ITestOutputHelper output) : SavedGameTest
{
    private const int SingleItem = 987654;

    [Fact]
    public void Piles_grow_shrink_and_saturate()
    {
        var changes = new List<string>();
        Inventory.OnChanged += (key, change) => changes.Add($"{key}: {change.count} {change.change:+0;-0}");

        Assert.Equal("", Inventory.AppendByID(Const.JewelID, 0));
        Assert.False(Inventory.TryReduceByID(Const.JewelID, 1));
        Inventory.AppendByID(Const.JewelID, 5);
        Assert.False(Inventory.TryReduceByID(Const.JewelID, 6));
        Assert.False(Inventory.TryReduceByID(Const.JewelID, -1));
        Assert.True(Inventory.TryReduceByID(Const.JewelID, 5));
        Assert.True(Inventory.TryGetByID(Const.JewelID, out _));
        Inventory.AppendByID(Const.JewelID, int.MaxValue - 1);
        Inventory.AppendByID(Const.JewelID, 9);

        Assert.Equal(["1: 5 +5", "1: 0 -5", "1: 2147483646 +2147483646", "1: 2147483647 +1"], changes);
        ExpectError("TryReduceByID 的count必须大于0");
    }

    [Fact]
    public void Single_items_have_an_entry_each()
    {
        Assert.Equal("3", Inventory.AppendByID(SingleItem, 3));
        Assert.False(Inventory.TryReduceByID(SingleItem, 1));
        Inventory.Remove("2", 1);
        Assert.Equal(["1", "3"], Inventory.GetAll().Keys);
        ExpectError("不是CanPile的物品");
    }

    [Fact]
    public void The_record_beside_an_item_lasts_as_long_as_the_item()
    {
        StartPlaying();
        Inventory.AppendByID(SingleItem, 2);
        var equipment = new EquipmentCtrl(Inventory, "equipment");
        equipment.Set("1", new(quality: 2, level: 3));
        equipment.Set("2", new(quality: 4, level: 5));
        Inventory.Remove("1", 1);
        SaveHandler.Save();

        Start();

        equipment = new EquipmentCtrl(Inventory, "equipment");
        Assert.False(equipment.Has("1"));
        Assert.Equal(new() { ["Quality"] = "4", ["Level"] = "5" }, equipment.Get("2").AsArgDic());
    }

    [Fact]
    public void Loading_merges_piles_and_clears_used_up_single_items()
    {
        SaveHandler.Store.Replace(Document.Parse("""
            {"Inventory/ItemSaveDatas":{"1":{"id":2,"count":1},"2":{"id":987654,"count":0},"3":{"id":2,"count":4},
            "4":{"id":4,"count":0}}}
            """));
        Assert.Equal(["1", "4"], Inventory.GetAll().Keys);
        Assert.Equal(5, Inventory.GetCountByID(Const.JewelID));
    }

    [Fact]
    public void Every_record_comes_back_under_its_key()
    {
        StartPlaying();
        Assert.True(SaveMgr.It.IsFirstEnter);
        var factory = SaveMgr.It.mainFactory;
        factory.RankDatas[3] = factory.RankDatas[3] with { rank = 2, rank_rewards = [2001] };
        factory.MachineDatas[3] = factory.MachineDatas[3] with { slots = [new(7, .5f), default] };
        factory.ManagerDatas[1001] = new(rank: 1, level: 4);
        factory.managerPlanDatas.Add(new(1001, 3));
        factory.Storages[5] = new() { maxValue = 9, productIds = [ProductDataCtrl.NewInitProduct().uid] };
        factory.Indents.Value.indents.Add(new() { requires = [new() { require_num = 3 }], rewards = [new(2, 5)] });
        factory.Indents.Save();
        Model.taskCounts.Add(new(TaskSystem.E_taskKind.daily, 4) { finishNum = 2 });
        Model.mails.Add(new() { id = 101, deleteDay = new DateTime(2026, 4, 1, 8, 30, 0), param0 = "\"7\"" });
        Model.unlock_hash.Add(E_unlock.商城);
        Model.battle_drag_pos[2] = 1001;
        SaveHandler.Save();
        var model = Model;

        Start();

        var loaded = SaveMgr.It.mainFactory;
        Assert.False(SaveMgr.It.IsFirstEnter);
        Assert.Equivalent(model, Model, strict: true);
        Assert.Equivalent(factory.RankDatas.Value, loaded.RankDatas.Value, strict: true);
        Assert.Equivalent(factory.MachineDatas.Value, loaded.MachineDatas.Value, strict: true);
        Assert.Equivalent(factory.Storages.Value, loaded.Storages.Value, strict: true);
        Assert.Equivalent(factory.Indents.Value, loaded.Indents.Value, strict: true);
        Assert.Contains(""","MainFactory//ProductDatas/LastUid":1,""", SavedFile.ToText());
        Assert.Contains(
            ""","MainFactory/Managers":{"1001":{"rank":1,"level":4}},"MainFactory/ManagerPlan":[{"managerId":1001,""",
            SavedFile.ToText());

        loaded.Reset();
        Assert.Equal((0, 1), (loaded.RankDatas[3].rank, loaded.MachineDatas[3].slots.Count));
        Assert.Equal(4, loaded.ManagerDatas[1001].level);
    }

    [Theory]
    [InlineData("", "我")]
    [InlineData("Chief#NoId", "我")]
    [InlineData("Chief104233", "我")]
    [InlineData("Chief Ada", "Chief Ada")]
    public void The_end_of_loading_replaces_only_a_generated_name(string stored, string expected)
    {
        StartPlaying();
        SaveMgr.It.playerName.Value = stored;
        EndLoading();
        Assert.Equal(expected, SaveMgr.It.playerName.Value);
    }

    /// <summary>Also measures the save, on the real disk; the number is printed and never judged.</summary>
    [Fact]
    public void A_game_of_five_thousand_entries_is_stored_whole()
    {
        var folder = new DiskFolder(Directory.CreateTempSubdirectory().FullName);
        Finish(BareGame.Start(folder));
        Model.guide_index = PastTutorial;
        Inventory.AppendByID(SingleItem, 4980);
        var times = new List<double>();
        for (int i = 0; i < 20; i++)
        {
            Inventory.AppendByID(SingleItem, 1);
            var watch = Stopwatch.StartNew();
            SaveHandler.Save();
            times.Add(watch.Elapsed.TotalMilliseconds);
        }

        output.WriteLine($"One save: median {times.Order().ElementAt(10):0.0} ms, longest {times.Max():0.0} ms");
        Loop.Reset();
        TableManager.It.InitAllTable();
        PlayerFolder.Files = folder;
        Assert.Equal(5000, Inventory.GetAll().Count);
        Directory.Delete(folder.Location, recursive: true);
    }
}

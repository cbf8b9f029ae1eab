using System.Text;
using System.Text.Json.Nodes;
using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.Areas;
using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>
/// Damages one value of an advanced save after the other, and starts the game. A sample runs by default;
/// KELVORY_DAMAGE=all runs every case, which takes some minutes.
/// </summary>
public class DamagedSaveTests : PlayTest
{
    private const int SampleStep = 97;

    private readonly JsonNode sound;
    private readonly Dictionary<string, byte[]> files;
    private readonly DateTimeOffset leftAt;

    public DamagedSaveTests()
    {
        Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        Boot();
        Quit();
        files = Folder.Names.ToDictionary(name => name, name => Folder.Read(name)!);
        sound = JsonNode.Parse(files[SaveHandler.FileName])!;
        leftAt = Wall.GetUtcNow();
    }

    public enum Place
    {
        Save,
        Backend,

        /// <summary>The save, without a backup and without the backend's copy.</summary>
        OnlyCopy,
    }

    [Theory]
    [InlineData(Place.Save)]
    [InlineData(Place.Backend)]
    [InlineData(Place.OnlyCopy)]
    public void One_wrong_value_costs_nothing_or_the_player_is_told_and_the_file_is_kept(Place place)
    {
        Start(sound.ToJsonString(), place);
        string whole = Progress();
        int step = Environment.GetEnvironmentVariable("KELVORY_DAMAGE") == "all" ? 1 : SampleStep;
        List<string> failures = [];
        foreach (var damage in Damage.AllOf(sound).Where((_, index) => index % step == (int)place % step))
        {
            string? failure = Start(damage.ApplyTo(sound), place) ?? Judge(whole, place);
            if (failure != null)
                failures.Add($"{damage.Path} = {damage.Json ?? "missing"}: {failure}");
        }

        // What lacks a field is complete only once it is saved again, and every test ends with a look at that.
        Start(sound.ToJsonString(), place);
        Assert.True(failures.Count == 0, string.Join('\n', failures));
    }

    [Theory]
    [InlineData("\"guide_index\":", "\"guide_indez\":")]
    [InlineData("\"guide_index\":", "\"guide_index\":7,\"was\":")]
    [InlineData("\"Version\":", "\"Version\":null,\"was\":")]
    [InlineData("\"Version\":", "\"Versiom\":")]
    [InlineData("\"Owner\":", "\"Owner\":7,\"was\":")]
    [InlineData("\"10\":{\"rank\":", "\"1 \":{\"rank\":")]
    public void An_advanced_game_never_begins_anew_even_without_another_copy(string value, string damaged)
    {
        Assert.Null(Start(sound.ToJsonString().Replace(value, damaged), Place.OnlyCopy));
        Assert.Equal(Recovery.Mended, SaveHandler.Recovery);
        Assert.Equal((int)sound["MainFactory/FactoryLevel"]!, SaveMgr.It.mainFactory.FactoryLevel.Value);
    }

    [Fact]
    public void A_game_without_an_owner_belongs_to_whoever_plays()
    {
        sound[SaveStamp.Key]!.AsObject().Remove("Owner");
        Assert.Null(Start(sound.ToJsonString(), Place.OnlyCopy));
        Assert.False(SaveMgr.It.IsFirstEnter);
    }

    [Theory]
    [InlineData("MainFactory/Managers", "1")]
    [InlineData("MainFactory/RankDatas", "21")]
    [InlineData("MainFactory/MachineDatas", "21")]
    [InlineData("Inventory/ItemSaveDatas", "1")]
    [InlineData("persistent_stats", "open_chest_count")]
    [InlineData("modules/instructorblessdatas", "battle")]
    [InlineData("NewLandmark", "Lvs", "Warrior")]
    public void An_entry_lost_since_the_last_save_comes_back(params string[] path)
    {
        Start(sound.ToJsonString(), Place.Save);
        string whole = Progress();

        // As after a kill: the backup and the backend have the save before this one.
        files[SaveHandler.FileName + ".bak"] = files[SaveHandler.FileName];
        var ahead = sound.DeepClone();
        ahead[SaveStamp.Key]!["Revision"] = (long)ahead[SaveStamp.Key]!["Revision"]! + 1;
        Assert.Null(Start(ahead.ToJsonString(), Place.Save));
        Assert.Equal(Recovery.None, SaveHandler.Recovery);
        Assert.True(path[..^1].Aggregate(ahead, (node, key) => node[key]!).AsObject().Remove(path[^1]));
        Assert.Null(Start(ahead.ToJsonString(), Place.Save));
        Assert.Equal(Recovery.Backup, SaveHandler.Recovery);
        Assert.Equal(whole, Progress());
    }

    [Fact]
    public void A_base_that_has_begun_anew_has_lost_nothing()
    {
        sound[SaveModel.Key]!["guide_index"] = Startup.LastRestartedStep;
        sound["MainFactory/FactoryLevel"] = 1;
        Assert.Null(Start(sound.ToJsonString(), Place.Save));
        Assert.Equal(0, SaveMgr.It.mainFactory.RankOf(31));
        SaveHandler.Save();
        Boot();
        Assert.Equal(Recovery.None, SaveHandler.Recovery);
    }

    [Fact]
    public void A_mended_game_is_valid_at_the_next_start()
    {
        sound["Inventory/ItemSaveDatas"]!["1"]!["id"] = "x";
        Assert.Null(Start(sound.ToJsonString(), Place.OnlyCopy));
        Assert.Equal(Recovery.Mended, SaveHandler.Recovery);
        Restart();
        Assert.Equal(Recovery.None, SaveHandler.Recovery);
    }

    [Fact]
    public void Records_and_ids_that_this_version_does_not_know_are_no_damage()
    {
        sound["A later record"] = new JsonArray(-5, null);
        sound["Inventory/ItemSaveDatas"]!["9999"] = new JsonObject { ["id"] = 98765, ["count"] = 1, ["more"] = -5 };
        sound[SaveModel.Key]!["unlock_hash"]!.AsArray().Add(999);
        Assert.Null(Start(sound.ToJsonString(), Place.OnlyCopy));
        Assert.Equal(Recovery.None, SaveHandler.Recovery);
    }

    [Fact]
    public void Windows_open_although_the_tables_have_lost_the_rows_that_the_save_names()
    {
        const int Unknown = 9876;
        var league = sound["Modules/Arena"]!;
        var rivals = league["items"]!.AsArray();
        league["group"] = Unknown;
        league["challege_team_id"] = Unknown;
        league["last_challege_teams"] = new JsonArray(Unknown);
        league["records"] = new JsonArray(new JsonObject { ["id1"] = Unknown, ["id2"] = 1 });
        league["shop_buy_data"]![$"{Unknown}"] = 0;
        rivals[0]!["robotId"] = Unknown;
        rivals[1]!["group"] = Unknown;
        sound["Modules/IndentScoreActive"]!["items"]![0]!["group"] = Unknown;
        sound["Modules/Exploration"]!["points"]![0]!["cfgId"] = Unknown;
        sound["Module/ChallegeType1"]!["CurrentLv"] = Unknown;
        sound["MainFactory/ManagerPlan"]![0]!["areaId"] = Unknown;
        sound["MainFactory/MachineDatas"]!["21"]!["speedLevel"] = Unknown;
        sound["MainFactory/MachineDatas"]!.AsObject().Remove("31");
        sound[SaveModel.Key]!["battle_map_index"] = Unknown;
        Assert.Null(Start(sound.ToJsonString(), Place.OnlyCopy));
        Assert.Equal(Recovery.None, SaveHandler.Recovery);

        Show<ArenaContent>();
        Show<ArenaChallegeSelectContent>();
        Show<ArenaChallegeRecordContent>();
        Show<ArenaShopContent>();
        Show<ExplorationContent>();
        Show<InstructorPlanContent>();
        Show<Battle_map_select>();
        GameApp.GetSystem<ChallegeSystem>().Sweep(ChallegeSystem.ChallegeType.Type1);
        Factory.It!.machines[21].OnClick();
        Settle();
        Factory.It.machines[31].OnClick();
        Settle();

        rivals.Clear();
        Assert.Null(Start(sound.ToJsonString(), Place.OnlyCopy));
        Show<ArenaContent>();
        Show<ArenaChallegeSelectContent>();
    }

    /// <summary>The whole game as it now stands, without the stamp.</summary>
    private static string Progress()
    {
        SaveHandler.Save();
        var document = SaveHandler.Store.Document.Copy();
        document.Remove(SaveStamp.Key);
        return JsonNode.Parse(document.ToBytes())!.ToJsonString();
    }

    private void Show<T>()
        where T : UIPanelModule
    {
        UI.Open<T>();
        Settle();
        UI.Close<T>();
        Settle();
    }

    private string? Judge(string whole, Place place)
    {
        if (SaveHandler.Recovery != Recovery.None)
        {
            bool isKept = Folder.Names.Any(name => name.Contains(".unreadable-") || name.Contains(".replaced-"));
            SaveHandler.Save();
            string next = new SaveCheck(SaveHandler.Store.Document).Report;
            return !isKept ? "told, but no file was kept"
                : next != "" ? $"still damaged at the next start: {next}"
                : null;
        }

        // With nothing to compare, a missing or different value that is plausible cannot be detected.
        return place == Place.OnlyCopy || Progress() == whole ? null : "changed the game without a word";
    }

    /// <returns>What went wrong; null if the game runs.</returns>
    private string? Start(string save, Place place)
    {
        Kill();
        PutInPlace(save, place);
        Wall.AdjustTime(leftAt);
        Chance.Seed(1);
        Launch();
        for (int frame = 0; frame < 100 && !Startup.Inited && !Application.HasQuit; frame++)
        {
            if (Startup.loadingContent.dialog.Object.Active)
                Startup.loadingContent.dialog.btnYes.Click();
            Frames(1, .05f);
        }

        Play(6, framesPerSecond: 5);
        string? error = TakeErrors().FirstOrDefault(text => !text.Contains("set aside"));
        return error?[..Math.Min(error.Length, 300)] ?? (Startup.IsPlayable ? null : "does not start");
    }

    private void PutInPlace(string save, Place place)
    {
        Folder.Names.ToList().ForEach(Folder.Delete);
        foreach (var (name, content) in files)
        {
            if (place != Place.OnlyCopy || name.StartsWith("preferences"))
                Folder.Write(name, content);
        }

        if (place != Place.Backend)
        {
            Folder.Write(SaveHandler.FileName, Encoding.UTF8.GetBytes(save));
            return;
        }

        string accountFile = files.Keys.Single(name => name.StartsWith("account-") && name.EndsWith(".json"));
        var account = Document.Parse(files[accountFile]);
        account.Save("game_data", CloudCopy.Pack(save));
        Folder.Write(accountFile, account.ToBytes());
    }
}

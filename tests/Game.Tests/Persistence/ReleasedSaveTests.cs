using System.Text.Json.Nodes;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>
/// The folder Releases holds a save of each release. They are never changed: when one fails, so would a player's.
/// </summary>
public class ReleasedSaveTests : PlayTest
{
    private static readonly string Releases = Path.Combine(AppContext.BaseDirectory, "Persistence", "Releases");

    public static string Oldest => Directory.GetFiles(Releases).Min(StringComparer.Ordinal)!;

    public static string Newest => Directory.GetFiles(Releases).Max(StringComparer.Ordinal)!;

    public static TheoryData<string> Saves => [.. Directory.GetFiles(Releases).Select(file => Path.GetFileName(file))];

    [Theory]
    [MemberData(nameof(Saves))]
    public void It_starts_and_plays(string release)
    {
        var old = PutInPlace(release);
        Wall.SetUtcNow(new DateTimeOffset(2027, 1, 26, 12, 0, 0, TimeSpan.Zero));
        Boot();
        Play(5, framesPerSecond: 10);

        var home = SaveMgr.It.mainFactory;
        Assert.True(Factory.It != null && !SaveMgr.It.IsFirstEnter);
        Assert.Equal((int)old["MainFactory/EvolutionLv"]!, home.EvolutionLv.Value);
        Assert.True(home.FactoryLevel.Value >= (int)old["MainFactory/FactoryLevel"]!);
        Assert.True(home.Coin.Value >= (double)old["MainFactory/Coin"]!);
        Assert.False(GameApp.GetModel<SaveModel>().CheckIsFirstDay());
    }

    /// <summary>
    /// A key or a field that has been renamed loads without an error, and is gone after the next save.
    /// </summary>
    [Theory]
    [MemberData(nameof(Saves))]
    public void Every_key_is_still_read_and_every_value_is_written_again(string release)
    {
        var old = PutInPlace(release);
        Boot();
        Assert.Empty(old.Select(entry => entry.Key)
            .Except([SaveModel.Key, SaveStamp.Key, .. SaveHandler.saveDatas.Select(cell => cell.save_key)]));

        // Without a clock and a scene, nothing happens between loading and saving.
        PutInPlace(release);
        TableManager.It.InitAllTable();
        var model = GameApp.GetModel<SaveModel>();
        SaveHandler.Store.Document.LoadInto(SaveModel.Key, model);
        Game.Core.Time.CustomTicksFunc = () => model.leavelTime;
        SaveMgr.It.version.Value = (string)old["Version"]!;
        foreach (var cell in SaveHandler.saveDatas)
            cell.Save();
        SaveHandler.Save();

        old.Remove(SaveStamp.Key);
        var again = JsonNode.Parse(Folder.Read(SaveHandler.FileName));
        Assert.Empty(ValuesOf(old).Except(ValuesOf(again)));
    }

    private static IEnumerable<string> ValuesOf(JsonNode? node) => node switch
    {
        JsonObject record => record.SelectMany(field => ValuesOf(field.Value)),
        JsonArray list => list.SelectMany(ValuesOf),
        _ => node == null ? [] : [$"{node.GetPath()} = {node}"],
    };

    private JsonObject PutInPlace(string release)
    {
        Kill();
        byte[] content = File.ReadAllBytes(Path.Combine(Releases, release));
        Folder.Write(SaveHandler.FileName, content);
        return JsonNode.Parse(content)!.AsObject();
    }
}

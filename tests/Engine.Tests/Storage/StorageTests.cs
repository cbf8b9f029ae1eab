/*
 * Covers saved documents from their text form up to the stores, preferences and settings built on
 * them. Document tests check what survives a round trip and what a partly unreadable record does.
 * Store tests write numbered coins through the Store helper and then damage, lock or fill the
 * folder to see which version is read back. The preference and setting tests swap or write the
 * folder in PlayerFolder.Files, which those classes read from.
 */
using System.Text;
using Kelvory.Engine.Storage;

namespace Kelvory.Engine.Tests.Storage;

public class StorageTests : LoopTest
{
    private const string Name = "game.json";

    private readonly FailingFolder disk = new();

    [Fact]
    public void A_document_gives_back_what_was_put_in()
    {
        // The sample holds what text formats tend to lose: quotes, a backslash, a line break,
        // characters outside ASCII, an integer key and an infinity, for which JSON has no number.
        var sample = new Sample { name = "a \"b\" \\ \n 营长 😀", sums = { [7] = [double.PositiveInfinity, 1e300, .1] } };
        var document = Document.Parse("""{"unknown/key":{"kept":[1, 2]}}""");
        document.Save("a//b", sample);

        var again = Document.Parse(document.ToText());

        Assert.Equivalent(sample, again.Load<Sample>("a//b"), strict: true);
        // An entry that nobody loaded keeps its exact text, even the space in [1, 2], and the new
        // key follows it.
        Assert.StartsWith("""{"unknown/key":{"kept":[1, 2]},"a//b":""", again.ToText());
    }

    [Fact]
    public void Loading_into_a_record_leaves_missing_and_unreadable_fields_alone()
    {
        var sample = new Sample();
        var document = Document.Parse("""{"s":{"name":"Ada","sums":null,"level":"high","gone":1}}""");
        Assert.False(document.LoadInto("s", sample));
        // Only name is taken over. The null leaves the empty dictionary, "high" is no integer so
        // level stays 3, and the unknown "gone" is passed over.
        Assert.Equal(("Ada", 0, 3), (sample.name, sample.sums.Count, sample.level));
        ExpectError("s.level");
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"coins\":2")]
    [InlineData("[2]")]
    [InlineData("\0\0\0\0")]
    public void A_damaged_file_is_set_aside_and_the_backup_takes_over(string damaged)
    {
        var folder = new DiskFolder(Directory.CreateTempSubdirectory().FullName);
        Store(folder, 1);
        // The second store turns the first file into the backup, so the file now holds 2 and the
        // backup 1.
        Store(folder, 2);
        folder.Write(Name, Encoding.UTF8.GetBytes(damaged));

        var store = new DocumentStore(folder, Name);
        // Storing again must neither overwrite the damaged file that was set aside nor change the
        // document that is already open.
        Store(folder, 3);

        Assert.True(store.WasDamaged);
        Assert.Equal(1, store.Document.Load<int>("coins"));
        Assert.Equal(damaged, Encoding.UTF8.GetString(folder.Read(Name + ".unreadable-1")!));
        ExpectError("set aside");
        Directory.Delete(folder.Location, recursive: true);
    }

    [Fact]
    public void A_file_that_cannot_be_opened_is_not_taken_for_a_damaged_one()
    {
        Store(disk, 1);
        disk.IsLocked = true;
        Assert.Throws<IOException>(() => new DocumentStore(disk, Name));
        // A locked file may be sound, so the constructor throws and must not have renamed it or
        // created another beside it.
        Assert.Equal([Name], disk.Files.Names);
    }

    [Fact]
    public void A_disk_that_has_run_full_still_takes_the_file_in_place_of_its_backup()
    {
        Store(disk, 1);
        Store(disk, 2);
        // Room equal to what is used leaves no space for a third copy next to the file and its
        // backup. The one-digit coins keep the files at the same length.
        disk.Room = disk.Used;
        Store(disk, 3);
        Store(disk, 4);
        Assert.Equal((4, 3), (CoinsIn(Name), CoinsIn(Name + ".bak")));

        int CoinsIn(string file) => Document.Parse(disk.Read(file)!).Load<int>("coins");
    }

    [Fact]
    public void Preferences_outlast_a_run_and_hold_for_this_one_on_a_full_disk()
    {
        PlayerFolder.Files = disk;
        Preferences.SetInt("language", 6);
        disk.IsFull = true;
        Preferences.SetString("name", "Ada");
        // The write fails and is reported, but the value still holds in memory for the rest of the
        // run.
        Assert.Equal("Ada", Preferences.GetString("name"));
        ExpectError("No space left");

        // The reset drops both the values in memory and the chosen folder, so "language" is
        // unknown until the disk is put back.
        Loop.Reset();
        Assert.False(Preferences.Has("language"));
        PlayerFolder.Files = disk;
        // The number is asked for as a string in the second call, which gives the fallback instead
        // of a converted "6".
        Assert.Equal((6, "none"), (Preferences.GetInt("language"), Preferences.GetString("language", "none")));
    }

    [Fact]
    public void The_host_overrides_the_settings_file()
    {
        PlayerFolder.Files.Write("settings.json", """{"address":"https://a.example","offline":true}"""u8.ToArray());
        Assert.True(Settings.GetBool("offline"));
        Settings.Set("offline", "false");
        // A value that was set wins over the file's true, and the fallback counts only for a key
        // that is found in neither.
        Assert.False(Settings.GetBool("offline", fallback: true));
        Assert.Equal(("https://a.example", "none"), (Settings.Get("address"), Settings.Get("key", "none")));
    }

    /// <summary>
    /// Opens a new store on each call, as a new run would, so that every call reads what the last
    /// one left before it writes.
    /// </summary>
    private static void Store(IFolder folder, int coins)
    {
        var store = new DocumentStore(folder, Name);
        store.Document.Save("coins", coins);
        store.Store();
    }

    /// <summary>
    /// The field names are the keys in the stored text, and level starts at 3 so that a field left
    /// alone differs from one that was set to zero.
    /// </summary>
    public sealed class Sample
    {
        public string name = "";
        public int level = 3;
        public Dictionary<int, List<double>> sums = [];
    }
}

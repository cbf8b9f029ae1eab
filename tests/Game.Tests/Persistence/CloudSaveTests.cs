/*
 * Plays complete starts of the game against a simulated backend and checks which copy of the saved
 * game wins, and where the losing or damaged one is kept. A typical test builds a state with
 * PlayAndUpload, then swaps the disk, the backend, the account or a file's content, calls Start
 * again and reads the coins, the tutorial step or the files set aside. Within a test, Disk and
 * Cloud outlive a start, which is what lets one start find what another left. HeldBackend either
 * leaves requests open until Answer is called or replies at once with Standing, so a test decides
 * when an upload ends.
 */
using System.Text;
using System.Text.Json;
using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Loading;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Persistence;

public class CloudSaveTests : SavedGameTest
{
    /// <summary>
    /// The smallest save the damaged copies are made from. They replace 5000 and Coin in this text,
    /// so both must stay in it, or those copies would no longer be damaged.
    /// </summary>
    private const string LongEnough = """{"Version":"0.1.0","qf_save":{"guide_index":5000},"MainFactory/Coin":1}""";

    private readonly HeldBackend held = new();

    /// <summary>
    /// These replies hold no copy at all, so the start keeps asking and stalls, whereas a reply
    /// with a damaged copy lets it go on.
    /// </summary>
    public static TheoryData<string> BadReplies =>
    [
        """{"code":1,"msg":"busy"}""",
        """{"data":{"game_data":""}}""",
        "<html>Welcome to the hotel</html>",
    ];

    /// <summary>
    /// The damage sits at different depths: the text is not Base64, the packed data is cut short,
    /// the JSON lacks its last brace, or valid JSON holds a tutorial step of the wrong type, a lone
    /// surrogate in a name or a huge revision.
    /// </summary>
    public static TheoryData<string> DamagedCopies =>
    [
        ReplyWith("not Base64"),
        ReplyWith("bm90IGd6aXAsIGJ1dCBsb25nIGVub3VnaA=="),
        ReplyWith(CloudCopy.Pack(LongEnough)[..24]),
        ReplyWith(CloudCopy.Pack(LongEnough[..^1])),
        ReplyWith(CloudCopy.Pack(LongEnough.Replace("5000", "[]"))),
        ReplyWith(CloudCopy.Pack(LongEnough.Replace("Coin", @"\ud800"))),
        ReplyWith(CloudCopy.Pack(LongEnough[..^1] + ""","save_stamp":{"Revision":1000000000000}}""")),
    ];

    [Fact]
    public void Progress_that_was_never_uploaded_wins_over_the_backend()
    {
        PlayAndUpload(coins: 1);
        // Saved on this machine only, so the backend still has 1. Its copy is merely an earlier
        // state of the same game, which is why nothing is set aside below.
        Coin.Value = Model.barrack_ss = 2;
        SaveHandler.Save();

        Start();

        Assert.Equal((2, 2), (Coin.Value, Model.barrack_ss));
        Assert.DoesNotContain(Disk.Files.Names, name => name.Contains("replaced"));
    }

    [Fact]
    public void A_game_follows_its_account_and_the_copy_that_loses_is_kept()
    {
        var first = Disk;
        PlayAndUpload(coins: 1);
        // An empty folder stands for a second machine of the same account; the backend stays the
        // same.
        Disk = new FailingFolder();
        Start();
        Assert.Equal(1, Coin.Value);
        PlayAndUpload(coins: 2);

        // Back on the first machine the local game, with 1 coin, is behind the 2 uploaded from the
        // other one, so it gives way and is kept.
        Disk = first;
        Start();
        Assert.Equal(2, Coin.Value);
        Assert.Equal(1, CoinsIn("save.json.replaced-1"));

        Start("somebody else");
        Assert.True(SaveMgr.It.IsFirstEnter);
        Assert.Equal(2, CoinsIn("save.json.replaced-2"));
    }

    [Theory]
    [InlineData(1, 7, 1)]
    [InlineData(9, 1, 7)]
    public void Of_two_games_begun_on_one_machine_the_one_that_loses_is_kept(int saves, int played, int keptAside)
    {
        PlayAndUpload(coins: 6);
        PlayAndUpload(coins: 7);
        SaveHandler.Store.Delete();
        Loop.Reset();
        TableManager.It.InitAllTable();
        // Keeps the next start away from the backend, so that a second, unrelated game begins here
        // while the backend still holds the one with 7 coins.
        Settings.Set("save.localOnly", "true");
        Finish(BareGame.Start(Disk));
        (Model.guide_index, Coin.Value) = (PastTutorial, 1);
        // The number of saves decides which game wins: after 1 the backend's 7 coins do, after 9
        // the local 1 does. The counter is itself a saved value, so there is something new to
        // write in each round.
        for (Model.barrack_ss = 0; Model.barrack_ss < saves; Model.barrack_ss++)
            SaveHandler.Save();

        Start();

        Assert.Equal((played, keptAside), (Coin.Value, CoinsIn("save.json.replaced-1")));
    }

    [Fact]
    public void A_game_that_went_on_in_a_copied_folder_is_not_taken_for_damaged()
    {
        PlayAndUpload(coins: 1);
        // The copy has this machine's id too, so the two cannot be told apart.
        var copied = new FailingFolder();
        foreach (string name in Disk.Files.Names)
            copied.Write(name, Disk.Read(name)!);
        // The original folder gets one more save that is never uploaded, while the copy goes on
        // further and uploads twice. Both games then have progress the other lacks.
        Inventory.AppendByID(Const.JewelID, 1);
        SaveHandler.Save();

        var first = Disk;
        Disk = copied;
        PlayAndUpload(coins: 2);
        PlayAndUpload(coins: 3);
        Disk = first;
        Start();
        Assert.Equal((3, Recovery.None), (Coin.Value, SaveHandler.Recovery));
        Assert.Equal(1, CoinsIn("save.json.replaced-1"));
    }

    [Theory]
    [InlineData(true, "player")]
    [InlineData(true, "somebody else")]
    [InlineData(false, "player")]
    public void A_game_of_a_newer_version_changes_neither_copy(bool isLocal, string uid)
    {
        const string newer = """{"Version":"99.0.0","qf_save":{"guide_index":5000,"mails":"of another shape"}}""";
        PlayAndUpload(coins: 7);
        if (isLocal)
            Disk.Write(SaveHandler.FileName, Encoding.UTF8.GetBytes(newer));
        else
            held.Standing = ReplyWith(CloudCopy.Pack(newer));
        int writes = Disk.Writes + Cloud.Writes;

        // Goes only as far as the download, without loading the model, and counts the writes of
        // both sides together, so that a change to either copy would show.
        Loop.Reset();
        PlayerFolder.Files = Disk;
        SDK_Channel.It.uid = uid;
        HttpHelper.Backend = isLocal ? new FolderBackend(Cloud, _ => uid) : held;
        Finish(CloudSave.Download());

        Assert.True(SaveMgr.IsOfNewerVersion(SaveHandler.Store.Document));
        Assert.Equal(writes, Disk.Writes + Cloud.Writes);
    }

    /// <summary>
    /// The second row keeps the file valid JSON: the progress becomes the number 7 and the real
    /// object moves to the name rest.
    /// </summary>
    [Theory]
    [InlineData("\"guide_index\":5000", "\"guide_index\":\"far\"")]
    [InlineData("\"qf_save\":", "\"qf_save\":7,\"rest\":")]
    public void A_file_whose_progress_cannot_be_read_gives_way_to_its_backup(string sound, string damaged)
    {
        PlayAndUpload(coins: 7);
        // This second save pushes the game with 7 coins into the backup; the file damaged below is
        // the one with 8.
        Coin.Value = 8;
        SaveHandler.Save();
        Disk.Write(SaveHandler.FileName, Encoding.UTF8.GetBytes(SavedFile.ToText().Replace(sound, damaged)));

        Start();

        Assert.Equal((7, PastTutorial, true), (Coin.Value, Model.guide_index, SaveHandler.Store.WasDamaged));
        ExpectError("set aside");
    }

    [Theory]
    [MemberData(nameof(BadReplies))]
    public void A_bad_reply_never_touches_the_local_game(string reply)
    {
        PlayAndUpload(coins: 7);
        int writes = Disk.Writes, stalls = 0;
        Backend = held;
        held.Standing = reply;

        var start = BeginStart(onStalled: () => stalls++);
        Play(2.5);
        Assert.Equal((3, 1, false, writes), (held.Requests.Count, stalls, start.IsCompleted, Disk.Writes));

        CloudSave.PlayLocally();
        Play(.1);
        // Having chosen to play locally, the game sends no upload, so the request count stays at
        // 3.
        Finish(CloudSave.SaveAndUpload());
        Assert.Equal((7, 3), (Coin.Value, held.Requests.Count));
    }

    [Theory]
    [MemberData(nameof(DamagedCopies))]
    public void A_damaged_copy_of_the_backend_is_set_aside_and_never_holds_up_the_start(string reply)
    {
        PlayAndUpload(coins: 7);
        (Backend, held.Standing) = (held, reply);
        Start();
        Assert.Equal((7, Recovery.LocalCopy), (Coin.Value, SaveHandler.Recovery));
        ExpectError("set aside");

        // Without a local game to fall back on, the start has to make do with what can be read of
        // the copy, so the result is Mended or Lost depending on the damage.
        Disk = new FailingFolder();
        Start();
        Assert.Contains(SaveHandler.Recovery, (Recovery[])[Recovery.Mended, Recovery.Lost]);
        Assert.True(Disk.Has("save.json.unreadable-1"));
        ExpectError("set aside");
    }

    [Theory]
    [InlineData(true, 9000)]
    [InlineData(false, PastTutorial)]
    public void The_load_command_takes_the_model_from_the_backend_or_from_this_machine(bool useNet, int step)
    {
        StartPlaying();
        Model.unlock_hash = [E_unlock.商城, E_unlock.士兵偷懒];
        SaveHandler.Save();
        // Makes the backend's copy the more advanced one: the step goes from 5000 to 9000, and a 9
        // put before the revision turns 3, for example, into 93.
        string further = SavedFile.ToText().Replace(":5000", ":9000").Replace("\"Revision\":", "\"Revision\":9");
        Loop.Reset();
        TableManager.It.InitAllTable();
        (PlayerFolder.Files, SDK_Channel.It.uid) = (Disk, "player");
        HttpHelper.Backend = new HeldBackend { Standing = ReplyWith(CloudCopy.Pack(further)) };

        Command_load.s_useNetSave = useNet;
        GameApp.SendCommand(new Command_load());
        Frames(2);

        Assert.Equal((true, step), (Command_load.s_loadEnd, Model.guide_index));
        // Loading drops the other unlock, whichever side the model comes from.
        Assert.Equal([E_unlock.商城], Model.unlock_hash);
    }

    [Fact]
    public void The_start_waits_for_a_file_that_cannot_be_opened()
    {
        PlayAndUpload(coins: 1);
        Coin.Value = 2;
        SaveHandler.Save();
        Disk.IsLocked = true;
        var start = BeginStart();
        // The first attempt has already met the locked file; a retry within 1.1 seconds finds it
        // open. The 2 coins prove that the local file was used, as the backend has only 1.
        Disk.IsLocked = false;
        Play(1.1);
        Assert.Equal((true, 2), (start.IsCompleted, Coin.Value));
    }

    [Fact]
    public void The_backend_rescues_a_game_whose_files_are_both_damaged()
    {
        PlayAndUpload(coins: 7);
        Disk.Write("save.json", [1]);
        Disk.Write("save.json.bak", [2]);
        Start();
        Assert.Equal(7, Coin.Value);
        ExpectError("unreadable-1");
        ExpectError("unreadable-2");
    }

    [Theory]
    [InlineData(1019, 0)]
    [InlineData(1020, 7)]
    public void A_game_is_kept_from_a_certain_step_of_the_tutorial_on(int step, int coinsAfterwards)
    {
        Start();
        // Step 1020 is the first at which a game is kept. At 1019 the next start begins with 0
        // coins even though saving and uploading were requested.
        Model.guide_index = step;
        Coin.Value = 7;
        Finish(CloudSave.SaveAndUpload());
        Start();
        Assert.Equal(coinsAfterwards, Coin.Value);
    }

    [Fact]
    public void Uploads_keep_their_times_and_never_overtake_each_other()
    {
        StartHeld();
        Play(29.9);
        Assert.Empty(held.Requests);
        Play(.2);
        Coin.Value = 5;
        // The first upload left after 30 seconds with 0 coins. It is still unanswered, so no other
        // may follow for these two minutes, though the coins have changed.
        Play(120);
        Assert.Single(held.Requests);

        // Even a refusal ends the wait, and the next upload carries the newest state, 5 coins.
        held.Answer("""{"code":1}""");
        Play(1);
        Assert.Equal([0, 5], held.Requests.Select(CoinsIn));
    }

    [Fact]
    public void Closing_the_window_saves_at_once_and_waits_for_the_upload()
    {
        StartHeld();
        Coin.Value = 5;
        Application.Quit();
        // The file is written before Quit returns, but the game stays open until the upload is
        // answered.
        Assert.Equal((5, false), (SavedFile.Load<double>("MainFactory/Coin"), Application.HasQuit));
        held.Answer("""{"code":0}""");
        Play(.1);
        Assert.Equal((5, true), (CoinsIn(held.Requests.Single()), Application.HasQuit));
    }

    [Fact]
    public void A_changed_account_ends_the_game_before_anything_is_uploaded()
    {
        StartHeld();
        SDK_Channel.It.uid = "somebody else";
        // Runs past the 30 seconds at which the first upload would be due.
        Play(31);
        Assert.True(Application.HasQuit);
        Assert.Empty(held.Requests);
    }

    [Fact]
    public void After_clearing_the_next_start_is_a_first_one()
    {
        PlayAndUpload(coins: 7);
        GameApp.SendCommand(new Command_net_clearSaveData());
        // Changes and saves after the clearing must not bring the old game back.
        Coin.Value++;
        Finish(CloudSave.SaveAndUpload());
        Start();
        Assert.Equal((true, 0), (SaveMgr.It.IsFirstEnter, Model.guide_index));
    }

    [Fact]
    public void A_backend_on_disk_and_one_in_memory_give_the_same_game()
    {
        var folder = new DiskFolder(Directory.CreateTempSubdirectory().FullName);
        Assert.Equal(Simulate(new MemoryFolder()), Simulate(folder));
        Directory.Delete(folder.Location, recursive: true);

        string Simulate(IFolder files)
        {
            // Time, random seed and device id are fixed, so that the two simulations can differ
            // only through the folder behind the backend.
            Wall.AdjustTime(new DateTimeOffset(2026, 3, 4, 12, 0, 0, TimeSpan.Zero));
            Chance.Seed(5);
            (Disk, Backend) = (new FailingFolder(), new FolderBackend(files, _ => "player"));
            for (int run = 0; run < 3; run++)
            {
                Assert.True(BeginStart().IsCompleted);
                Preferences.SetString(Device.IdPreference, "same");
                Model.guide_index = PastTutorial;
                GameApp.SendCommand(new Command_start_circle_saveToNet());
                for (int second = 0; second < 100; second++)
                {
                    Inventory.AppendByID(Const.JewelID, Chance.Range(1, 9));
                    // The 100 seconds of a run reach past the first upload at 30, so the backend
                    // has a copy to hand out at the end.
                    Play(1, framesPerSecond: 4);
                }
            }

            string download = Endpoints.OfBackend(Endpoints.GetGameData) + "?channel_uid=player";
            return CloudCopy.DecompressBase64ToString(
                Finish(HttpHelper.Get(download))["data", "game_data"].GetString());
        }
    }

    /// <summary>
    /// Three dollar signs make three braces the mark of an inserted value, so the JSON's own single
    /// and double braces stay as they are.
    /// </summary>
    private static string ReplyWith(string copy) => $$$"""{"code":0,"data":{"game_data":"{{{copy}}}"}}""";

    /// <summary>
    /// Falls back to 0 when the upload has no coins entry.
    /// </summary>
    private static double CoinsIn(IBackend.Request upload) => Document
        .Parse(CloudCopy.DecompressBase64ToString(JsonElement.Parse(upload.Body!).GetProperty("game_data").GetString()))
        .Load("MainFactory/Coin", 0.0);

    private double CoinsIn(string file) => Document.Parse(Disk.Read(file)!).Load<double>("MainFactory/Coin");

    private void PlayAndUpload(double coins)
    {
        StartPlaying();
        Coin.Value = coins;
        Finish(CloudSave.SaveAndUpload());
    }

    private void StartHeld()
    {
        StartPlaying();
        // Switched only after the start has finished, so held.Requests contains uploads and not
        // the download of the start.
        HttpHelper.Backend = held;
        GameApp.SendCommand(new Command_start_circle_saveToNet());
    }
}

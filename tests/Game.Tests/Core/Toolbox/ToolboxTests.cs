/*
 * Exercises helpers for logging, merging, deep copies, encryption, text files, sound and
 * dictionaries. The tests are independent of one another and compare small fixed inputs with exact
 * results. Where a helper reports an error, ExpectError names the message. The sound tests count
 * the Sounds.Played events while Play moves time on.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Core;
using Kelvory.Game.Core.Toolbox;
using static Kelvory.Game.Core.Toolbox.Logger;

namespace Kelvory.Game.Tests.Core.Toolbox;

public class ToolboxTests : LoopTest
{
    [Fact]
    public void A_logger_keeps_what_passes_its_filter_and_tells_the_newest_first()
    {
        var logger = new Logger("net", debugLog: false) { MaxLevel = LogLevel.Warning };
        foreach (var (text, level) in "abcde".Zip([1, 1, 2, 1, 3]))
            logger.Log($"{text}", (LogLevel)level);
        // Of the five lines, e has level 3 and is over MaxLevel, so four are kept.
        Assert.Equal(4, logger.GetCacheLog(0, LogLevel.All).Count);
        // Asking for LogLevel.Error passes over c, of level 2, and the limit of 2 leaves out a,
        // the oldest. That leaves d, then b.
        Assert.Equal(
            "net cache log:  2line \n[12:00:00]:[net]d\n[12:00:00]:[net]b\n",
            logger.GetCacheLogTostring(2, LogLevel.Error));
    }

    [Fact]
    public void Lists_and_arrays_are_merged_and_written()
    {
        // The 2 of both lists is merged into 4. The second 3 is not merged with the first, because
        // both come from the same list.
        Assert.Equal([1, 4, 3, 3], ListUtil.Combine<int>([1, 2], [2, 3, 3], (a, b) => a == b, (a, b) => a + b));
        Assert.Equal([1, 8, 9, 4], ArrayUtil.Replace([1, 2, 3, 4], [8, 9, 10], 1, 2));
        // An empty entry in the middle keeps its place between two bars, while one at the end adds
        // no bar.
        Assert.Equal("x||y", ConvertTools.ListTostring(["x", "", "y", ""]));
    }

    [Fact]
    public void A_deep_copy_shares_nothing_and_keeps_its_circles()
    {
        var knot = new Knot();
        knot.Ties.Add(knot);
        var copy = ObjectUtil.DeepCopyByBinary(knot)!;
        Assert.NotSame(knot, copy);
        Assert.Same(copy, Assert.Single(copy.Ties));
        // This test class is not marked [Serializable], so the copy is refused with null and an
        // error.
        Assert.Null(ObjectUtil.DeepCopyByBinary(this));
        ExpectError("Clone 的类必须有[Serializable]");
    }

    [Fact]
    public void A_buffer_is_encrypted_differently_each_time_and_comes_back()
    {
        const string key = "sixteen letters!";
        byte[] plain = [1, 2, 3], once = AES.AesEncrypt(plain, key);
        Assert.NotEqual(once, AES.AesEncrypt(plain, key));
        Assert.Equal(plain, AES.AesDecrypt(once, key));
    }

    [Fact]
    public void A_text_file_is_edited_in_place_and_a_missing_one_is_not_made()
    {
        string path = Path.GetTempFileName();
        File.WriteAllText(path, "a = 1;\nend");
        // The new line goes in before the marker "end", followed by a blank line, as the final
        // text shows.
        FileTools.WriteLine(path, "end", "b = 1;");
        FileTools.Replace(path, "1", "2");
        Assert.Equal(["2", "2"], FileTools.Find(path, "=", ";", trim: true));
        Assert.Equal("a = 2;\nb = 2;\n\nend", File.ReadAllText(path));

        File.Delete(path);
        FileTools.AppendFirst(path, "start");
        Assert.False(File.Exists(path));
        ExpectError("未找到文件:");
    }

    [Fact]
    public void A_sound_from_the_map_ends_before_it_begins_again()
    {
        const string sound = "ui_get_star";
        int played = 0;
        Sounds.Played += _ => played++;
        // The calls come at 0, .6 and 1.2 lengths of the sound. The second falls while the first
        // still plays and is dropped, so two are heard.
        for (int i = 0; i < 3; i++)
        {
            AudioPlayer.It.playWorldSFX(sound, default);
            Play(Sounds.LengthOf(sound) * .6);
        }

        Assert.Equal(2, played);
    }

    [Fact]
    public void A_looping_sound_repeats_until_the_next_one()
    {
        const string sound = "ui_get_star";
        int played = 0;
        Sounds.Played += name => played += name == sound ? 1 : 0;
        AudioPlayer.It.GetAudio(sound)!.loop = true;
        AudioPlayer.It.playSFX(sound);
        // Within 2.5 lengths the sound starts at 0, 1 and 2, which makes three. The further wait
        // after the next sound would reveal a loop that went on.
        Play(Sounds.LengthOf(sound) * 2.5);
        AudioPlayer.It.playSFX("ui_box_open");
        Play(Sounds.LengthOf(sound) * 2);
        Assert.Equal(3, played);
    }

    [Fact]
    public void A_read_only_view_follows_its_dictionary_and_refuses_changes()
    {
        var stock = new SerializedDictionary<string, int> { keyData = ["a", "a", "b"], valueData = [1, 2] };
        // The view is made before AfterLoad fills the dictionary, so it must read through to it
        // and not hold a copy. On loading, the later value of the repeated key "a" wins, and "b",
        // which has no value, is left out.
        var view = new ReadOnlyDictionary<string, int>(stock);
        stock.AfterLoad();
        Assert.Equal(KeyValuePair.Create("a", 2), Assert.Single(view));
        Assert.Throws<NotSupportedException>(() => view["a"] = 3);
    }

    [Serializable]
    private sealed class Knot
    {
        public List<Knot> Ties { get; } = [];
    }
}

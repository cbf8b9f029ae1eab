/*
 * Checks effects and music by rendering a mixer into arrays and comparing the samples, with no
 * speaker involved. The arrays hold two floats for one moment, so a second takes twice the mixer's
 * rate. Sounds, Music, Clocks and Assets are static, so a test sets them for the whole process.
 * Songs come from the table of the built assets.
 */
using Kelvory.Engine.Audio;
using Kelvory.Engine.Content;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tests.Audio;

public class SoundTests : LoopTest
{
    private const string Click = "ui_popup_common_click";

    [Fact]
    public void An_effect_takes_another_variant_each_time_and_follows_the_volume()
    {
        using var mixer = new Mixer();
        float[] first = Hear(mixer), second = Hear(mixer);
        // The click has three variants that take turns: this uses up the third, so the next
        // hearing brings the first again, at half volume.
        Hear(mixer);
        Sounds.Volume = .5f;
        float[] firstAgain = Hear(mixer);
        Assert.True(first.Max() > .01f);
        Assert.NotEqual(first, second);
        Assert.Equal(first.Select(sample => sample / 2), firstAgain);
    }

    [Fact]
    public void Delays_run_on_real_time_and_doubles_are_dropped_even_without_a_device()
    {
        var played = new List<string>();
        Sounds.Played += played.Add;
        Clocks.Scale = 0;
        Sounds.Play(Click);
        Sounds.Play(Click);
        Sounds.Play("ui_tab", delay: .5f);
        // The scaled clock stands still, so the delay can run out on real time alone: not yet
        // after .4 seconds, but after .6.
        Play(.4);
        Assert.Equal([Click], played);
        Play(.2);
        Assert.Equal([Click, "ui_tab"], played);
    }

    [Fact]
    public void A_missing_sound_is_named_once()
    {
        Sounds.Play("no such sound");
        // Effects and music share the missing name, and one error must do for both.
        Music.Play("no such sound");
        ExpectError("no such sound");
    }

    [Fact]
    public void A_song_goes_on_at_its_loop_start_and_fades_when_it_is_stopped()
    {
        string[] song = FirstSong();
        var (loopStart, loopEnd) = (int.Parse(song[4], null), int.Parse(song[5], null));
        using var mixer = new Mixer();
        Music.Play(song[0]);
        // Reaches 2000 moments past the loop's end. These last 4000 floats must equal the 4000
        // that begin at the loop's start, which lies at twice its number because a moment takes
        // two floats.
        float[] mix = new float[2 * (loopEnd + 2000)];
        mixer.Render(mix);

        var atLoopStart = mix.AsSpan(2 * loopStart, 4000).ToArray();
        Assert.True(atLoopStart.Max() > .01f);
        Assert.Equal(atLoopStart, mix[^4000..]);

        Music.Stop();
        float[] second = new float[2 * Mixer.Rate];
        mixer.Render(second);
        Assert.True(second[..4000].Max() > .01f);
        // This index is half a second in, as a second takes twice the rate. The fade must be over
        // by then, though it is still heard in the first 4000 floats.
        Assert.Equal(0, second[Mixer.Rate..].Max());
    }

    [Fact]
    public void A_song_whose_file_is_cut_short_ends_with_a_word_and_without_a_failure()
    {
        string built = Assets.Folder;
        string[] song = FirstSong();
        // Has to be read before the assets folder is changed below, as the path leads into the
        // built one.
        byte[] whole = Assets.ReadBytes($"audio/{song[1]}")!;
        var folder = Directory.CreateTempSubdirectory();
        string audio = folder.CreateSubdirectory("audio").FullName;
        File.WriteAllBytes(Path.Combine(audio, "cut.ogg"), whole[..(whole.Length / 20)]);
        File.WriteAllText(Path.Combine(audio, "audio.tsv"), "head\ncut\tcut.ogg\tmusic\t1\t9000000\t\t");
        try
        {
            Assets.Folder = folder.FullName;
            using var mixer = new Mixer();
            Music.Play("cut");
            float[] mix = new float[2 * 20 * Mixer.Rate];
            mixer.Render(mix);
            Assert.True(mix.Max() > .01f);
            ExpectError("cut.ogg");
        }
        finally
        {
            // The folder is static, so later tests would look in the deleted one if it were not
            // put back, even after a failure.
            Assets.Folder = built;
            folder.Delete(recursive: true);
        }
    }

    private static string[] FirstSong() => File.ReadLines(Assets.PathOf("audio/audio.tsv"))
        .Select(line => line.Split('\t')).First(cells => cells is [_, _, "music", ..]);

    private float[] Hear(Mixer mixer)
    {
        // A second must pass between two hearings, or the click would be dropped as a double of
        // the last one.
        Play(1);
        Sounds.Play(Click);
        float[] mix = new float[2 * Mixer.Rate];
        mixer.Render(mix);
        return mix;
    }
}

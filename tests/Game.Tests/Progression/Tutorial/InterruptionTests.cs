using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Progression.Tutorial.Script;

namespace Kelvory.Game.Tests.Progression.Tutorial;

[Trait("Speed", "Slow")]
public class InterruptionTests : CourseTest
{
    /// <summary>
    /// Steps at which the game is in a state that the tutorial has set up. KELVORY_STEPS=all tries all.
    /// </summary>
    private static readonly int[] Delicate = [2003, 2008, 2206, 2208, 3003, 3407, 3410, 3804];

    [Fact]
    public void Skipping_or_killing_the_game_at_a_step_leaves_it_playable()
    {
        bool triesAll = Environment.GetEnvironmentVariable("KELVORY_STEPS") == "all";
        Boot();
        foreach (var (start, level) in Course)
        {
            AdvanceTo(start, level);
            Quit();
            var before = Folder.Names.ToDictionary(name => name, name => Folder.Read(name)!);
            foreach (int step in StepsOf(start).Where(step => triesAll || Delicate.Contains(step)))
            {
                Resume(before, step);
                Skip(step);
                Resume(before, step);
                KillAndRestart(start, step);
            }

            Resume(before, start);
            PlaySegment(start);
        }
    }

    private void Resume(Dictionary<string, byte[]> files, int step)
    {
        Kill();
        Folder.Names.ToList().ForEach(Folder.Delete);
        files.ToList().ForEach(file => Folder.Write(file.Key, file.Value));
        Boot();
        FollowUntil(() => Guide._guideShow && Guide._guideIndex == step);
    }

    private void Skip(int step)
    {
        Frames(1);
        step = Guide._guideIndex;
        Overlay.c_debug_close_and_stop_guide();
        Assert.Equal(step + 50, Save.guide_index);

        Seen.Clear();
        AssertGameIsFree();
        Assert.DoesNotContain(Seen, later => later / 100 == step / 100);
    }

    private void KillAndRestart(int start, int step)
    {
        int keyPoint = guide_config.Load()[start].Single(one => one.Value.saveKey).Key;
        SaveDataBase.SaveHandler.Save();
        Boot();
        Assert.Equal(Recovery.None, SaveDataBase.SaveHandler.Recovery);

        Seen.Clear();
        AssertGameIsFree();
        Assert.Equal(step <= keyPoint ? StepsOf(start) : [], Seen.Where(later => later / 100 == start / 100));
    }
}

/*
 * Checks how a behaviour tree walks through its tasks, frame by frame. Host builds a tree on the
 * stage and starts it, Say makes a task that writes a word at each tick and answers by a script,
 * and Watch runs frames and joins the words. In the expected strings "|" parts the frames, so "a|a
 * b" means that b came in the second frame, right after a.
 */
using Kelvory.Engine.Behaviour;
using Kelvory.Engine.Scene;
using static Kelvory.Engine.Behaviour.Tasks;

namespace Kelvory.Engine.Tests.Behaviour;

public class BehaviourTreeTests : LoopTest
{
    private readonly List<string> said = [];

    /// <summary>
    /// In the second row a answers running, then success: frame one says a, frame two says a and
    /// goes straight on to b, and frame three starts the plan afresh. In the fourth row b is still
    /// running in frame two, so a is not asked again.
    /// </summary>
    [Theory]
    [InlineData(true, "s", "s", "a b|a b|a b")]
    [InlineData(true, "rs", "s", "a|a b|a")]
    [InlineData(true, "f", "s", "a|a|a")]
    [InlineData(false, "f", "rs", "a b|b|a b")]
    [InlineData(false, "s", "s", "a|a|a")]
    public void Tasks_take_turns_by_their_answers(bool inOrder, string first, string second, string ticks)
    {
        Func<BehaviourTask[], BehaviourTask> join = inOrder ? InOrder : FirstOf;
        Host(() => join([Say("a", first), Say("b", second)]));
        Assert.Equal(ticks, Watch(3));
    }

    [Fact]
    public void An_event_is_remembered_interrupts_a_later_branch_and_is_used_once()
    {
        var tree = Host(() => FirstOf(OnEvent("Rest", Say("sit", "rs"), Pause("rest"), Say("up")), Say("walk", "r")));
        // Two frames of pause at 60 a second: sit succeeds in the second frame, the third is
        // silent and up comes in the fourth.
        tree.Variable<float>("rest").Value = 2f / 60;
        Assert.Equal("walk|walk", Watch(2));
        tree.Enabled = false;
        tree.Send("Rest");
        // Sent twice while the tree is off, the event is kept but leads to one rest.
        tree.Send("Rest");
        Assert.Equal("|", Watch(2));
        tree.Enabled = true;
        Assert.Equal("sit|sit||up|walk|walk", Watch(6));
        // A negative time makes no pause at all, so up follows sit in the same frame.
        tree.Variable<float>("rest").Value = -1;
        tree.Send("Rest");
        Assert.Equal("sit|sit up|walk", Watch(3));
    }

    [Theory]
    [InlineData(true, "a||")]
    [InlineData(false, "a|b|a")]
    public void A_task_may_stop_or_pause_its_own_tree(bool stop, string ticks)
    {
        var tree = Host(() => InOrder(Say("a"), new Act(host =>
        {
            if (stop)
                host.Plan = null;
            host.Enabled = false;
        }), Say("b")));
        // The tree is switched on again after each frame. A paused one goes on with b where it
        // stood, while one that lost its plan stays silent.
        Assert.Equal(ticks, Watch(3, () => tree.Enabled = true));
    }

    [Fact]
    public void Ticking_allocates_nothing()
    {
        var tree = Host(() => FirstOf(OnEvent("Rest", Pause("rest")), Repeat(new Act(host => host.Send("Rest")))));
        // Lets first-time allocations happen before the count begins.
        Frames(10);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            Loop.Step(.05f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Guards against an empty success: a tree that had stopped would allocate nothing either.
        Assert.True(tree.IsBusy);
    }

    [Fact]
    public void Each_use_of_a_pooled_object_ends_its_tree()
    {
        var tree = Host(() => InOrder(Say("set out"), Say("walk", "r")));
        for (int use = 0; use < 2; use++)
        {
            // Begins at the first task again, although the tree was in the middle of walk when its
            // use ended.
            tree.Start();
            Assert.Equal("set out walk|walk", Watch(2));
            tree.Object.EndUse();
            Assert.Equal("|", Watch(2));
        }
    }

    [Fact]
    public void A_task_can_hand_its_host_over_to_another_plan()
    {
        var tree = Host(() => new Act(host =>
        {
            // The plan is replaced while its own task is starting. The new one speaks in the next
            // frame, and once, because the tree does not restart when complete.
            host.Plan = new BehaviourPlan(() => Say("next"));
            host.Start();
        }));
        tree.RestartWhenComplete = false;
        Assert.Equal("|next|", Watch(3));
    }

    private static BehaviourTree Host(Func<BehaviourTask> build)
    {
        var tree = Stage.Add(new SceneObject("walker")).Add<BehaviourTree>();
        tree.Plan = new BehaviourPlan(build);
        tree.Start();
        return tree;
    }

    private Scripted Say(string word, string answers = "s") => new(() => said.Add(word), answers);

    /// <summary>
    /// Clears the list before each frame, so words from earlier are not counted. The extra action
    /// runs after the frame and before its words are joined.
    /// </summary>
    private string Watch(int frames, Action? between = null) => string.Join('|', Enumerable.Range(0, frames).Select(_ =>
    {
        said.Clear();
        Frames(1);
        between?.Invoke();
        return string.Join(' ', said);
    }));

    /// <summary>Answers its ticks as the letters say: running, success, failure. The last letter repeats.</summary>
    private sealed class Scripted(Action tick, string answers) : BehaviourTask
    {
        private int ticks;

        /// <summary>
        /// Starting again reads the answers from the first letter, so "rs" needs two ticks on each
        /// run.
        /// </summary>
        protected override void OnStart() => ticks = 0;

        protected override Outcome OnTick()
        {
            tick();
            // The place of the letter becomes the outcome: s is 0, f is 1 and r is 2. Reordering
            // the values of Outcome would change what the scripts mean.
            return (Outcome)"sfr".IndexOf(answers[Math.Min(ticks++, answers.Length - 1)]);
        }
    }

    /// <summary>
    /// Acts when it starts rather than when it is ticked, so its action runs once for each start.
    /// </summary>
    private sealed class Act(Action<BehaviourTree> action) : BehaviourTask
    {
        protected override void OnStart() => action(Tree);
    }
}

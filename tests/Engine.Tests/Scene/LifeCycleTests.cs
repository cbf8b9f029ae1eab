using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Tests.Scene;

public class LifeCycleTests : LoopTest
{
    private static readonly List<string> Steps = [];

    public LifeCycleTests() => Steps.Clear();

    [Fact]
    public void Steps_run_parents_first_and_only_while_active()
    {
        var parent = Probed("parent", null);
        var child = Probed("child", parent);
        Assert.Empty(Steps);

        Stage.Add(parent);
        Expect("parent create, parent enable, child create, child enable");
        Frames(1);
        Expect("parent start, child start, parent update, child update");

        parent.Active = false;
        Expect("parent disable, child disable");
        Frames(1);
        child.Active = false;
        parent.Active = true;
        Expect("parent enable");
        Frames(1);
        Expect("parent update");

        parent.Destroy();
        Assert.True(parent.Exists());
        Frames(1);
        Assert.False(child.Exists());
        Expect("parent update, child destroy, parent disable, parent destroy");
    }

    [Fact]
    public void Creation_waits_for_an_object_that_its_parent_hides_in_time()
    {
        var parent = new SceneObject("parent");
        parent.Add<Hider>();
        var child = Probed("child", parent);

        Stage.Add(parent);
        Assert.Empty(Steps);
        child.Active = true;
        Expect("child create, child enable");
    }

    [Fact]
    public void A_move_below_an_inactive_parent_disables()
    {
        var store = Stage.Add(new SceneObject("store") { Active = false });
        var child = Stage.Add(Probed("child", null));
        Steps.Clear();
        child.Parent = store;
        Expect("child disable");
        Assert.True(child.IsInScene);
    }

    [Fact]
    public void A_failing_step_is_logged_and_ends_nothing_else()
    {
        var one = Stage.Add(new SceneObject("one"));
        one.Add<Broken>();
        one.Add<Probe>();
        Frames(2);
        ExpectError("one:Broken");
        ExpectError("one:Broken");
        Expect("one create, one enable, one start, one update, one update");
    }

    [Fact]
    public void Nothing_grows_while_objects_come_and_go()
    {
        var root = Stage.Add(new SceneObject("root"));
        for (int frame = 0; frame < 10_000; frame++)
        {
            var one = new SceneObject("one", root);
            one.Add<Probe>();
            one.Destroy();
            Frames(1);
            Steps.Clear();
        }

        Assert.Empty(root.Children);
        Assert.Equal(0, Engine.Time.Wait.Count);
    }

    private static void Expect(string steps)
    {
        Assert.Equal(steps, string.Join(", ", Steps));
        Steps.Clear();
    }

    private static SceneObject Probed(string name, SceneObject? parent)
    {
        var one = new SceneObject(name, parent);
        one.Add<Probe>();
        return one;
    }

    private sealed class Probe : Component
    {
        protected override void OnCreate() => Note("create");

        protected override void OnEnable() => Note("enable");

        protected override void OnStart() => Note("start");

        protected override void OnUpdate() => Note("update");

        protected override void OnDisable() => Note("disable");

        protected override void OnDestroy() => Note("destroy");

        private void Note(string step) => Steps.Add($"{Object.Name} {step}");
    }

    private sealed class Hider : Component
    {
        protected override void OnCreate() => Object.Children[0].Active = false;
    }

    private sealed class Broken : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken");
    }
}

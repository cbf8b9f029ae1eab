/*
 * Runs hooks that change the hierarchy while the engine is still walking through it. Each test
 * gives Hooked components an action, sets off one operation on the parent, and then checks that no
 * child or component was skipped or left in a wrong state. The constructor builds the two roots
 * that the tests share: an active parent and an inactive store to which children can escape.
 * Children makes the siblings and attaches the hooks.
 */
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tests.Scene;

/// <summary>Steps that move and destroy the objects through which the engine is iterating.</summary>
public class ReentranceTests : LoopTest
{
    private readonly SceneObject parent;
    private readonly SceneObject store;

    public ReentranceTests()
    {
        parent = Stage.Add(new SceneObject("parent"));
        // The store is inactive, so a child that moves into it must not be running there.
        store = Stage.Add(new SceneObject("store") { Active = false });
    }

    [Fact]
    public void Children_that_leave_when_they_are_hidden_keep_no_sibling_running()
    {
        // Each child leaves the parent's list during its own disable step, so a walk by index over
        // the live list would pass over the sibling that moves up.
        var children = Children(3, child => child.Disabled = () => child.Object.Parent = store);
        parent.Active = false;
        Assert.DoesNotContain(children, child => child.IsRunning);
    }

    [Fact]
    public void Children_that_come_to_the_front_when_they_are_shown_all_run()
    {
        parent.Active = false;
        // The parent is hidden while the children are made, so Shown is in place before the first
        // enable. Each move to the front then reorders the list under the walk.
        var children = Children(3, child => child.Shown = child.Object.MoveToFront);
        parent.Active = true;
        Assert.All(children, child => Assert.True(child.IsRunning));
    }

    [Fact]
    public void A_component_that_takes_itself_away_does_not_hold_up_the_next()
    {
        parent.Active = false;
        var (once, next) = (parent.Add<Hooked>(), parent.Add<Hooked>());
        once.Shown = () => parent.Remove(once);
        parent.Active = true;
        Assert.True(next.IsRunning);
    }

    [Fact]
    public void Children_that_leave_at_the_end_of_their_use_all_end_it()
    {
        var children = Children(3, child => child.Use.OnEnd(() => child.Object.Parent = store));
        // The uses are collected before the end, so the check looks at those that were running and
        // not at whatever child.Use returns afterwards.
        var uses = children.ConvertAll(child => child.Use);
        parent.EndUse();
        Assert.All(uses, use => Assert.True(use.IsOver));
    }

    [Fact]
    public void A_destroy_step_may_destroy_siblings_and_take_components_away()
    {
        var children = Children(4, _ => { });
        // The last child destroys the first two, and below the third component removes the first
        // two, so both lists shrink while the parent is being destroyed.
        children[3].Destroyed = () => children[..2].ForEach(child => child.Object.DestroyNow());
        List<Hooked> own = [parent.Add<Hooked>(), parent.Add<Hooked>(), parent.Add<Hooked>()];
        own[2].Destroyed = () => own[..2].ForEach(parent.Remove);
        parent.Destroy();
        Frames(1);
        Assert.DoesNotContain([.. children, .. own], one => one.Exists());
    }

    [Fact]
    public void What_is_destroyed_never_comes_back_and_takes_along_what_it_is_given()
    {
        parent.DestroyNow();
        // Giving a destroyed object a new parent must have no effect, and Stage.Add still returns
        // it but leaves it out of the scene.
        parent.Parent = store;
        Assert.Empty(store.Children);
        Assert.False(Stage.Add(parent).IsInScene);

        var late = new SceneObject("late", parent);
        Assert.False(parent.Add<Hooked>().Exists());
        Frames(1);
        Assert.True(late.Life.IsOver);
    }

    [Fact]
    public void What_the_end_of_a_game_makes_is_not_in_the_next()
    {
        // The handler adds a root while the reset is under way, so the stage has to be empty after
        // such handlers have run, not just before.
        Life.Game.OnEnd(() => Stage.Add(new SceneObject("made on demand")));
        Loop.Reset();
        Assert.Empty(Stage.Roots);
    }

    private List<Hooked> Children(int count, Action<Hooked> prepare)
    {
        // Hooks are attached only after all the components have been added, so a test that relies
        // on Shown must hide the parent before it calls this.
        List<Hooked> children = [.. Enumerable.Range(0, count).Select(_ => new SceneObject("", parent).Add<Hooked>())];
        children.ForEach(prepare);
        return children;
    }

    private sealed class Hooked : Component
    {
        public Action? Shown, Disabled, Destroyed;

        protected override void OnEnable() => Shown?.Invoke();

        protected override void OnDisable() => Disabled?.Invoke();

        protected override void OnDestroy() => Destroyed?.Invoke();
    }
}

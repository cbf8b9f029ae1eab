/*
 * Checks how long the instance of a SingleTon or SingleTonMono lasts. Plain is created when It is
 * first read; Hosted is taken from the scene or, if none is there, created under a root object of
 * its own. The tests look at what Init did, then end the game or destroy the object to see when a
 * new instance must take over.
 */
using Kelvory.Engine;
using Kelvory.Engine.Scene;
using Kelvory.Game.Core;

namespace Kelvory.Game.Tests.Core;

public class SingleTonTests : LoopTest
{
    [Fact]
    public void A_plain_one_is_set_up_once_and_does_not_outlive_its_game()
    {
        var first = Plain.It;
        Assert.Same(first, Plain.It);
        // Init reads It, so the instance has to be stored before Init runs. The list then holds
        // exactly one entry, the instance itself.
        Assert.Equal([first], first.SeenInInit);

        Loop.Reset();
        Assert.NotSame(first, Plain.It);
    }

    [Fact]
    public void A_component_is_found_in_the_scene_and_made_anew_when_that_one_is_gone()
    {
        var placed = Stage.Add(new SceneObject("placed")).Add<Hosted>();
        Assert.Same(placed, Hosted.It);
        Assert.Equal(1, Hosted.It.Inits);

        placed.Object.DestroyNow();
        Assert.Equal(1, Hosted.It.Inits);
        Assert.Equal("SingleTon_Hosted", Assert.Single(Stage.Roots).Name);
    }

    [Fact]
    public void A_component_asked_for_while_a_game_ends_does_not_reach_the_next_one()
    {
        Engine.Time.Life.Game.OnEnd(() => _ = Hosted.It);
        Loop.Reset();
        Assert.Empty(Stage.Roots);
    }

    private sealed class Plain : SingleTon<Plain>
    {
        public List<Plain> SeenInInit { get; } = [];

        protected override void Init() => SeenInInit.Add(It);
    }

    private sealed class Hosted : SingleTonMono<Hosted>
    {
        public int Inits { get; private set; }

        protected override void Init() => Inits++;
    }
}

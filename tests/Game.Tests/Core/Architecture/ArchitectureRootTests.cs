/*
 * Builds a small architecture root out of a model, systems and a diary, and reads from the diary
 * in which order they were initialised. The members write through commands sent to the same root,
 * so initialisation itself uses the root it is part of. A second test sends events to a handler
 * bound to a life and to another bound to a handle.
 */
using Kelvory.Engine.Time;
using Kelvory.Game.Core.Architecture;

namespace Kelvory.Game.Tests.Core.Architecture;

public class ArchitectureRootTests : LoopTest
{
    [Fact]
    public void The_first_use_initialises_models_then_systems_and_latecomers_at_once()
    {
        // This first use sets off the initialisation, so the model and the first system have
        // written their lines before "command" is added.
        Root.SendCommand(new Write("command"));
        Root.It.Register(new LateSystem());
        Root.GetSystem<FirstSystem>().Deinit();
        Assert.Equal(["model", "first", "command", "late", "first again"], Root.GetUtility<Diary>());
    }

    [Fact]
    public void An_event_reaches_its_handlers_for_as_long_as_they_last()
    {
        var (heard, life) = (new List<int>(), new Life());
        Root.RegisterEvent<int>(heard.Add, life);
        var handle = Root.RegisterEvent<int>(number => heard.Add(-number));
        Root.SendEvent(1);
        life.End();
        Root.SendEvent(2);
        // The life has taken the first handler away before 2 is sent, and the handle takes the
        // second before 3, so 3 is heard by nobody.
        handle.Dispose();
        Root.SendEvent(3);
        Assert.Equal([1, -1, -2], heard);
    }

    private sealed class Root : ArchitectureRoot<Root>
    {
        protected override void RegisterMembers()
        {
            // The system is registered before the model, which shows that the kind and not this
            // order decides who is initialised first. The diary comes last but is already needed
            // by the model's OnInit, so initialisation must wait until this method is done.
            Register(new FirstSystem());
            Register(new Model());
            Register(new Diary());
        }
    }

    private sealed class Diary : List<string>;

    private sealed class Write(string line) : Command
    {
        protected override void OnExecute() => Root.GetUtility<Diary>().Add(line);
    }

    private sealed class Model : GameModel
    {
        protected override void OnInit() => Root.SendCommand(new Write("model"));
    }

    private sealed class FirstSystem : GameSystem
    {
        protected override void OnInit() => Root.SendCommand(new Write("first"));

        protected override void OnDeinit() => Root.SendCommand(new Write("first again"));
    }

    private sealed class LateSystem : GameSystem
    {
        protected override void OnInit() => Root.SendCommand(new Write("late"));
    }
}

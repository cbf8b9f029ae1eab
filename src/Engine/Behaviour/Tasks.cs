namespace Kelvory.Engine.Behaviour;

/// <summary>
/// The building blocks of plans, best used with <c>using static</c>:
/// <c>FirstOf(OnEvent("Rest", Pause(2)), InOrder(new FindWay(), new Walk()))</c>.
/// </summary>
public static class Tasks
{
    /// <summary>Runs one task after the other, and fails with the first that fails.</summary>
    public static BehaviourTask InOrder(params BehaviourTask[] tasks) => new Branching(Outcome.Success, tasks);

    /// <summary>
    /// Tries one task after the other, and succeeds with the first that succeeds. An <see cref="OnEvent"/> or a
    /// <c>When</c> among them breaks off a later one as soon as it can run.
    /// </summary>
    public static BehaviourTask FirstOf(params BehaviourTask[] tasks) => new Branching(Outcome.Failure, tasks);

    /// <summary>Takes the event and runs the tasks in order; fails if it was not sent.</summary>
    public static BehaviourTask OnEvent(string name, params BehaviourTask[] tasks) =>
        new Guard(tree => tree.Remembers(name), tree => tree.Take(name), AsOne(tasks));

    /// <summary>Runs the tasks in order if the condition holds at their start; fails otherwise.</summary>
    public static BehaviourTask When(Func<BehaviourTree, bool> condition, params BehaviourTask[] tasks) =>
        new Guard(condition, condition, AsOne(tasks));

    /// <inheritdoc cref="When(Func{BehaviourTree, bool}, BehaviourTask[])"/>
    public static BehaviourTask When(Condition condition, params BehaviourTask[] tasks) =>
        When(_ => condition.Holds, [condition, .. tasks]);

    /// <summary>Runs the tasks in order, over and over, whatever comes of them.</summary>
    public static BehaviourTask Repeat(params BehaviourTask[] tasks) => new Repetition(AsOne(tasks));

    /// <summary>Succeeds after so many scaled seconds; at once if they are 0 or less.</summary>
    public static BehaviourTask Pause(float seconds) => new Waiting(_ => seconds);

    /// <summary>A pause as long as the variable of this name says at its start.</summary>
    public static BehaviourTask Pause(string variable) => new Waiting(tree => tree.Variable<float>(variable).Value);

    private static BehaviourTask AsOne(BehaviourTask[] tasks) => tasks is [var only] ? only : InOrder(tasks);
}

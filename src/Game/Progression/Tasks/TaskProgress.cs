namespace Kelvory.Game.Progression.Tasks;

/// <summary>How far a task has come. Only <see cref="Text"/> allocates, so it may be polled.</summary>
public readonly record struct TaskProgress
{
    public TaskProgress(int current, int target) => (Current, Target) = (Math.Min(current, target), target);

    /// <summary>Never more than the target.</summary>
    public int Current { get; }

    public int Target { get; }

    public bool Done => Current >= Target;

    /// <summary>From 0 to 1.</summary>
    public float Ratio => Target > 0 ? (float)Current / Target : 1;

    /// <summary>Such as "3/5".</summary>
    public string Text => $"{Current}/{Target}";
}

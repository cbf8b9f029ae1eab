namespace Kelvory.Game.Core.Architecture;

/// <summary>Something to be done, sent through the root. It runs inside the call that sends it.</summary>
public abstract class Command
{
    internal void Execute() => OnExecute();

    protected abstract void OnExecute();
}

/// <summary>A command that answers its sender.</summary>
public abstract class Command<TResult>
{
    internal TResult Execute() => OnExecute();

    protected abstract TResult OnExecute();
}

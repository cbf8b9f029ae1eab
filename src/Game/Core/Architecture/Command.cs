namespace Kelvory.Game.Core.Architecture;

/// <summary>An action that is sent through the root. It runs synchronously.</summary>
public abstract class Command
{
    internal void Execute() => OnExecute();

    protected abstract void OnExecute();
}

/// <summary>A command that returns a result.</summary>
public abstract class Command<TResult>
{
    internal TResult Execute() => OnExecute();

    protected abstract TResult OnExecute();
}

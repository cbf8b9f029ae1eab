namespace Kelvory.Game.Core.Architecture;

/// <summary>A question sent through the root. It changes nothing.</summary>
public abstract class Query<TResult>
{
    internal TResult Ask() => OnAsk();

    protected abstract TResult OnAsk();
}

namespace Kelvory.Game.Core.Architecture;

/// <summary>A service with a life cycle. It lasts as long as the game.</summary>
public abstract class GameSystem : Member
{
    /// <summary>The second, late initialisation, after the saved game is loaded. It tears nothing down.</summary>
    public void Deinit() => OnDeinit();

    /// <inheritdoc cref="Deinit"/>
    protected virtual void OnDeinit()
    {
    }
}

namespace Kelvory.Game.Core.Architecture;

/// <summary>A model or a system: made by the root, and initialised by it once all members are registered.</summary>
/// <remarks>A constructor only sets defaults: it reads no saved data and calls no other member.</remarks>
public abstract class Member
{
    internal void Init() => OnInit();

    /// <summary>Runs before the saved game is loaded: for defaults and subscriptions.</summary>
    protected virtual void OnInit()
    {
    }
}

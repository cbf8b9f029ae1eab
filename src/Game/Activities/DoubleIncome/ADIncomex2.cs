namespace Kelvory.Game.Activities.DoubleIncome;

/// <summary>The offer of double income for an advert.</summary>
public sealed class ADIncomex2
{
    /// <summary>The double income has begun or was made longer.</summary>
    public sealed class Event_seeAdEnd : BaseEvent;
}

namespace Kelvory.Game.Home;

/// <summary>The stock of soldiers, shown over the barracks.</summary>
public sealed class AreaBarrackHeadUIContent
{
    /// <summary>Sent through the root when the barracks can hold another number of soldiers.</summary>
    public sealed class Event_flushMaxValue;

    /// <summary>Sent through the root when a soldier has entered or left the barracks.</summary>
    public sealed class Event_flushNewValue;
}

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>The order record has changed in a way that the barracks and the views must follow.</summary>
public sealed class UpdateIndent : BaseEvent;

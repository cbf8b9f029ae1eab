namespace Kelvory.Game.Platform.Payments;

/// <summary>A price as the player reads it, with the icon of its currency if that has one.</summary>
public readonly record struct PriceTag(string Text, Sprite? Icon = null, bool IsSoldOut = false);

namespace Kelvory.Play.Journey.Hands;

/// <summary>The player cannot go on: a button is covered, dead or missing, or a window does not come or go.</summary>
public sealed class StuckException(string message) : Exception(message);

namespace Kelvory.Play.Journey.Hands;

/// <summary>A tutorial has taken over the screen. The player follows it, and then starts the deed again.</summary>
internal sealed class InterruptedException : Exception;

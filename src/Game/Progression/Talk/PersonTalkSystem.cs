namespace Kelvory.Game.Progression.Talk;

/// <summary>Shows talk bubbles over the people on the map.</summary>
public sealed class PersonTalkSystem : GameSystem;

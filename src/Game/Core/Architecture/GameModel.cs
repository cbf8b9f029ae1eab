namespace Kelvory.Game.Core.Architecture;

/// <summary>A holder of state. Models are initialised before the systems.</summary>
public abstract class GameModel : Member;

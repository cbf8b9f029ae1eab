namespace Kelvory.Game.Areas.Training.Traps;

/// <summary>A hurdle. It does nothing: the runners' path makes them jump.</summary>
public sealed class Trap_Jump : Training_Trap;

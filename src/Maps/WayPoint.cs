namespace Kelvory.Maps;

/// <summary>One way point of a walker's path.</summary>
/// <param name="Kind">road, dispense, study, sequence1 to 4, training, act_run and so on.</param>
/// <param name="Index">The station that a "training" point belongs to.</param>
/// <param name="Order">The draw order that a walker takes here, if any: -1 hides him inside a house, 0 shows
/// him.</param>
public sealed record WayPoint(string Kind, Spot At, int Index = 0, int? Order = null);

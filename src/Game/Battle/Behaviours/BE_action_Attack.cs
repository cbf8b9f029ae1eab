namespace Kelvory.Game.Battle.Behaviours;

/// <summary>The swing of a melee attack. <see cref="BE_action_Attack_dam"/> deals its blow.</summary>
public sealed class BE_action_Attack() : Swing(soldierSeconds: .45f);

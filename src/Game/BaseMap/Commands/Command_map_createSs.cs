using Kelvory.Game.Areas;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Puts a shooter on the map.</summary>
public sealed class Command_map_createSs() : CreateSoldierCommand(SoldierType.Shooter);

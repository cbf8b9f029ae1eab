using Kelvory.Game.Areas;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Puts a warrior on the map.</summary>
public sealed class Command_map_createZs() : CreateSoldierCommand(SoldierType.Warrior);

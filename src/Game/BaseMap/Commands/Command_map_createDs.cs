using Kelvory.Game.Areas;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Puts a shield bearer on the map.</summary>
public sealed class Command_map_createDs() : CreateSoldierCommand(SoldierType.Knight);

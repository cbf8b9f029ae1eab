using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.BaseMap.Orders;

public static partial class IndentCore
{
    /// <summary>A soldier has reached the ship. No order takes him, so he goes back to the barracks.</summary>
    public static void AddProgress(SoldierType type) => BarrackNewUtil.Store(type);
}

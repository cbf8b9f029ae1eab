/*
 * Lets the debug console drive IndentCore directly, without the order panel.
 */
using System.ComponentModel;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>The debug console's entries for orders.</summary>
public sealed class OrderDebugEntries : IDebugEntries
{
    /// <summary>
    /// Reset checks no state, so an accepted order is dropped unpaid.
    /// </summary>
    [Description("Draw new offers of orders")]
    public void DrawOffers() => IndentCore.Reset();

    /// <summary>
    /// Does nothing unless the state is Battling.
    /// </summary>
    [Description("End the order's expedition")]
    public void EndExpedition() => IndentCore.BattleFinish();
}

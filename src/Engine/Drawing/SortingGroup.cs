using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// Makes all that is drawn on and below its object one thing on the map, sorted by this order and this object's
/// position. Inside, the parts follow their own orders, then the tree.
/// </summary>
public sealed class SortingGroup : Component
{
    public int Order { get; set; }
}

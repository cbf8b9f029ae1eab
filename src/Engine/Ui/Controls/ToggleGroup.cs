using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>At most one toggle of this group is on. The one that was on is notified first.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether a click on the toggle that is on switches it off. Code always can.</summary>
    public bool AllowsNone { get; set; }

    /// <summary>Its toggles in the order of the tree, hidden ones too. They lie below it or beside it.</summary>
    public List<Toggle> Toggles => (Object.Parent ?? Object).AllBelow<Toggle>().FindAll(one => one.Group == this);
}

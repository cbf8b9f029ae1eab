namespace Kelvory.Engine.Ui.Layout;

/// <summary>Children one below the other.</summary>
public sealed class VerticalGroup() : LineGroup(Axis.Vertical);

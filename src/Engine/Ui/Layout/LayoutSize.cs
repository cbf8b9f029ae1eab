namespace Kelvory.Engine.Ui.Layout;

/// <summary>What an object asks of a layout along one axis.</summary>
/// <param name="Min">It is never made smaller.</param>
/// <param name="Preferred">It gets this where there is room.</param>
/// <param name="Flexible">Its share of the room left over.</param>
public readonly record struct LayoutSize(float Min, float Preferred, float Flexible = 0);

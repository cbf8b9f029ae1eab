namespace Kelvory.Engine.Ui.Layout;

/// <summary>Which size a <see cref="SizeFitter"/> gives its object along one axis.</summary>
public enum Fit
{
    None,
    Min,
    Preferred,
}

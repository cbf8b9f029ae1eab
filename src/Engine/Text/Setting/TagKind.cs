namespace Kelvory.Engine.Text.Setting;

internal enum TagKind
{
    Color,
    EndColor,
    Size,
    EndSize,
    Sprite,
    Break,

    /// <summary>Understood and without effect: all fonts are bold already.</summary>
    Bold,
}

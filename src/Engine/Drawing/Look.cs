namespace Kelvory.Engine.Drawing;

/// <summary>How a picture's colours reach the screen.</summary>
public enum Look
{
    Normal,

    /// <summary>Without colour: locked or out of reach.</summary>
    Grey,

    /// <summary>A band of light passes over it again and again.</summary>
    Flow,

    /// <summary>Adds its light to what lies behind it.</summary>
    Additive,

    /// <summary>Only its shape, in the colour of its tint.</summary>
    Silhouette,
}

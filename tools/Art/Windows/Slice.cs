namespace Kelvory.Art.Windows;

/// <summary>A part of the skin: its smallest picture, and the borders that must not stretch.</summary>
/// <param name="Name">Name of the sprite.</param>
/// <param name="Width">Width of the exported picture.</param>
/// <param name="Height">Height of the exported picture.</param>
/// <param name="Left">Left border that must not stretch; 0 for pictures of one size.</param>
/// <param name="Top">Top border.</param>
/// <param name="Right">Right border.</param>
/// <param name="Bottom">Bottom border.</param>
/// <param name="Draw">Draws the part at a width and height.</param>
public record Slice(
    string Name, int Width, int Height, int Left, int Top, int Right, int Bottom, Func<double, double, string> Draw);

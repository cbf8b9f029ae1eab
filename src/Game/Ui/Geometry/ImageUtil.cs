namespace Kelvory.Game.Ui.Geometry;

/// <summary>Gives an image the aspect ratio of its sprite. One without a sprite stays as it is.</summary>
public static class ImageUtil
{
    public static void AutoWidthByHeight(this Image image) => image.FitWidth();

    public static void AutoHeightByWidth(this Image image)
    {
        if (image.Sprite is { } sprite)
            image.Box.SetHeight(image.Box.Size.X * sprite.Size.Y / sprite.Size.X);
    }
}

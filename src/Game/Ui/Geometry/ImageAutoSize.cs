namespace Kelvory.Game.Ui.Geometry;

/// <summary>Gives the image on its object the aspect ratio of its sprite when it starts.</summary>
public sealed class ImageAutoSize : Component
{
    /// <summary>The side that keeps its length.</summary>
    public By by;

    public enum By
    {
        None,
        Width,
        Height,
    }

    public void Excute()
    {
        if (by == By.Height)
            Object.Get<Image>()?.AutoWidthByHeight();
        else if (by == By.Width)
            Object.Get<Image>()?.AutoHeightByWidth();
    }

    protected override void OnStart() => Excute();
}

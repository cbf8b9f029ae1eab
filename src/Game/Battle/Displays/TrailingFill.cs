namespace Kelvory.Game.Battle.Displays;

/// <summary>The white fill behind a life bar, which shows for a moment how much a hit has taken.</summary>
public static class TrailingFill
{
    private const float GapLeftAfterFrame = .9f;
    private const float FramesPerSecond = 60;

    /// <summary>Closes a tenth of the gap to the life fill in each sixtieth of a real second.</summary>
    public static void Follow(Image white, Image life) => white.FillAmount = float.Lerp(
        life.FillAmount, white.FillAmount, MathF.Pow(GapLeftAfterFrame, Clocks.RealFrameTime * FramesPerSecond));
}

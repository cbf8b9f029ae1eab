namespace Kelvory.Game.Progression.Story;

/// <summary>A picture of the comic with its speech balloons.</summary>
public sealed class ComicPage : Component
{
    private const float SlideSeconds = .5f, BalloonSeconds = .2f, SecondsToAnswer = .8f;

    /// <summary>The local x from which it slides in.</summary>
    public float startX;

    public CanvasGroup[] balloons = [];

    public void Hide()
    {
        Object.LocalPosition = Object.LocalPosition with { X = startX };
        Array.ForEach(balloons, balloon => balloon.Alpha = 0);
    }

    /// <summary>Slides in, and then fades its balloons in, one after the other.</summary>
    public Sequence SlideIn()
    {
        var entry = Object.Sequence().Append(Object.LocalMoveXTo(0, SlideSeconds));
        foreach (var balloon in balloons)
            entry.Append(balloon.FadeTo(1, BalloonSeconds)).Interval(SecondsToAnswer);
        return entry;
    }
}

namespace Kelvory.Game.Shop.Chests;

/// <summary>The flight of a card out of its chest.</summary>
public sealed class CardsAnimation : Component
{
    private const float Overshoot = 1.33f;
    private const float LeastRise = 200;

    /// <summary>Leaps up past its place and sinks back, while it grows tall and then wide.</summary>
    public void Arise(
        Vector2 startPos, Vector2 endPos, float endScale, float move_duration, float scale_duration, float delayTime)
    {
        this.KillTweens();
        (Object.Active, Object.Position, Object.LocalScale) = (true, startPos, new Vector2(.2f, .3f));
        this.ScaleYTo(endScale, scale_duration).Ease(Ease.OutBack).OnRealTime();
        this.ScaleXTo(endScale, scale_duration).Ease(Ease.OutBack).Delay(delayTime).OnRealTime();
        float peak = startPos.Y + Math.Max((endPos.Y - startPos.Y) * Overshoot, LeastRise);
        this.Sequence()
            .Append(this.MoveYTo(peak, move_duration).Ease(Ease.OutSine))
            .Append(this.MoveYTo(endPos.Y, move_duration).Ease(Ease.InSine))
            .OnRealTime();
    }

    public void Move(Vector2 endPos, float endScale, float duration)
    {
        this.KillTweens();
        this.MoveTo(endPos, duration).Ease(Ease.Linear).OnRealTime();
        this.ScaleTo(endScale, duration).Ease(Ease.Linear).OnRealTime();
    }
}

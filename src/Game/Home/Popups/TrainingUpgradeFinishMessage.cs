using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Home.Popups;

/// <summary>A card that drops in over the map when an area has reached its next rank, and closes by itself.</summary>
public sealed class TrainingUpgradeFinishMessage : UIBase
{
    private const float Drop = 400;
    private const float DropSeconds = .5f;
    private const float StaySeconds = 2.5f;
    private const float FadeSeconds = .5f;
    private const float LifeSeconds = 4;

    public PropertyItemUI card = null!;

    public void Show(Sprite? sprite, string title, string desc)
    {
        card.Show(title, desc, sprite);
        float place = card.RT.AnchoredPosition.Y;
        card.RT.AnchoredPosition += new Vector2(0, Drop);
        card.RT.SlideYTo(place, DropSeconds).Ease(Ease.OutBack);
        CG.FadeTo(0, FadeSeconds).Delay(StaySeconds);
        Go().Forget();
    }

    private async Task Go()
    {
        await Wait.Seconds(LifeSeconds, Clock.Scaled, Life);
        Object.Destroy();
    }
}

namespace Kelvory.Game.Ui.Status;

/// <summary>Fills a picture as far as a value has come.</summary>
public sealed class ProgressBar : Component
{
    public Image progressImg = null!;

    public void SetProgress(float currentValue, float minValue, float maxValue) =>
        progressImg.FillAmount = (currentValue - minValue) / (maxValue - minValue);
}

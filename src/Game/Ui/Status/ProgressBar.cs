namespace Kelvory.Game.Ui.Status;

/// <summary>Fills an image in proportion to a value.</summary>
public sealed class ProgressBar : Component
{
    public Image progressImg = null!;

    public void SetProgress(float currentValue, float minValue, float maxValue) =>
        progressImg.FillAmount = (currentValue - minValue) / (maxValue - minValue);
}

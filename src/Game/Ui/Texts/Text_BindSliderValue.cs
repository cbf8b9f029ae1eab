namespace Kelvory.Game.Ui.Texts;

/// <summary>Writes a slider's value into the label on its object, from the first change on.</summary>
public sealed class Text_BindSliderValue : Component
{
    public Slider slider = null!;
    public string format = "{0}";

    protected override void OnStart()
    {
        slider.Changed += Write;
        Life.OnEnd(() => slider.Changed -= Write);
    }

    private void Write(float value) => Object.Get<Label>()?.Text = StringUtility.Format(format, value);
}

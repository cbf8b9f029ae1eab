using System.Globalization;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>Picks a whole number from 0 to a maximum: by dragging, by minus and plus, or by typing.</summary>
public sealed class CountSlider : UIBase
{
    public Slider slider = null!;
    public Button btnSub = null!;
    public Button btnAdd = null!;
    public InputField countInput = null!;
    public Label maxCountT = null!;

    public int max { get; private set; }

    public int current { get; private set; }

    public void SetMax(int max)
    {
        (this.max, slider.Max) = (max, max);
        maxCountT.Text = $"/{max}";
    }

    public void Set(int v)
    {
        current = Math.Clamp(v, 0, max);
        slider.SetQuietly(current);
        countInput.SetQuietly($"{current}");
    }

    protected override void OnCreate()
    {
        btnSub.Clicked += () => Set(current - 1);
        btnAdd.Clicked += () => Set(current + 1);
        slider.Changed += value => Set((int)value);
        // Also when the field is left without Enter: the number that is seen must be the one that counts.
        countInput.EditEnded += text =>
            Set(int.TryParse(text, CultureInfo.InvariantCulture, out int typed) ? typed : current);
    }
}

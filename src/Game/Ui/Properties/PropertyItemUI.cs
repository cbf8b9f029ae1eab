using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Properties;

/// <summary>An icon, a name and a value. What is empty is hidden, and a template may leave any of them out.</summary>
public sealed class PropertyItemUI : UIBase
{
    [Optional] public Image? icon;
    [Optional] public Label? nameT;
    [Optional] public Label? valeuT;

    public void Show(PropertyData data) => Show(data.name, data.value, data.icon);

    public void Show(string name, string value, Sprite? sprite = null)
    {
        Write(nameT, name);
        Write(valeuT, value);
        icon?.Sprite = sprite;
        icon?.Object.Active = sprite != null;
        icon?.AutoWidthByHeight();
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;

    private static void Write(Label? label, string text)
    {
        label?.Text = text;
        label?.Object.Active = text != "";
    }

    public readonly record struct PropertyData(Sprite? icon, string name, string value);
}

namespace Kelvory.Game.Ui.Texts;

/// <summary>Writes the game's version into the label on its object.</summary>
public sealed class VersionUI : UIBase
{
    protected override void OnEnable() => Object.Get<Label>()?.Text = $"version:{Application.Version}";
}

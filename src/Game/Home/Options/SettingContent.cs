/*
 * Ties the controls of the settings window to the saved settings. OnInit sets the sliders and then
 * attaches the handlers, which pass each change on. The language toggles are matched to Languages
 * by position, and RefreshView sets them from the current language.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home.Profile;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Shop.GiftCodes;

namespace Kelvory.Game.Home.Options;

/// <summary>The settings: two volumes and the language, with the version and the player's user id below.</summary>
public sealed class SettingContent : UIPanelModule
{
    /// <summary>In the order of the choices in the window.</summary>
    private static readonly SystemLanguage[] Languages =
    [
        SystemLanguage.English, SystemLanguage.ChineseSimplified, SystemLanguage.ChineseTraditional,
        SystemLanguage.Korean,
    ];

    public Slider SFXSlider = null!;
    public Slider MusicSlider = null!;
    public List<Toggle> languageSelect = [];
    public Button btnGiftCode = null!;
    public Label version_text = null!;
    public Label userid_txt = null!;

    public override void OnInit()
    {
        var settings = SettingData.It;
        version_text.Text = "v" + Application.Version;
        SFXSlider.SetQuietly(settings.sfxValue.Value);
        MusicSlider.SetQuietly(settings.musicValue.Value);
        // One assignment stores the volume in the saved setting and gives the same value to the
        // audio controller.
        SFXSlider.Changed += volume => audio_controller.Instance.sfx = settings.sfxValue.Value = volume;
        MusicSlider.Changed += volume => audio_controller.Instance.playlist = settings.musicValue.Value = volume;
        btnGiftCode.Clicked += () => UIManager.It.Open<GiftBagContent>();
        foreach (var (choice, language) in languageSelect.Zip(Languages))
            choice.Changed += isOn => Choose(language, isOn);
    }

    public override void RefreshView()
    {
        // Set quietly, since a Changed event from here would lead through Choose back into this
        // method.
        foreach (var (choice, language) in languageSelect.Zip(Languages))
            choice.SetQuietly(language == LanguageConfig.CurrentLanguage);
        userid_txt.Text = PlayerNumber.Shown;
    }

    private void Choose(SystemLanguage language, bool isOn)
    {
        if (isOn)
            LanguageConfig.UserSetLanguage(language);
        // Runs for a toggle switched off too: no language is chosen then, and the redraw turns the
        // current one on again.
        RefreshView();
    }
}

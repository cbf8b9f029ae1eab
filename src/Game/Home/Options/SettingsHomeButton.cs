/*
 * Ties the settings button of the home screen to its feature key and opens the window on entry.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Home.Options;

/// <summary>Opens the settings.</summary>
public sealed class SettingsHomeButton() : HomeButton(E_unlock.设置)
{
    public override Button Button => Home.btnSetting;

    protected override void Enter() => UIManager.It.Open<SettingContent>();
}

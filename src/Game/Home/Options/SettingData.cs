using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Home.Options;

/// <summary>What the player has chosen in the settings. It is part of the saved game.</summary>
public sealed class SettingData : SingleTon<SettingData>
{
    public SaveData<int> quality { get; } = new("settings/quality", 2);

    /// <summary>The volume of sounds, 0 to 1.</summary>
    public SaveData<float> sfxValue { get; } = new("settings/sfxValue", 1);

    /// <summary>The volume of the music, 0 to 1.</summary>
    public SaveData<float> musicValue { get; } = new("settings/musicValue", 1);

    public SaveData<bool> vibrate { get; } = new("settings/vibrate", true);
}

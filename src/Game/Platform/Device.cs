using Kelvory.Engine.Storage;

namespace Kelvory.Game.Platform;

/// <summary>This installation, as the login service knows it.</summary>
public static class Device
{
    public const string IdPreference = "deviceId";

    /// <summary>Made at the first use and kept. It says nothing about the machine or its user.</summary>
    public static string Id
    {
        get
        {
            if (Preferences.GetString(IdPreference) == "")
                Preferences.SetString(IdPreference, Guid.NewGuid().ToString("N"));
            return Preferences.GetString(IdPreference);
        }
    }
}

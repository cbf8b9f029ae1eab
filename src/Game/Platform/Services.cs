using Kelvory.Engine.Storage;
using Kelvory.Game.Platform.Channel;

namespace Kelvory.Game.Platform;

/// <summary>
/// The outside services of this installation. Each is chosen by a setting at its first use, unless the host has put in
/// one of its own; the first choice is the usual one.
/// </summary>
public static class Services
{
    private static IChannel? channel;

    static Services() => Loop.Restarted += static () => channel = null;

    public static IChannel Channel
    {
        get => channel ??= Choose<IChannel>(
            "channel", ("local", () => new LocalChannel(asks: true)), ("unattended", () => new LocalChannel(false)));
        set => channel = value;
    }

    private static T Choose<T>(string setting, params (string Name, Func<T> Make)[] choices)
    {
        string name = Settings.Get(setting, choices[0].Name);
        int place = Array.FindIndex(choices, choice => choice.Name == name);
        if (place < 0)
            Log.Warning($"The setting \"{setting}\" knows no \"{name}\"; \"{choices[0].Name}\" is used.");
        return choices[Math.Max(0, place)].Make();
    }
}

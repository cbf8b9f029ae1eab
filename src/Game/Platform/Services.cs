using Kelvory.Engine.Storage;
using Kelvory.Game.Platform.Adverts;
using Kelvory.Game.Platform.Channel;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Platform.Store;

namespace Kelvory.Game.Platform;

/// <summary>
/// The outside services of this installation. Each is chosen by a setting at its first use, unless the host has
/// installed its own. The first choice is the usual one; an "unattended" one never waits for a player.
/// </summary>
public static class Services
{
    private const string Unattended = "unattended";

    private static IChannel? channel;
    private static IAdverts? adverts;
    private static IPayments? payments;
    private static IStorePage? store;

    static Services() => Loop.Restarted += static () => (channel, adverts, payments, store) = (null, null, null, null);

    public static IChannel Channel
    {
        get => channel ??= Choose(
            "channel", ("local", new LocalChannel(asks: true)), (Unattended, new LocalChannel(asks: false)));
        set => channel = value;
    }

    public static IAdverts Adverts
    {
        get => adverts ??= Choose(
            "adverts", ("crier", new LocalAdverts(speaks: true)), (Unattended, new LocalAdverts(speaks: false)));
        set => adverts = value;
    }

    public static IPayments Payments
    {
        get => payments ??= Choose(
            "payments", ("cashier", new Cashier(asks: true)), (Unattended, new Cashier(asks: false)));
        set => payments = value;
    }

    public static IStorePage Store
    {
        get => store ??= Choose<IStorePage>("store", ("none", new ThankYouNote()), ("web", new WebStorePage()));
        set => store = value;
    }

    private static T Choose<T>(string setting, params (string Name, T Service)[] choices)
    {
        string name = Settings.Get(setting, choices[0].Name);
        int place = Array.FindIndex(choices, choice => choice.Name == name);
        if (place < 0)
            Log.Warning($"The setting \"{setting}\" knows no \"{name}\"; \"{choices[0].Name}\" is used.");
        return choices[Math.Max(0, place)].Service;
    }
}

using Kelvory.Engine;
using Kelvory.Engine.Input;
using SDL;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>What the game asks of the system besides a window and speakers.</summary>
internal static unsafe class SystemServices
{
    /// <summary>Gives the engine the system's language, clipboard and browser.</summary>
    public static void Connect()
    {
        Application.Locale = PreferredLocale() ?? Application.Locale;
        Application.AddressRequested += Browse;
        Keyboard.SystemClipboard = (() => SDL_GetClipboardText() ?? "", text => SDL_SetClipboardText(text));
    }

    public static void Rest(TimeSpan length) => SDL_DelayNS((ulong)length.TotalNanoseconds);

    /// <summary>Tells the player something in a box of the system; works without the game's window.</summary>
    public static void Alert(string text)
    {
        Console.Error.WriteLine(text);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, Window.Title, text, null);
    }

    private static void Browse(Uri address)
    {
        // Any other kind of address could start a program.
        if (address.Scheme is not ("https" or "http") || !SDL_OpenURL(address.AbsoluteUri))
            Log.Warning($"The address {address} cannot be opened.");
    }

    private static string? PreferredLocale()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 })
            return null;
        var (language, country) = (PtrToStringUTF8(locales[0].language), PtrToStringUTF8(locales[0].country));
        return country == null ? language : $"{language}-{country}";
    }
}

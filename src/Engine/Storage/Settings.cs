using System.Text.Json;

namespace Kelvory.Engine.Storage;

/// <summary>
/// How this installation is set up: which services it uses, their addresses and keys. They stand in "settings.json" in
/// the player's folder, which people write and the program only reads; the host can override them for one run.
/// </summary>
public static class Settings
{
    private const string FileName = "settings.json";

    private static readonly Dictionary<string, string> Overrides = [];
    private static (IFolder Folder, Document Values)? opened;

    static Settings() => Loop.Restarted += Overrides.Clear;

    public static string Get(string key, string fallback = "")
    {
        if (Overrides.TryGetValue(key, out string? value))
            return value;
        if (opened?.Folder != PlayerFolder.Files)
            opened = (PlayerFolder.Files, Read());
        var values = opened!.Value.Values;
        return values.Has(key) ? values.Load<JsonElement>(key).ToString() : fallback;
    }

    public static bool GetBool(string key, bool fallback = false) =>
        bool.TryParse(Get(key), out bool value) ? value : fallback;

    /// <summary>Overrides a setting until the game ends.</summary>
    public static void Set(string key, string value) => Overrides[key] = value;

    private static Document Read()
    {
        try
        {
            if (PlayerFolder.Files.Read(FileName) is { } content)
                return Document.Parse(content);
        }
        catch (Exception fault) when (fault is IOException or JsonException)
        {
            Log.Error($"{FileName} cannot be read: {fault.Message}");
        }

        return new Document();
    }
}

namespace Kelvory.Engine.Storage;

/// <summary>
/// Small choices of the player that belong to this machine and not to a saved game, such as the language. Each change
/// is stored at once; where the disk refuses, it holds for this run.
/// </summary>
public static class Preferences
{
    private const string FileName = "preferences.json";

    private static (IFolder Folder, DocumentStore Store)? opened;

    private static DocumentStore Store
    {
        get
        {
            if (opened?.Folder != PlayerFolder.Files)
                opened = (PlayerFolder.Files, Open());
            return opened!.Value.Store;
        }
    }

    public static bool Has(string key) => Store.Document.Has(key);

    public static int GetInt(string key, int fallback = 0) => Store.Document.Load(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Store.Document.Load(key, fallback);

    public static string GetString(string key, string fallback = "") => Store.Document.Load(key, fallback);

    public static void SetInt(string key, int value) => Set(key, value);

    public static void SetFloat(string key, float value) => Set(key, value);

    public static void SetString(string key, string value) => Set(key, value);

    private static void Set<T>(string key, T value)
    {
        Store.Document.Save(key, value);
        Write();
    }

    private static void Write()
    {
        try
        {
            Store.Store();
        }
        catch (IOException fault)
        {
            Log.Error($"{FileName} cannot be written: {fault.Message}");
        }
    }

    private static DocumentStore Open()
    {
        try
        {
            return new DocumentStore(PlayerFolder.Files, FileName);
        }
        catch (IOException fault)
        {
            Log.Error($"{FileName} cannot be opened: {fault.Message}");
            return new DocumentStore(new MemoryFolder(), FileName);
        }
    }
}

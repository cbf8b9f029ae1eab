namespace Kelvory.Desktop;

/// <summary>
/// Keeps a second game out of a player's folder: two would overwrite each other's progress. The system lets go of the
/// lock when the process ends, however it ends.
/// </summary>
public sealed class FolderLock : IDisposable
{
    private readonly FileStream? file;

    private FolderLock(FileStream? file) => this.file = file;

    /// <summary>The lock; null if another game holds it.</summary>
    public static FolderLock? Take(string folder)
    {
        string path = Path.Combine(folder, "running.lock");
        try
        {
            Directory.CreateDirectory(folder);
            return new FolderLock(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (IOException) when (File.Exists(path))
        {
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A read-only folder does not stop the game; saving reports its own failures.
            return new FolderLock(null);
        }
    }

    public void Dispose() => file?.Dispose();
}

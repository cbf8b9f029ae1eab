/*
 * Stores whole files by bare name in one directory. Each operation turns the name into a path
 * through one check, and changes run through a shared wrapper, so a refused access reaches callers
 * as an IOException, like other disk failures.
 */
namespace Kelvory.Engine.Storage;

/// <summary>A folder of the file system. It is made when the first file is written.</summary>
public sealed class DiskFolder(string path) : IFolder
{
    /// <summary>Where this system keeps what a program of that name stores for the user.</summary>
    public static DiskFolder OfUser(string program)
    {
        // DoNotVerify returns the path even if the directory does not exist yet; the first write
        // creates it.
        string root = Environment.GetFolderPath(
            Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return new DiskFolder(Path.Combine(root, program));
    }

    /// <summary>
    /// Made absolute once, so a later change of the working directory does not move the folder.
    /// </summary>
    public string Location { get; } = Path.GetFullPath(path);

    public bool Has(string name) => File.Exists(PathOf(name));

    public byte[]? Read(string name)
    {
        try
        {
            return File.ReadAllBytes(PathOf(name));
        }
        catch (Exception missing) when (missing is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
        catch (UnauthorizedAccessException refusal)
        {
            throw new IOException(refusal.Message, refusal);
        }
    }

    public void Write(string name, byte[] content) => Change(() =>
    {
        Directory.CreateDirectory(Location);
        using var file = new FileStream(PathOf(name), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(content);
        // Forces the content onto the disk before returning, so a rename that follows does not
        // expose unwritten data.
        file.Flush(flushToDisk: true);
    });

    public void Rename(string name, string newName, string? backupName = null) => Change(() =>
    {
        // Replace needs an existing target, so a first save falls through to Move and leaves no
        // backup.
        if (backupName != null && Has(newName))
            File.Replace(PathOf(name), PathOf(newName), PathOf(backupName));
        else
            File.Move(PathOf(name), PathOf(newName), overwrite: true);
    });

    public void Delete(string name)
    {
        // File.Delete throws if the directory is missing, as before the first write.
        if (Has(name))
            Change(() => File.Delete(PathOf(name)));
    }

    public override string ToString() => Location;

    private static void Change(Action change)
    {
        try
        {
            change();
        }
        catch (UnauthorizedAccessException refusal)
        {
            throw new IOException(refusal.Message, refusal);
        }
    }

    /// <summary>
    /// For "a/b", GetFileName gives "b", so the name is rejected.
    /// </summary>
    private string PathOf(string name) => name == Path.GetFileName(name)
        ? Path.Combine(Location, name)
        : throw new ArgumentException($"\"{name}\" is more than a file's name.", nameof(name));
}

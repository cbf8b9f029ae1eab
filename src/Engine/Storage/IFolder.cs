namespace Kelvory.Engine.Storage;

/// <summary>
/// A place for a few named files. What cannot be done fails with an <see cref="IOException"/>, whatever the cause.
/// </summary>
public interface IFolder
{
    bool Has(string name);

    /// <summary>The file's content; null if there is no such file.</summary>
    byte[]? Read(string name);

    /// <summary>Writes the whole file and returns after it has been flushed to the disk.</summary>
    void Write(string name, byte[] content);

    /// <summary>Renames a file in one step. A file that bore the new name is gone, or becomes the backup.</summary>
    void Rename(string name, string newName, string? backupName = null);

    /// <summary>Removes the file if it is there.</summary>
    void Delete(string name);
}

/*
 * Maps each name to its bytes in one dictionary, so content lasts only as long as the instance.
 */
namespace Kelvory.Engine.Storage;

/// <summary>A folder that never touches the disk, for tests and simulations.</summary>
public sealed class MemoryFolder : IFolder
{
    private readonly Dictionary<string, byte[]> files = [];

    public IEnumerable<string> Names => files.Keys;

    public bool Has(string name) => files.ContainsKey(name);

    /// <summary>
    /// Hands out the stored array itself, so changing it changes the file.
    /// </summary>
    public byte[]? Read(string name) => files.GetValueOrDefault(name);

    public void Write(string name, byte[] content) => files[name] = content;

    public void Rename(string name, string newName, string? backupName = null)
    {
        if (!files.Remove(name, out var content))
            throw new FileNotFoundException(null, name);
        // If nothing bears the new name yet, an older backup stays as it is.
        if (backupName != null && files.TryGetValue(newName, out var replaced))
            files[backupName] = replaced;
        files[newName] = content;
    }

    public void Delete(string name) => files.Remove(name);
}

using Kelvory.Engine.Storage;

namespace Kelvory.Tests;

/// <summary>A folder in memory on a disk that can run full or refuse to be read.</summary>
public sealed class FailingFolder : IFolder
{
    public MemoryFolder Files { get; } = new();

    /// <summary>A write then leaves half of its file behind.</summary>
    public bool IsFull { get; set; }

    /// <summary>The bytes that all files together can have.</summary>
    public int Room { get; set; } = int.MaxValue;

    public int Used => Files.Names.Sum(name => Files.Read(name)!.Length);

    public bool IsLocked { get; set; }

    public int Writes { get; private set; }

    public bool Has(string name) => Files.Has(name);

    public byte[]? Read(string name) => IsLocked ? throw new IOException("Access is denied") : Files.Read(name);

    public void Write(string name, byte[] content)
    {
        Writes++;
        Files.Write(name, IsFull ? content[..(content.Length / 2)] : content);
        if (!IsFull && Used <= Room)
            return;
        if (!IsFull)
            Files.Write(name, content[..^(Used - Room)]);
        throw new IOException("No space left on device");
    }

    public void Rename(string name, string newName, string? backupName = null) =>
        Files.Rename(name, newName, backupName);

    public void Delete(string name) => Files.Delete(name);
}

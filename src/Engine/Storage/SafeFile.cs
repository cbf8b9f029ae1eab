using System.Text.Json;

namespace Kelvory.Engine.Storage;

/// <summary>
/// A file that is whole at every moment: new content is written beside it and then swapped in, and what it replaces
/// stays as the backup.
/// </summary>
public sealed class SafeFile(IFolder folder, string name)
{
    private readonly string backup = name + ".bak";
    private readonly string draft = name + ".new";

    public bool Exists => folder.Has(name) || folder.Has(backup);

    /// <summary>Whether <see cref="Load"/> has met a file that it had to set aside.</summary>
    public bool WasDamaged { get; private set; }

    /// <summary>
    /// Reads the file, else its backup; null if neither can be used. A file that the parser refuses is set aside under
    /// another name, so that nothing ever overwrites it.
    /// </summary>
    /// <exception cref="IOException">It cannot be opened, which says nothing about its content.</exception>
    public T? Load<T>(Func<byte[], T> parse)
        where T : class => Read(name, parse) ?? Read(backup, parse);

    /// <summary>The content that the file had before the last store; null if there is no backup.</summary>
    public byte[]? ReadBackup() => folder.Read(backup);

    /// <exception cref="IOException">The file is then as it was.</exception>
    public void Store(byte[] content)
    {
        try
        {
            folder.Write(draft, content);
        }
        catch (IOException) when (folder.Has(name) && folder.Has(backup))
        {
            // On a full disk the room of the backup takes the new content, and the file becomes the next backup.
            folder.Delete(backup);
            folder.Write(draft, content);
        }

        folder.Rename(draft, name, backup);
    }

    public void Delete()
    {
        // The backup first: alone, it would be taken for the file.
        folder.Delete(backup);
        folder.Delete(name);
    }

    /// <summary>Keeps content beside the file, under the first free name such as "game.json.replaced-2".</summary>
    public void SetAside(byte[] content, string reason) => folder.Write(FreeName(reason), content);

    private T? Read<T>(string file, Func<byte[], T> parse)
        where T : class
    {
        if (folder.Read(file) is not { } content)
            return null;
        try
        {
            return parse(content);
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidDataException)
        {
            string aside = FreeName("unreadable");
            folder.Rename(file, aside);
            WasDamaged = true;
            Log.Error($"{file} cannot be read and was set aside as {aside}: {fault.Message}");
            return null;
        }
    }

    private string FreeName(string reason)
    {
        int number = 1;
        while (folder.Has($"{name}.{reason}-{number}"))
            number++;
        return $"{name}.{reason}-{number}";
    }
}

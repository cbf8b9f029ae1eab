using System.Text.Json;

namespace Kelvory.Engine.Storage;

/// <summary>A document in memory together with the file that it comes from and goes to.</summary>
public sealed class DocumentStore
{
    private readonly SafeFile file;
    private int storedChanges;

    /// <summary>Reads the file, else its backup, else begins with an empty document.</summary>
    /// <param name="check">Throws a <see cref="JsonException"/> for a document that counts as damaged.</param>
    /// <exception cref="IOException">The file is there but cannot be opened.</exception>
    public DocumentStore(IFolder folder, string name, Action<Document>? check = null)
    {
        Folder = folder;
        file = new SafeFile(folder, name);
        Document = file.Load(Parse) ?? new Document();

        Document Parse(byte[] content)
        {
            var document = Document.Parse(content);
            check?.Invoke(document);
            return document;
        }
    }

    public IFolder Folder { get; }

    public Document Document { get; private set; }

    public bool HasFile => file.Exists;

    /// <summary>Whether a file had to be set aside when this store was opened.</summary>
    public bool WasDamaged => file.WasDamaged;

    /// <summary>True while the document holds something that the file does not, also after a failed store.</summary>
    public bool IsAhead => Document.Changes != storedChanges;

    /// <summary>Puts another document in place, in memory only.</summary>
    public void Replace(Document document)
    {
        Document = document;
        storedChanges = -1;
    }

    /// <summary>Writes the file if the document is ahead of it.</summary>
    /// <exception cref="IOException">The file is as it was; the next call tries again.</exception>
    public void Store()
    {
        if (!IsAhead)
            return;
        file.Store(Document.ToBytes());
        storedChanges = Document.Changes;
    }

    /// <inheritdoc cref="SafeFile.SetAside"/>
    public void SetAside(Document document, string reason) => file.SetAside(document.ToBytes(), reason);

    /// <inheritdoc cref="SafeFile.SetAside"/>
    public void SetAside(byte[] content, string reason) => file.SetAside(content, reason);

    /// <summary>Removes the file with its backup and empties the document.</summary>
    public void Delete()
    {
        file.Delete();
        Document = new Document();
        storedChanges = 0;
    }
}

using System.Text.Json;
using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Persistence.Soundness;

/// <summary>Opens this machine's copy of the game: the file, else its backup, else what can be read of them.</summary>
internal static class LocalSave
{
    /// <exception cref="IOException">A file is there but cannot be opened.</exception>
    public static (DocumentStore Store, Recovery Recovery) Open(IFolder folder, string name)
    {
        var backup = TryParse(new SafeFile(folder, name).ReadBackup());
        Document? mended = null;
        var store = new DocumentStore(folder, name, document =>
        {
            var check = new SaveCheck(document, backup);
            if (check.IsSound)
                return;
            if (check.Mended.Has(SaveModel.Key))
                mended ??= check.Mended;
            throw new JsonException($"Damaged: {check.Report}");
        });

        if (!store.WasDamaged)
            return (store, Recovery.None);
        if (store.Document.Has(SaveModel.Key))
            return (store, Recovery.Backup);
        if (mended == null)
            return (store, Recovery.Lost);
        store.Replace(mended);
        return (store, Recovery.Mended);
    }

    private static Document? TryParse(byte[]? content)
    {
        try
        {
            return content == null ? null : Document.Parse(content);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

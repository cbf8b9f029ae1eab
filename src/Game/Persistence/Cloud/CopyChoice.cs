using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Platform.Backend;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>
/// Chooses between this machine's copy and the backend's: a valid one before a repaired one, then the one with more
/// saves. The other copy is kept as a file, unless it is just an earlier state of the chosen one.
/// </summary>
/// <param name="account">Fingerprint of the player's account.</param>
internal sealed class CopyChoice(string account)
{
    /// <summary>A text up to this length holds no game.</summary>
    private const int LongestEmptyText = 30;

    private readonly DocumentStore store = SaveHandler.Store;
    private readonly Document local = SaveHandler.Store.Document;
    private readonly SaveStamp ours = SaveStamp.Of(SaveHandler.Store.Document);

    private bool HasOwnGame => local.Has(SaveModel.Key) && (ours.Owner == account || ours.Owner == "");

    /// <summary>Installs the chosen copy, and sets <see cref="SaveHandler.Recovery"/>.</summary>
    /// <param name="reply">The backend's successful answer to the download.</param>
    public void Make(Reply reply)
    {
        string packed = reply["data", "game_data"].ToString();
        bool isReadable = TryUnpack(packed, out var remote);
        if (remote != null && SaveMgr.IsOfNewerVersion(remote))
        {
            // Loaded in memory only, so that the start-up can refuse it: both copies stay unchanged.
            SaveHandler.LeaveDisk();
            SaveHandler.Store.Replace(remote);
            return;
        }

        var check = remote == null ? null : new SaveCheck(remote);
        if (!isReadable || check is { IsSound: false })
            SetAsideDamaged(remote?.ToBytes() ?? Encoding.UTF8.GetBytes(packed), check);
        else
            ChooseAmongSound(remote);
        bool backendFellBack = reply["data", FolderBackend.WasDamaged].ValueKind == JsonValueKind.True;
        if (backendFellBack && SaveHandler.Recovery == Recovery.None)
        {
            SaveHandler.Recovery =
                store.Document == local ? Recovery.LocalCopy : remote != null ? Recovery.Backup : Recovery.Lost;
        }

        store.Document.Save(SaveStamp.Key, SaveStamp.Of(store.Document) with { Owner = account });
        SaveHandler.StoreFile();
    }

    /// <param name="document">Null if the backend has no game of this player.</param>
    private static bool TryUnpack(string packed, out Document? document)
    {
        try
        {
            string text = CloudCopy.DecompressBase64ToString(packed);
            document = text.Length > LongestEmptyText ? Document.Parse(text) : null;
            Log.Info($"读取存档成功:{packed.Length}/解压{text.Length}");
            return true;
        }
        catch (Exception fault) when (fault is FormatException or InvalidDataException or JsonException)
        {
            Log.Warning($"读取存档失败:{fault.Message}");
            document = null;
            return false;
        }
    }

    /// <summary>Every value with its path. Equal ones in one list are numbered.</summary>
    private static HashSet<(string, int)> ValuesOf(Document document) =>
    [
        .. Leaves(JsonNode.Parse(document.ToBytes()), "").CountBy(leaf => leaf)
            .SelectMany(leaf => Enumerable.Range(0, leaf.Value).Select(number => (leaf.Key, number))),
    ];

    /// <summary>Without the positions in lists, so that a missing element does not change the ones after it.</summary>
    private static IEnumerable<string> Leaves(JsonNode? node, string path) => node switch
    {
        JsonObject record => record.SelectMany(field => Leaves(field.Value, $"{path}.{field.Key}")).Append(path),
        JsonArray list => list.SelectMany(element => Leaves(element, path)).Append(path),
        _ => [$"{path}={node}"],
    };

    private void SetAsideDamaged(byte[] content, SaveCheck? check)
    {
        store.SetAside(content, "unreadable");
        Log.Error($"The backend's copy is damaged and was set aside. {check?.Report}");
        if (HasOwnGame)
        {
            if (SaveHandler.Recovery == Recovery.None)
                SaveHandler.Recovery = Recovery.LocalCopy;
            return;
        }

        var mended = check?.Mended.Has(SaveModel.Key) == true ? check.Mended : null;
        Replace(mended, keepsLocal: true);
        SaveHandler.Recovery = mended != null ? Recovery.Mended : Recovery.Lost;
    }

    private void ChooseAmongSound(Document? remote)
    {
        if (remote == null)
        {
            if (!HasOwnGame)
                Replace(null, keepsLocal: true);
            return;
        }

        var theirs = SaveStamp.Of(remote);
        bool isOneGame = ours.Owner == account && ours.Writer == theirs.Writer && ours.Revision > 0;
        if (SaveHandler.Recovery is Recovery.Mended or Recovery.Lost)
        {
            Replace(remote, keepsLocal: false);
            SaveHandler.Recovery = Recovery.Backup;
        }
        else if (!HasOwnGame || ours.Revision < theirs.Revision)
        {
            // A copied or restored folder brings the machine's id along: then a later save may lack what this one has.
            Replace(remote, keepsLocal: !isOneGame || !new SaveCheck(remote, local).IsSound);
        }
        else if (ours.Revision == theirs.Revision)
        {
            ChooseAmongTwins(remote);
        }
        else if (!isOneGame)
        {
            store.SetAside(remote, "replaced");
        }
    }

    /// <summary>After a normal quit both copies are the same save. If they differ, one was changed.</summary>
    private void ChooseAmongTwins(Document remote)
    {
        var (here, there) = (ValuesOf(local), ValuesOf(remote));
        if (here.IsProperSubsetOf(there))
        {
            Replace(remote, keepsLocal: true);
        }
        else if (!here.SetEquals(there))
        {
            store.SetAside(remote, "replaced");
            if (!there.IsSubsetOf(here) && SaveHandler.Recovery == Recovery.None)
                SaveHandler.Recovery = Recovery.LocalCopy;
        }
    }

    private void Replace(Document? remote, bool keepsLocal)
    {
        if (keepsLocal && local.Has(SaveModel.Key))
            store.SetAside(local, "replaced");
        store.Replace(remote ?? new Document());
    }
}

using Kelvory.Engine.Storage;

namespace Kelvory.Game.Persistence.Cells;

/// <summary>
/// One value of the saved game under one key. It is read at its first use and written back by the
/// <see cref="SaveHandler"/> whenever it has been marked as changed.
/// </summary>
public abstract partial class SaveDataBase
{
    protected SaveDataBase(string key)
    {
        save_key = key;
        SaveHandler.Add(this);
    }

    /// <summary>Part of the save format: changing it loses the stored value.</summary>
    public string save_key { get; }

    public bool need_save { get; private set; }

    /// <summary>The valid range of the value or its elements. A record's fields declare their own.</summary>
    public BoundsAttribute? Bounds { get; init; }

    internal abstract Type ValueType { get; }

    internal abstract bool StartsAsNull { get; }

    /// <summary>Names what a document holds of the value's <see cref="SaveDataAny{T}.Lasting"/> parts.</summary>
    internal abstract IEnumerable<string> LastingPartsIn(Document document);

    /// <summary>Writes the value into any document. The cell stays as it is, and so does the saved game.</summary>
    internal abstract void CopyInto(Document document);

    /// <summary>Marks the cell as changed. Call it after changing a list or a record in place.</summary>
    public void Save() => need_save = true;

    /// <summary>Writes the value into the document in memory.</summary>
    protected abstract void SaveFunc();
}

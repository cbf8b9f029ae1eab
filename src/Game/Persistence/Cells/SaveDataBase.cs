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

    /// <summary>Part of the format: stored games are read by this very text.</summary>
    public string save_key { get; }

    public bool need_save { get; private set; }

    /// <summary>The numbers that make sense in the value or its elements. A record's fields state their own.</summary>
    public BoundsAttribute? Bounds { get; init; }

    internal abstract Type ValueType { get; }

    internal abstract bool StartsAsNull { get; }

    /// <summary>Marks the cell. Whoever changes a list or a record in place calls this afterwards.</summary>
    public void Save() => need_save = true;

    /// <summary>Writes the value into the document in memory.</summary>
    protected abstract void SaveFunc();
}

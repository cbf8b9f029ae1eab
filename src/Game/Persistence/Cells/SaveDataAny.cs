using System.Collections;
using System.Text.Json;
using Kelvory.Engine.Storage;

namespace Kelvory.Game.Persistence.Cells;

/// <summary>
/// A cell for any value. A list or a record is returned by reference: changing it in place neither notifies listeners
/// nor marks the cell as changed.
/// </summary>
public class SaveDataAny<T>(string key, T default_value) : SaveDataBase(key)
{
    private T current = default_value;
    private bool isRead;
    private bool unreadable;

    public event Action? OnValueChange;

    /// <summary>
    /// Returns the parts of the value that play never removes, such as a dictionary's keys. A later copy that lacks one
    /// is damaged.
    /// </summary>
    public Func<T, IEnumerable>? Lasting { get; init; }

    /// <summary>Setting notifies listeners and marks the cell as changed, even if the value is the same.</summary>
    public virtual T Value
    {
        get => Read();
        set
        {
            Read();
            current = value;
            NotifyAndMark();
        }
    }

    internal override Type ValueType => typeof(T);

    internal override bool StartsAsNull { get; } = default_value is null;

    public static implicit operator T(SaveDataAny<T> cell) => cell.Value;

    /// <param name="excute">Whether the new listener is also called now.</param>
    public void AddListener(Action act, bool excute = false)
    {
        OnValueChange += act;
        if (excute)
            act();
    }

    /// <summary>Listens until the life ends.</summary>
    public void AddListener(Action act, bool excute, Life life)
    {
        AddListener(act, excute);
        life.OnEnd(() => RemoveListener(act));
    }

    /// <inheritdoc cref="AddListener(Action, bool, Life)"/>
    public void AddListener(Action act, Life life) => AddListener(act, false, life);

    public void RemoveListener(Action act) => OnValueChange -= act;

    public override string ToString() => $"{Value}";

    internal override IEnumerable<string> LastingPartsIn(Document document) =>
        Lasting != null && document.Load(save_key, default(T)) is { } value
            ? Lasting(value).Cast<object>().Select(part => $"{save_key}.{part}")
            : [];

    internal override void CopyInto(Document document) => document.Save(save_key, Read());

    protected void Notify() => Failures.Raise(OnValueChange);

    protected void NotifyAndMark()
    {
        Notify();
        Save();
    }

    protected override void SaveFunc()
    {
        Read();
        var document = SaveHandler.Store.Document;
        // What could not be read may still be rescued by hand, or by a later version.
        if (unreadable && document.Has(save_key))
            document.Save($"{save_key}.unreadable", document.Load(save_key, JsonElement.Parse("null")));
        unreadable = false;
        if (current is null)
            document.Remove(save_key);
        else
            document.Save(save_key, current);
    }

    private T Read()
    {
        if (isRead)
            return current;
        var document = SaveHandler.Store.Document;
        isRead = true;
        try
        {
            if (document.Has(save_key))
                current = document.Load<T>(save_key);
        }
        catch (Exception failure)
        {
            unreadable = true;
            Log.Error($"{failure.Message} save_key:{save_key}", failure);
        }

        return current;
    }
}

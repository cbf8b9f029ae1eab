using System.Collections;

namespace Kelvory.Game.Persistence.Cells;

/// <summary>
/// A cell that holds a dictionary. A missing key reads as a new default value, which is not stored until it is set.
/// </summary>
public sealed class SaveDictionary<TKey, TValue>(
    string key, Dictionary<TKey, TValue> dd, Func<TValue>? default_value_func)
    : SaveDataAny<Dictionary<TKey, TValue>>(key, dd), IReadOnlyCollection<KeyValuePair<TKey, TValue>>
    where TKey : notnull
{
    public SaveDictionary(string key, Func<TValue>? default_value_func = null)
        : this(key, [], default_value_func)
    {
    }

    public int Count => Value.Count;

    public TValue this[TKey key]
    {
        get => Value.TryGetValue(key, out var stored) || default_value_func == null ? stored! : default_value_func();
        set
        {
            Value[key] = value;
            NotifyAndMark();
        }
    }

    public bool ContainsKey(TKey key) => Value.ContainsKey(key);

    /// <exception cref="ArgumentException">The key already exists.</exception>
    public void Add(TKey key, TValue value)
    {
        Value.Add(key, value);
        NotifyAndMark();
    }

    public void Remove(TKey key)
    {
        Value.Remove(key);
        NotifyAndMark();
    }

    /// <summary>Sets the value and notifies listeners, without marking the cell as changed.</summary>
    public void SetDontTriggerSave(TKey key, TValue value)
    {
        Value[key] = value;
        Notify();
    }

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => Value.GetEnumerator();

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

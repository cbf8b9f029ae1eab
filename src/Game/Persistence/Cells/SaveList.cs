using System.Collections;

namespace Kelvory.Game.Persistence.Cells;

/// <summary>
/// A cell that holds a list. Every change marks it as changed, but adding and removing notify no listener.
/// </summary>
public sealed class SaveList<T>(string key, List<T>? defaultV = null)
    : SaveDataAny<List<T>>(key, defaultV ?? []), IReadOnlyList<T>
{
    public int Count => Value.Count;

    public T this[int index]
    {
        get => Value[index];
        set
        {
            Value[index] = value;
            NotifyAndMark();
        }
    }

    public void Clear()
    {
        Value.Clear();
        NotifyAndMark();
    }

    public void Add(T item)
    {
        Value.Add(item);
        Save();
    }

    public void Remove(T item)
    {
        Value.Remove(item);
        Save();
    }

    /// <summary>Marks the cell only if something was removed.</summary>
    public void RemoveAll(Predicate<T> match)
    {
        if (Value.RemoveAll(match) > 0)
            Save();
    }

    public void RemoveAt(int index)
    {
        Value.RemoveAt(index);
        Save();
    }

    public List<T>.Enumerator GetEnumerator() => Value.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

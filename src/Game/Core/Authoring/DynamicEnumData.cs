namespace Kelvory.Game.Core.Authoring;

/// <summary>Named numbers that grow by every name asked for. A name's number is the same in every run.</summary>
public sealed class DynamicEnumData
{
    private readonly List<Data> datas = [Named("None")];

    /// <summary>The name of a number; empty if it has none.</summary>
    public string Get(int value) => datas.Find(entry => entry.value == value)?.key ?? "";

    /// <summary>The number of a name, which is added if it is new.</summary>
    public int Get(string key)
    {
        New(key);
        return Named(key).value;
    }

    /// <summary>The index of a number; that of "None" for an unknown number.</summary>
    public int GetIndex(int value) => Math.Max(0, datas.FindIndex(entry => entry.value == value));

    public int GetIndexValue(int index) => datas[index].value;

    public void New(string key)
    {
        if (!datas.Exists(entry => entry.key == key))
            datas.Add(Named(key));
    }

    public List<string> KeyToList() => datas.As(entry => entry.key);

    /// <summary>FNV-1a: the runtime's own hash of a text differs from run to run.</summary>
    private static Data Named(string key) =>
        new(key, (int)key.Aggregate(2166136261, static (hash, letter) => unchecked((hash ^ letter) * 16777619)));

    private sealed record Data(string key, int value);
}

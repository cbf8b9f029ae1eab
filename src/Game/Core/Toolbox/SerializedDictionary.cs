namespace Kelvory.Game.Core.Toolbox;

/// <summary>A dictionary that can be stored as two lists, one of keys and one of values.</summary>
public class SerializedDictionary<TKey, TValue> : Dictionary<TKey, TValue>
    where TKey : notnull
{
    public List<TKey> keyData = [];
    public List<TValue> valueData = [];

    public void BeforeSave() => (keyData, valueData) = ([.. Keys], [.. Values]);

    /// <summary>Takes as many pairs as the shorter list holds; of equal keys the last one counts.</summary>
    public void AfterLoad()
    {
        Clear();
        foreach (var (key, value) in keyData.Zip(valueData))
            this[key] = value;
    }
}

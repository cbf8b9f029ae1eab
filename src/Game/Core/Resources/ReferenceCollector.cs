namespace Kelvory.Game.Core.Resources;

/// <summary>
/// Gives objects of a template keys, for code that has no field to bind them to. Of equal keys the first one counts.
/// </summary>
public sealed class ReferenceCollector : Component
{
    public List<ReferenceCollectorData> data = [];

    public SceneObject? GetObject(string key) => data.Find(entry => entry.key == key)?.target;

    /// <summary>The T on the object of this key; none if the key or the T is missing.</summary>
    public T? Get<T>(string key)
        where T : class => GetObject(key)?.Get<T>();

    [Record]
    public sealed class ReferenceCollectorData
    {
        public string key = "";
        public SceneObject? target;
    }

    public sealed class ReferenceCollectorDataComparer : IComparer<ReferenceCollectorData>
    {
        public int Compare(ReferenceCollectorData? x, ReferenceCollectorData? y) =>
            string.CompareOrdinal(x?.key, y?.key);
    }
}

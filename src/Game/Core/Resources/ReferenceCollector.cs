namespace Kelvory.Game.Core.Resources;

/// <summary>
/// Gives keys to objects, sprites and files of a template, for code that has no field to bind them to. Of equal keys
/// the first one counts.
/// </summary>
public sealed class ReferenceCollector : Component
{
    public List<ReferenceCollectorData> data = [];

    /// <summary>The scene object, the sprite or the bytes of the file; null if the key is missing.</summary>
    public object? GetObject(string key) => data.Find(entry => entry.key == key)?.Value;

    /// <summary>The T on the scene object of this key; null if there is no such object or no T on it.</summary>
    public T? Get<T>(string key)
        where T : class => (GetObject(key) as SceneObject)?.Get<T>();

    /// <summary>A key with one of three references.</summary>
    [Record]
    public sealed class ReferenceCollectorData
    {
        public string key = "";

        /// <summary>A node of this template, or another template.</summary>
        public SceneObject? target;

        public Sprite? sprite;

        /// <summary>The address of a file in the content.</summary>
        public string? asset;

        internal object? Value => target ?? (object?)sprite ?? (asset == null ? null : ResManager.Load<byte[]>(asset));
    }

    public sealed class ReferenceCollectorDataComparer : IComparer<ReferenceCollectorData>
    {
        public int Compare(ReferenceCollectorData? x, ReferenceCollectorData? y) =>
            string.CompareOrdinal(x?.key, y?.key);
    }
}

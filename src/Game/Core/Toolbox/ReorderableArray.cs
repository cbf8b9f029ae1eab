using System.Collections.ObjectModel;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>A list whose order its author arranges by hand.</summary>
public sealed class ReorderableArray<T>(int capacity = 0) : Collection<T>(new List<T>(capacity))
{
    public int Length => Count;

    public List<T> Clone() => [.. this];

    public void CopyFrom(IEnumerable<T> value)
    {
        List<T> wanted = [.. value];
        Clear();
        wanted.ForEach(Add);
    }
}

using System.Text.Json;
using Kelvory.Engine.Content;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>The skeletons of the built content, each read when it is first asked for.</summary>
public static class SkeletonBook
{
    private static readonly Dictionary<string, SkeletonData> Known = [];
    private static JsonElement? book;

    public static IEnumerable<string> Names => Figures?.EnumerateObject().Select(figure => figure.Name) ?? [];

    private static JsonElement? Figures =>
        (book ??= Assets.ReadBytes("figures.json") is { } file ? JsonElement.Parse(file) : null)
        ?.GetProperty("figures");

    /// <summary>Null if there is no figure of this name.</summary>
    public static SkeletonData? Find(string name)
    {
        if (!Known.TryGetValue(name, out var data) && Figures is { } all && all.TryGetProperty(name, out var figure))
            Known[name] = data = new SkeletonReader(book!.Value, figure).Read(name);
        return data;
    }
}

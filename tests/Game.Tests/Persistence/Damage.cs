using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>One wrong value in a save that is otherwise valid.</summary>
/// <param name="Index">Which value, counted through the whole save.</param>
/// <param name="Json">The value that replaces it; null if it is missing.</param>
internal sealed partial record Damage(int Index, string Path, string? Json)
{
    /// <summary>Each damage to each kind of value. Of the entries of a collection the first represents all.</summary>
    public static IEnumerable<Damage> AllOf(JsonNode save) => ValuesOf(save).Index()
        .DistinctBy(value => Entry().Replace(value.Item.GetPath(), "*"))
        .SelectMany(value => WrongValues(value.Item),
            (value, json) => new Damage(value.Index, value.Item.GetPath(), json));

    public string ApplyTo(JsonNode save)
    {
        var copy = save.DeepClone();
        var value = ValuesOf(copy).ElementAt(Index);
        if (Json != null)
            value.ReplaceWith(JsonNode.Parse(Json));
        else if (value.Parent is JsonArray list)
            list.Remove(value);
        else
            value.Parent!.AsObject().Remove(value.GetPropertyName());
        return copy.ToJsonString();
    }

    private static string?[] WrongValues(JsonNode value) => value.GetValueKind() switch
    {
        JsonValueKind.Number => [null, "null", "\"x\"", "-7", "-1", "77", "999999", "9000000000000000000"],
        JsonValueKind.String => [null, "null", "7", "\"\\u0001<x\""],
        _ => [null, "null", "7", "[null]"],
    };

    private static IEnumerable<JsonNode> ValuesOf(JsonNode node) => (node switch
    {
        JsonObject record => record.Select(field => field.Value),
        JsonArray list => list,
        _ => [],
    }).OfType<JsonNode>().SelectMany(value => ValuesOf(value).Prepend(value));

    [GeneratedRegex(@"\[\d+\]|\.\d+\b")]
    private static partial Regex Entry();
}

using System.Text.Json;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>
/// What a service has answered: a code, a message and data. A text of any other shape counts as a failed exchange.
/// </summary>
public sealed class Reply
{
    public const int LongestMessage = 120;

    private readonly JsonElement root;

    private Reply(int code, string message, JsonElement root) => (Code, Message, this.root) = (code, message, root);

    public int Code { get; }

    public bool IsSuccess => Code == 0;

    /// <summary>Safe for a label or the log: one short line without rich-text tags.</summary>
    public string Message { get; }

    /// <summary>A field by its path, such as "data", "gift_id"; of the kind Undefined when it is missing.</summary>
    public JsonElement this[params ReadOnlySpan<string> path]
    {
        get
        {
            var found = root;
            foreach (string name in path)
                found = Field(found, name);
            return found;
        }
    }

    public static Reply Read(string text)
    {
        try
        {
            var root = JsonElement.Parse(text);
            if (WholeNumber(Field(root, "code")) is long code and >= int.MinValue and <= int.MaxValue)
                return new Reply((int)code, Tame(Field(root, "msg").ToString()), root);
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            // Callers treat this like JSON without a code.
        }

        return new Reply(HttpHelper.TransportFailure, "Unreadable reply", default);
    }

    /// <summary>The services write numbers sometimes as JSON numbers, sometimes as strings.</summary>
    public static long? WholeNumber(JsonElement value) =>
        long.TryParse(value.ToString(), out long number) ? number : null;

    /// <summary>Code and message only: the data may hold a saved game.</summary>
    public override string ToString() => $"{{\"code\":{Code},\"msg\":\"{Message}\"}}";

    private static JsonElement Field(JsonElement owner, string name) =>
        owner.ValueKind == JsonValueKind.Object && owner.TryGetProperty(name, out var field) ? field : default;

    private static string Tame(string message) => string.Concat(message.EnumerateRunes().Take(LongestMessage).Select(
        letter => letter.Value switch
        {
            '<' => "(",
            '>' => ")",
            < ' ' => " ",
            _ => letter.ToString(),
        }));
}

using System.Buffers;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Text.Unicode;

namespace Kelvory.Engine.Storage;

/// <summary>
/// Values under flat text keys, as one JSON object. Each value is kept encoded, so writing the whole costs only a copy,
/// and keys that nobody asks for are handed on untouched. Of a record, the public fields and settable properties count.
/// </summary>
public sealed class Document
{
    internal static readonly JsonSerializerOptions Format = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        // The text is never embedded in a web page, and unescaped Chinese and Korean stay readable.
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver(),
    };

    private readonly OrderedDictionary<string, byte[]> values = [];

    /// <summary>Counts the changes, so that whoever stores the document knows when there is something new.</summary>
    public int Changes { get; private set; }

    public IEnumerable<string> Keys => values.Keys;

    /// <exception cref="JsonException">The text is not one whole JSON object.</exception>
    public static Document Parse(string text) => Parse(Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Parse(string)"/>
    public static Document Parse(byte[] utf8)
    {
        if (!Utf8.IsValid(utf8))
            throw new JsonException("A document is written in UTF-8.");
        using var json = JsonDocument.Parse(Tidy(utf8));
        if (json.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("A document is a JSON object.");
        var document = new Document();
        try
        {
            foreach (var entry in json.RootElement.EnumerateObject())
                document.values[entry.Name] = JsonMarshal.GetRawUtf8Value(entry.Value).ToArray();
        }
        catch (InvalidOperationException fault)
        {
            throw new JsonException("A key is no valid text.", fault);
        }

        return document;
    }

    public bool Has(string key) => values.ContainsKey(key);

    /// <exception cref="JsonException">The key holds something else than a <typeparamref name="T"/>.</exception>
    public T Load<T>(string key) =>
        JsonSerializer.Deserialize<T>(values[key], Format) ?? throw new JsonException("The value is null.");

    /// <summary>The value, or the fallback when the key is missing or holds something else.</summary>
    public T Load<T>(string key, T fallback)
    {
        try
        {
            return Has(key) ? Load<T>(key) : fallback;
        }
        catch (JsonException)
        {
            return fallback;
        }
    }

    /// <summary>
    /// Overwrites the fields that the stored record has. A field that it lacks, or that cannot be read, stays as it is.
    /// </summary>
    /// <returns>False when something could not be read.</returns>
    public bool LoadInto(string key, object target)
    {
        if (Load<Dictionary<string, JsonElement>?>(key, null) is not { } stored)
        {
            Log.Error($"{key} is no record.");
            return false;
        }

        bool whole = true;
        foreach (var field in Format.GetTypeInfo(target.GetType()).Properties)
        {
            if (field.Set == null || !stored.TryGetValue(field.Name, out var value))
                continue;
            try
            {
                if (value.ValueKind != JsonValueKind.Null || field.IsSetNullable)
                    field.Set(target, value.Deserialize(field.PropertyType, Format));
            }
            catch (JsonException fault)
            {
                Log.Error($"{key}.{field.Name} cannot be read: {fault.Message}");
                whole = false;
            }
        }

        return whole;
    }

    public void Save<T>(string key, T value)
    {
        byte[] encoded = JsonSerializer.SerializeToUtf8Bytes(value, Format);
        if (values.TryGetValue(key, out var old) && old.AsSpan().SequenceEqual(encoded))
            return;
        values[key] = encoded;
        Changes++;
    }

    public void Remove(string key)
    {
        if (values.Remove(key))
            Changes++;
    }

    /// <summary>An independent copy with the same values.</summary>
    public Document Copy()
    {
        var copy = new Document();
        foreach (var (key, value) in values)
            copy.values[key] = value;
        return copy;
    }

    public byte[] ToBytes()
    {
        var buffer = new ArrayBufferWriter<byte>(values.Sum(entry => entry.Key.Length + entry.Value.Length + 8) + 512);
        using (var writer = new Utf8JsonWriter(buffer, new JsonWriterOptions { Encoder = Format.Encoder }))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values)
            {
                writer.WritePropertyName(key);
                writer.WriteRawValue(value, skipInputValidation: true);
            }

            writer.WriteEndObject();
        }

        return buffer.WrittenSpan.ToArray();
    }

    public string ToText() => Encoding.UTF8.GetString(ToBytes());

    /// <summary>Accepts what strict JSON does not: a byte order mark, raw control characters in strings.</summary>
    private static ReadOnlyMemory<byte> Tidy(ReadOnlyMemory<byte> utf8)
    {
        if (utf8.Span.StartsWith(Encoding.UTF8.Preamble))
            utf8 = utf8[Encoding.UTF8.Preamble.Length..];
        if (!utf8.Span.ContainsAnyInRange<byte>(0, 31))
            return utf8;

        var tidy = new List<byte>(utf8.Length);
        bool inString = false, escaped = false;
        foreach (byte next in utf8.Span)
        {
            if (inString && next < ' ')
                tidy.AddRange(Encoding.ASCII.GetBytes($"\\u{next:x4}"));
            else
                tidy.Add(next);
            inString ^= next == '"' && !escaped;
            escaped = next == '\\' && !escaped;
        }

        return tidy.ToArray();
    }
}

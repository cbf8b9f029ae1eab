using System.ComponentModel.DataAnnotations;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Kelvory.Engine.Storage;

/// <summary>
/// Compares stored values with the types that they will be read as, and leaves out what does not fit: a wrong type, a
/// null where the type allows none, a number outside its <see cref="BoundsAttribute"/>, a list of another
/// <see cref="LengthAttribute"/>, a number that a field's enumeration does not have. Unknown or absent fields pass.
/// </summary>
public sealed class Inspection
{
    private readonly List<string> faults = [];
    private readonly HashSet<string> present = [];
    private readonly HashSet<string> absent = [];

    /// <summary>The paths of the values that did not fit.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>The fields that some record lacks here, although every such record had them earlier.</summary>
    public IEnumerable<string> FieldsLostSince(Inspection earlier) =>
        absent.Intersect(earlier.present).Except(earlier.absent);

    /// <summary>Inspects one key of the document, and removes from it whatever does not fit.</summary>
    public void Mend(Document document, string key, Type type, BoundsAttribute? bounds = null)
    {
        if (!document.Has(key))
            return;
        int faultsBefore = faults.Count;
        if (!TryCopy(document.Load<JsonElement>(key), new Slot(key, type, bounds), out var copy))
            document.Remove(key);
        else if (faults.Count > faultsBefore)
            document.Save(key, copy);
    }

    private static JsonValue? CopyValue(JsonElement value, Slot slot)
    {
        object read = value.Deserialize(slot.Type, Document.Format)!;
        var bounds = slot.Bounds ?? (read is long ? BoundsAttribute.Seconds : BoundsAttribute.Usual);
        bool fits = read switch
        {
            // A set of enumeration values is a set of ids, and an id that is no longer known is no damage.
            Enum => slot.Field == null || Enum.IsDefined(read.GetType(), read)
                || read.GetType().IsDefined(typeof(FlagsAttribute)),
            int or long or float or double => bounds.Contains(((IConvertible)read).ToDouble(provider: null)),
            _ => true,
        };
        return fits ? JsonValue.Create(value) : null;
    }

    private static bool HasSoundDefaults(object record, List<Slot> dropped) => dropped.TrueForAll(slot =>
    {
        var value = JsonSerializer.SerializeToElement(slot.Field!.Get!(record), slot.Type, Document.Format);
        return new Inspection().TryCopy(value, slot, out _);
    });

    private static T? AttributeOf<T>(JsonPropertyInfo? field)
        where T : Attribute => (field?.AttributeProvider as MemberInfo)?.GetCustomAttribute<T>();

    private bool TryCopy(JsonElement value, Slot slot, out JsonNode? copy)
    {
        copy = null;
        if (value.ValueKind == JsonValueKind.Null && slot.Field?.IsGetNullable == true)
            return true;
        try
        {
            var shape = Document.Format.GetTypeInfo(Nullable.GetUnderlyingType(slot.Type) ?? slot.Type);
            copy = value.ValueKind == JsonValueKind.Null ? null : shape.Kind switch
            {
                JsonTypeInfoKind.Object => CopyRecord(value, shape, slot),
                JsonTypeInfoKind.Dictionary => CopyDictionary(value, shape, slot),
                JsonTypeInfoKind.Enumerable => CopyList(value, shape, slot),
                _ => CopyValue(value, slot),
            };
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            // The value is of another kind than its type, or holds a name that is no valid text.
        }

        if (copy == null)
            faults.Add(slot.Path);
        return copy != null;
    }

    /// <summary>Null if a field does not fit, and neither does the value that the record has without it.</summary>
    private JsonObject? CopyRecord(JsonElement value, JsonTypeInfo shape, Slot slot)
    {
        var stored = new Dictionary<string, JsonElement>();
        foreach (var entry in value.EnumerateObject())
            stored[entry.Name] = entry.Value;

        var copy = new JsonObject();
        List<Slot> dropped = [];
        foreach (var field in shape.Properties.Where(field => field.Set != null || field.AssociatedParameter != null))
        {
            bool isStored = stored.TryGetValue(field.Name, out var inner);
            (isStored ? present : absent).Add($"{shape.Type.FullName}.{field.Name}");
            var place = new Slot(
                $"{slot.Path}.{field.Name}", field.PropertyType, AttributeOf<BoundsAttribute>(field), field);
            if (isStored && TryCopy(inner, place, out var node))
                copy[field.Name] = node;
            else if (isStored)
                dropped.Add(place);
        }

        return dropped.Count == 0 || HasSoundDefaults(copy.Deserialize(shape.Type, Document.Format)!, dropped)
            ? copy
            : null;
    }

    private JsonObject CopyDictionary(JsonElement value, JsonTypeInfo shape, Slot slot)
    {
        var copy = new JsonObject();
        foreach (var entry in value.EnumerateObject())
        {
            string path = $"{slot.Path}.{entry.Name}";
            if (!CanReadKey(entry.Name, shape.KeyType!))
                faults.Add(path);
            else if (TryCopy(entry.Value, new Slot(path, shape.ElementType!, slot.Bounds), out var node))
                copy[entry.Name] = node;
        }

        return copy;

        // The serializer accepts no spaces around a number.
        static bool CanReadKey(string key, Type type) =>
            type.IsEnum ? Enum.TryParse(type, key, out _)
            : type == typeof(int) ? int.TryParse(key, NumberStyles.AllowLeadingSign, provider: null, out _)
            : type != typeof(long) || long.TryParse(key, NumberStyles.AllowLeadingSign, provider: null, out _);
    }

    private JsonArray? CopyList(JsonElement value, JsonTypeInfo shape, Slot slot)
    {
        var copy = new JsonArray();
        foreach (var (index, element) in value.EnumerateArray().Index())
        {
            if (TryCopy(element, new Slot($"{slot.Path}[{index}]", shape.ElementType!, slot.Bounds), out var node))
                copy.Add(node);
        }

        return AttributeOf<LengthAttribute>(slot.Field)?.IsValid(copy) == false ? null : copy;
    }

    /// <param name="Field">Null for an element of a collection, and for a key of the document.</param>
    private readonly record struct Slot(
        string Path, Type Type, BoundsAttribute? Bounds, JsonPropertyInfo? Field = null);
}

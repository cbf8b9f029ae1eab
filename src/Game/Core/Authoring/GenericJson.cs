/*
 * Turns a Generic into JSON and back by walking its value type by type. WriteHolder and ReadHolder
 * handle the pair of type name and value, and Write and Read recurse through lists, records and
 * nested holders. Objects of the scene go into the shared objects list and leave only their index
 * in the JSON, so reading needs the list that writing filled. A value of an unsupported type is
 * written as null.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kelvory.Game.Core.Authoring;

/// <summary>The JSON form of a <see cref="Generic"/> and of what it can hold.</summary>
internal sealed class GenericJson(List<object> objects)
{
    /// <summary>
    /// Both member names are part of the saved text: after a change, data stored under the old name
    /// is no longer found.
    /// </summary>
    private const string TypeMember = "ClassTypePropety";
    private const string ValueMember = "value";

    private static readonly Type[] Scalars =
        [typeof(string), typeof(int), typeof(long), typeof(bool), typeof(float), typeof(double)];

    public JsonObject WriteHolder(Generic holder) => new()
    {
        [TypeMember] = NameOf(holder.Value?.GetType() ?? holder.BaseType),
        [ValueMember] = Write(holder.Value, holder.Value?.GetType() ?? holder.BaseType),
    };

    public void ReadHolder(JsonNode? json, Generic holder)
    {
        string? name = (string?)json?[TypeMember];
        // A stored name only chooses among known types: it never makes the runtime look one up.
        var known = Scalars.Append(holder.BaseType).Concat(holder.BaseType.Assembly.GetTypes().Where(IsRecord));
        // An unknown or unfitting name gives null, and the value is then read as BaseType. A
        // stored int 5 in a holder that now wants a string fails there, and the holder ends up
        // with null.
        var type = known.FirstOrDefault(one => NameOf(one) == name && one.IsAssignableTo(holder.BaseType));
        try
        {
            holder.Value = Read(json?[ValueMember], type ?? holder.BaseType);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            // The stored value's type differs from the holder's current type.
            holder.Value = null;
        }
    }

    /// <summary>
    /// The simple assembly name carries no version, but a type that is renamed or moved no longer
    /// matches its stored name.
    /// </summary>
    private static string NameOf(Type type) => $"{type.Assembly.GetName().Name}&{type.FullName}";

    private static bool IsScalar(Type type) => type.IsEnum || Scalars.Contains(type);

    private static bool IsOfScene(Type type) => type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component));

    private static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    private static bool IsRecord(Type type) =>
        type.IsDefined(typeof(SerializableAttribute)) && type.Assembly != typeof(object).Assembly && !type.IsAbstract;

    /// <summary>
    /// Fields of base classes come first, and the recursion ends above object. DeclaredOnly keeps
    /// an inherited field from being listed once per level.
    /// </summary>
    private static IEnumerable<FieldInfo> FieldsOf(Type? type) => type == null
        ? []
        : FieldsOf(type.BaseType)
            .Concat(type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly));

    private JsonNode? Write(object? value, Type type)
    {
        // Must precede the null test: a missing object is stored as -1, for which
        // ElementAtOrDefault gives null again in Read.
        if (IsOfScene(type))
            return value == null ? -1 : PlaceOf(value);
        if (value == null)
            return null;
        if (IsScalar(type))
            return JsonSerializer.SerializeToNode(value, type);
        if (IsList(type))
            return new JsonArray([.. ((IList)value).Cast<object?>().Select(one => Write(one, ElementOf(type)))]);
        if (value is Generic holder)
            return WriteHolder(holder);
        if (!IsRecord(type))
            return null;
        var record = new JsonObject();
        foreach (var field in FieldsOf(type))
        {
            // A null member is left out, so reading keeps what the constructor set. Members go by
            // their declared type; a holder stores the actual type of its value.
            if (Write(field.GetValue(value), field.FieldType) is { } member)
                record[field.Name] = member;
        }

        return record;
    }

    private object? Read(JsonNode? json, Type type)
    {
        if (json == null)
            return null;
        if (IsOfScene(type))
            return objects.ElementAtOrDefault((int)json);
        if (IsScalar(type))
            return json.Deserialize(type);
        if (!IsList(type) && !IsRecord(type) && !type.IsSubclassOf(typeof(Generic)))
            return null;
        // A class needs a parameterless constructor here. A struct stays boxed in made, so
        // SetValue fills this box and not a copy.
        object? made = Activator.CreateInstance(type);
        if (made is Generic holder)
        {
            ReadHolder(json, holder);
        }
        else if (IsList(type))
        {
            foreach (var element in json.AsArray())
                ((IList)made!).Add(Read(element, ElementOf(type)));
        }
        else
        {
            foreach (var field in FieldsOf(type).Where(field => json[field.Name] != null))
                field.SetValue(made, Read(json[field.Name], field.FieldType));
        }

        return made;
    }

    private static Type ElementOf(Type list) => list.GenericTypeArguments[0];

    private int PlaceOf(object one)
    {
        // Equal objects share one index: a, b, a written to an empty list gives 0, 1, 0.
        if (!objects.Contains(one))
            objects.Add(one);
        return objects.IndexOf(one);
    }
}

using System.Collections;
using System.Reflection;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content.Building;

/// <summary>The fields, properties and events that a template can write, found by name whatever its case.</summary>
internal static class Members
{
    private static readonly Dictionary<Type, ILookup<string, MemberInfo>> Known = [];

    public static MemberInfo? Find(Type type, string name)
    {
        if (!Known.TryGetValue(type, out var members))
            Known[type] = members = Writable(type).ToLookup(member => member.Name, StringComparer.OrdinalIgnoreCase);
        // A public member takes precedence over its private backing field.
        return members[name].OrderBy(member => (member is FieldInfo { IsPublic: false }, member.Name != name))
            .FirstOrDefault();
    }

    public static Type TypeOf(MemberInfo member) => member switch
    {
        FieldInfo field => field.FieldType,
        PropertyInfo property => property.PropertyType,
        _ => ((EventInfo)member).EventHandlerType!,
    };

    public static object? Get(object owner, MemberInfo member) =>
        member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    public static void Set(object owner, MemberInfo member, object? value)
    {
        if (member is FieldInfo field)
            field.SetValue(owner, value);
        else
            ((PropertyInfo)member).SetValue(owner, value);
    }

    /// <summary>Whether a value of this type is an object of the scene or one of its components.</summary>
    public static bool IsReference(Type type) => type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component));

    public static bool IsRecord(Type type) => type.IsDefined(typeof(RecordAttribute));

    /// <summary>What an array or list holds; null for other types.</summary>
    public static Type? ItemOf(Type type) => type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GenericTypeArguments[0]
        : null;

    /// <summary>An array or list of this type with these items.</summary>
    public static IList ListOf(Type type, IEnumerable<object?> items)
    {
        var all = items.ToArray();
        var array = Array.CreateInstance(ItemOf(type)!, all.Length);
        Array.Copy(all, array, all.Length);
        return type.IsArray ? array : (IList)Activator.CreateInstance(type, [array])!;
    }

    private static IEnumerable<MemberInfo> Writable(Type type) =>
    [
        .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
            .Where(property => property.SetMethod is { IsPublic: true }),
        .. type.GetEvents(BindingFlags.Instance | BindingFlags.Public),
        .. type.GetFields(BindingFlags.Instance | BindingFlags.Public),
        .. KeptFields.Of(type).Where(field => !field.IsPublic),
    ];
}

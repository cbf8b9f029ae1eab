using System.Reflection;

namespace Kelvory.Engine.Scene;

/// <summary>
/// Which fields of a component or record make up its value: public ones, those behind properties that everybody may
/// write, and private ones marked <see cref="KeptAttribute"/>. Listeners are never among them.
/// </summary>
internal static class KeptFields
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<Type, FieldInfo[]> Known = [];

    public static FieldInfo[] Of(Type type)
    {
        if (!Known.TryGetValue(type, out var fields))
            Known[type] = fields = [.. Find(type)];
        return fields;
    }

    private static IEnumerable<FieldInfo> Find(Type type)
    {
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
        {
            foreach (var field in level.GetFields(Own))
            {
                if (field.IsInitOnly || field.FieldType.IsAssignableTo(typeof(Delegate)))
                    continue;
                if (field.IsPublic || field.IsDefined(typeof(KeptAttribute)) || IsBehindOpenProperty(level, field))
                    yield return field;
            }
        }
    }

    private static bool IsBehindOpenProperty(Type type, FieldInfo field) =>
        field.Name.StartsWith('<')
        && type.GetProperty(field.Name[1..field.Name.IndexOf('>', StringComparison.Ordinal)], Own) is
        { SetMethod.IsPublic: true, GetMethod.IsPublic: true };
}

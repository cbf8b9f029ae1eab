/*
 * Finds components and annotations on objects, and clones object graphs by reflection.
 * DeepCopyByBinary checks the annotation of the outermost object only, then Copy walks the fields
 * and CopyArray the elements, calling each other for nested values. Both share one dictionary from
 * each source object to its twin, compared by reference.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>Looks into objects, and copies plain ones.</summary>
public static class ObjectUtil
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    public static T GetOrAddComponent<T>(SceneObject go)
        where T : Component, new() => go.GetOrAdd<T>();

    /// <summary>Whether the type or a base of it carries an annotation of exactly this type.</summary>
    public static bool HasAttribute<T>(Type type)
        where T : Attribute => type.GetCustomAttributes(inherit: true).Any(one => one.GetType() == typeof(T));

    /// <summary>A deep copy; null for a class that is not marked serialisable.</summary>
    public static T? DeepCopyByBinary<T>(T obj)
        where T : class
    {
        if (obj.GetType().IsDefined(typeof(SerializableAttribute)))
            return (T?)Copy(obj, new Dictionary<object, object>(ReferenceEqualityComparer.Instance));
        Log.Error("Clone 的类必须有[Serializable]");
        return null;
    }

    private static object? Copy(object? value, Dictionary<object, object> copies)
    {
        if (value is null or string or Enum or Delegate or MemberInfo || value.GetType().IsPrimitive)
            return value;
        if (copies.TryGetValue(value, out object? known))
            return known;
        if (value is Array array)
            return CopyArray(array, copies);
        // The twin is recorded before its fields are filled, so a cycle finds it instead of
        // recursing forever, and two references to one object stay so. No constructor runs.
        object twin = copies[value] = RuntimeHelpers.GetUninitializedObject(value.GetType());
        // Reflection on a derived type leaves out the private fields of its bases, so each level
        // is asked for its own.
        for (var level = value.GetType(); level != null; level = level.BaseType)
        {
            foreach (var field in level.GetFields(OwnFields))
                field.SetValue(twin, Copy(field.GetValue(value), copies));
        }

        return twin;
    }

    private static Array CopyArray(Array array, Dictionary<object, object> copies)
    {
        var twin = (Array)(copies[array] = array.Clone());
        int[] place = new int[array.Rank];
        foreach (object? element in array)
        {
            twin.SetValue(Copy(element, copies), place);
            // Counts like an odometer, last axis fastest, in step with foreach: in a 2 by 3 array,
            // place 0,2 rolls over to 1,0.
            for (int axis = array.Rank - 1; axis >= 0 && ++place[axis] == array.GetLength(axis); axis--)
                place[axis] = 0;
        }

        return twin;
    }
}

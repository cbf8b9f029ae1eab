using System.Collections;

namespace Kelvory.Engine.Scene;

/// <summary>
/// Copies objects. Any object can be the model, also one of the running scene: the copy takes
/// its current values, and references inside the copied tree point into the copy.
/// </summary>
public static class Copying
{
    /// <summary>Copies the object with all below it. The copy bears the same name.</summary>
    /// <param name="model">The object to copy; it stays as it is.</param>
    /// <param name="parent">Where the copy goes. The steps of its components run inside this call if that is in the
    /// scene; without a parent the copy stands outside.</param>
    public static SceneObject Copy(this SceneObject model, SceneObject? parent = null)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(model, copies);
        // Listed first: records join the copies while the fields are filled.
        foreach (var component in model.AllBelow<Component>())
            CopyFields(component, copies[component], copies);
        copy.Parent = parent;
        return copy;
    }

    /// <summary>Copies the whole object that carries the component and returns the component's copy.</summary>
    public static T Copy<T>(this T model, SceneObject? parent = null)
        where T : Component
    {
        int place = Place(model.Object.Components, model);
        return (T)model.Object.Copy(parent).Components[place];
    }

    private static int Place(IReadOnlyList<Component> components, Component one)
    {
        int place = 0;
        while (components[place] != one)
            place++;
        return place;
    }

    private static SceneObject CopyTree(SceneObject model, Dictionary<object, object> copies)
    {
        var copy = model.CopyBare();
        copies[model] = copy;
        foreach (var component in model.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            copy.Attach(twin);
            copies[component] = twin;
        }

        foreach (var child in model.Children)
            CopyTree(child, copies).Parent = copy;
        return copy;
    }

    private static void CopyFields(object from, object to, Dictionary<object, object> copies)
    {
        foreach (var field in KeptFields.Of(from.GetType()))
            field.SetValue(to, CopyValue(field.GetValue(from), copies));
    }

    private static object? CopyValue(object? value, Dictionary<object, object> copies)
    {
        if (value is null or string || value.GetType().IsValueType)
            return value;
        if (copies.TryGetValue(value, out var known))
            return known;
        var type = value.GetType();
        if (Attribute.IsDefined(type, typeof(RecordAttribute)))
        {
            var twin = copies[value] = Activator.CreateInstance(type)!;
            CopyFields(value, twin, copies);
            return twin;
        }

        // Lists belong to the component as well; whatever else there is (pictures, fonts, templates) is shared.
        if (value is Array { Rank: 1 } array)
        {
            var twin = Array.CreateInstance(type.GetElementType()!, array.Length);
            for (int i = 0; i < array.Length; i++)
                twin.SetValue(CopyValue(array.GetValue(i), copies), i);
            return twin;
        }

        if (value is IList list && type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var twin = (IList)Activator.CreateInstance(type)!;
            foreach (var item in list)
                twin.Add(CopyValue(item, copies));
            return twin;
        }

        return value;
    }
}

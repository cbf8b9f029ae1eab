namespace Kelvory.Engine.Scene;

public sealed partial class SceneObject
{
    private readonly List<Component> components = [];

    public IReadOnlyList<Component> Components => components;

    /// <summary>Adds a component; if the object runs, its first steps run inside this call.</summary>
    public T Add<T>()
        where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        Attach(component);
        if (IsDestroyed)
            component.End();
        else
            component.Refresh();
        return component;
    }

    /// <summary>The first component that is a T, an interface included.</summary>
    public T? Get<T>()
        where T : class
    {
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is T found)
                return found;
        }

        return null;
    }

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first T on this object or the nearest one above it.</summary>
    public T? GetAbove<T>()
        where T : class
    {
        for (var one = this; one != null; one = one.parent)
        {
            if (one.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>The first T on this object or below it, depth first.</summary>
    /// <param name="hidden">Whether inactive objects count too.</param>
    public T? GetBelow<T>(bool hidden = true)
        where T : class
    {
        if (!hidden && !active)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
        {
            if (child.GetBelow<T>(hidden) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Every T on this object and below it, depth first.</summary>
    public List<T> AllBelow<T>(bool hidden = true)
        where T : class
    {
        var found = new List<T>();
        Collect(found, hidden);
        return found;
    }

    /// <summary>Adds every T on this object and below it to a list that the caller keeps.</summary>
    public void Collect<T>(List<T> found, bool hidden = true)
        where T : class
    {
        if (!hidden && !active)
            return;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is T one)
                found.Add(one);
        }

        for (int i = 0; i < children.Count; i++)
            children[i].Collect(found, hidden);
    }

    /// <summary>Takes one component away, at once.</summary>
    public void Remove(Component component)
    {
        if (!components.Remove(component))
            return;
        shifts++;
        if (component == Box)
            Box = null;
        component.End();
    }

    /// <summary>Adds a component without running it: the tree is still being built.</summary>
    internal void Attach(Component component)
    {
        if (component.Object != null!)
            throw new InvalidOperationException($"{component} belongs to an object already.");
        component.Object = this;
        components.Add(component);
        if (component is Ui.Box box)
        {
            Box = box;
            MarkPlaceStale();
        }
    }
}

using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Scene;

public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private SceneObject? parent;
    private bool active = true;
    private bool isRoot;

    /// <summary>Counts removals and reorderings of children and components.</summary>
    private int shifts;

    /// <summary>In drawing order: the last one stands in front.</summary>
    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>Moves the object under another one and keeps its local position.</summary>
    public SceneObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    /// <summary>Its own active flag. The descendants of an inactive object do not run either.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            RefreshActivity();
            Layouts.ChildrenChanged(parent);
        }
    }

    /// <summary>True when the object is in the scene and it and all above it are active.</summary>
    public bool IsActiveInTree { get; private set; }

    /// <summary>False for templates and whatever else stands outside the scene.</summary>
    public bool IsInScene => parent?.IsInScene ?? isRoot;

    /// <summary>The index among its siblings; values out of range are clamped.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            parent?.shifts += 1;
            Layouts.ChildrenChanged(parent);
        }
    }

    private List<SceneObject>? Siblings => parent != null ? parent.children : isRoot ? Stage.RootList : null;

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Moves the object under another one; outside the scene if there is none.</summary>
    /// <remarks>A destroyed object stays where it is, and one that is given to it is destroyed too.</remarks>
    /// <param name="parent">Where it goes, as the last child.</param>
    /// <param name="keepPlace">True keeps its position in the scene, false its local position.</param>
    public void SetParent(SceneObject? parent, bool keepPlace = false)
    {
        if (IsDestroyed || (parent == this.parent && !isRoot))
            return;
        for (var above = parent; above != null; above = above.parent)
        {
            if (above == this)
                throw new InvalidOperationException($"{Path} cannot go below itself.");
        }

        var (place, turn, size) = keepPlace ? (Position, Rotation, WorldScale) : default;
        Leave();
        this.parent = parent;
        parent?.children.Add(this);
        if (parent is { IsDestroyed: true })
            Destroy();
        MarkPlaceStale();
        if (keepPlace)
            SetWorldPlace(place, turn, size);
        Layouts.ChildrenChanged(parent);
        RefreshActivity();
        if (Box != null)
            Layouts.Resized(this);
    }

    /// <summary>A child, or one further down by a path such as "bg/lock"; null if a name is missing.</summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (var name in path.AsSpan().Split('/'))
        {
            var part = path.AsSpan(name);
            SceneObject? next = null;
            foreach (var child in found.children)
            {
                if (part.SequenceEqual(child.Name))
                {
                    next = child;
                    break;
                }
            }

            if (next == null)
                return null;
            found = next;
        }

        return found;
    }

    /// <summary>The nearest object of this name below, level by level.</summary>
    public SceneObject? FindBelow(string name)
    {
        var queue = new Queue<SceneObject>(children);
        while (queue.TryDequeue(out var next))
        {
            if (next.Name == name)
                return next;
            foreach (var child in next.children)
                queue.Enqueue(child);
        }

        return null;
    }

    public void DestroyChildren()
    {
        for (int i = children.Count - 1; i >= 0; i--)
            children[i].Destroy();
    }

    internal void BecomeRoot()
    {
        if (isRoot || IsDestroyed)
            return;
        Leave();
        isRoot = true;
        Stage.RootList.Add(this);
        MarkPlaceStale();
        RefreshActivity();
    }

    private void Leave()
    {
        var left = parent;
        Siblings?.Remove(this);
        left?.shifts += 1;
        parent = null;
        isRoot = false;
        Layouts.ChildrenChanged(left);
    }

    /// <summary>Passes a change of activity on: own components first, then the children.</summary>
    private void RefreshActivity()
    {
        bool now = active && !IsDestroyed && (parent?.IsActiveInTree ?? isRoot);
        if (now == IsActiveInTree)
            return;
        IsActiveInTree = now;
        Visit(components, static component => component.Refresh());
        Visit(children, static child => child.RefreshActivity());
    }

    /// <summary>
    /// Runs a step for each component or child, although a step may add, remove and reorder them. After such a change
    /// the loop restarts, so the step must be idempotent.
    /// </summary>
    private void Visit<T>(List<T> list, Action<T> step, bool lastFirst = false)
    {
        for (int done = 0; done < list.Count;)
        {
            int before = shifts;
            step(list[lastFirst ? ^(done + 1) : done]);
            done = shifts == before ? done + 1 : 0;
        }
    }
}

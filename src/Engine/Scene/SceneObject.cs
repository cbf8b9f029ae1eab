using Kelvory.Engine.Time;

namespace Kelvory.Engine.Scene;

/// <summary>
/// A named node of the scene: children, components and a place. A new object stands outside the scene, where nothing of
/// it runs, until it gets a parent in the scene or becomes a root by <see cref="Stage.Add"/>. Templates live out there.
/// </summary>
public sealed partial class SceneObject : IPlaced
{
    private static int lastId;

    private Life? life;
    private Life? use;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        if (parent != null)
            Parent = parent;
    }

    /// <summary>Unique for the run; never given to another object.</summary>
    public int Id { get; } = ++lastId;

    public string Name { get; set; }

    /// <summary>Which bodies it meets and which cameras see it; a number that the game gives a meaning.</summary>
    public int Layer { get; set; }

    /// <summary>True from the end of the frame in which it was destroyed.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>Ends when the object is destroyed.</summary>
    public Life Life => Living(ref life);

    /// <summary>Ends when the object is destroyed or goes back to its pool, whichever comes first.</summary>
    public Life Use => Living(ref use);

    /// <summary>Names from the root down to this object, for log lines.</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    SceneObject IPlaced.Object => this;

    /// <summary>Ends the current use of this object and all below it: it goes back to its pool.</summary>
    public void EndUse()
    {
        var ended = use;
        use = null;
        ended?.End();
        Visit(children, static child => child.EndUse());
    }

    /// <summary>Destroys the object with all below it at the end of this frame.</summary>
    public void Destroy() => Stage.Doom(this);

    /// <summary>Destroys the object with all below it before the call returns.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
            return;
        Leave();
        End();
    }

    public override string ToString() => Path;

    /// <summary>The same object without children and components, outside the scene.</summary>
    internal SceneObject CopyBare() => new(Name)
    {
        Layer = Layer,
        active = active,
        localPosition = localPosition,
        localRotation = localRotation,
        localScale = localScale,
    };

    private void End()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        IsActiveInTree = false;
        Visit(children, static child => child.End(), lastFirst: true);
        Visit(components, static component => component.End(), lastFirst: true);
        use?.End();
        life?.End();
    }

    private Life Living(ref Life? field)
    {
        if (field != null)
            return field;
        field = new Life();
        if (IsDestroyed)
            field.End();
        return field;
    }
}

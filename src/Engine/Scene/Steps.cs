using System.Reflection;

namespace Kelvory.Engine.Scene;

/// <summary>Runs the steps of all running components. Types that have no step of a kind cost nothing.</summary>
internal sealed class Steps
{
    private static readonly Dictionary<Type, (bool Update, bool Late)> Kinds = [];

    private readonly List<Component> starting = [];
    private readonly List<Component> updating = [];
    private readonly List<Component> late = [];
    private readonly HashSet<Component> listed = [];

    /// <summary>Registers a component that began to run.</summary>
    public void Add(Component component)
    {
        if (!component.IsStarted)
            starting.Add(component);
        var (update, isLate) = KindOf(component.GetType());
        // One that stopped and began again before the next pass is still in the lists.
        if ((!update && !isLate) || !listed.Add(component))
            return;
        if (update)
            updating.Add(component);
        if (isLate)
            late.Add(component);
    }

    public void Start()
    {
        // The list may grow meanwhile: what a start step creates starts in the same frame.
        for (int i = 0; i < starting.Count; i++)
        {
            var component = starting[i];
            if (!component.IsRunning || component.IsStarted)
                continue;
            component.IsStarted = true;
            try
            {
                component.OnStart();
            }
            catch (Exception failure)
            {
                Failures.Report(failure, component);
            }
        }

        starting.Clear();
    }

    public void Update()
    {
        for (int i = 0, count = updating.Count; i < count; i++)
        {
            var component = updating[i];
            if (!component.IsRunning || !component.IsStarted)
                continue;
            try
            {
                component.OnUpdate();
            }
            catch (Exception failure)
            {
                Failures.Report(failure, component);
            }
        }
    }

    public void LateUpdate()
    {
        for (int i = 0, count = late.Count; i < count; i++)
        {
            var component = late[i];
            if (!component.IsRunning || !component.IsStarted)
                continue;
            try
            {
                component.OnLateUpdate();
            }
            catch (Exception failure)
            {
                Failures.Report(failure, component);
            }
        }
    }

    /// <summary>Removes the components that stopped. Runs between the passes, when no list is being iterated.</summary>
    public void Sweep()
    {
        if (listed.RemoveWhere(static c => !c.IsRunning) == 0)
            return;
        updating.RemoveAll(static c => !c.IsRunning);
        late.RemoveAll(static c => !c.IsRunning);
    }

    private static (bool Update, bool Late) KindOf(Type type)
    {
        if (!Kinds.TryGetValue(type, out var kind))
            Kinds[type] = kind = (Overrides(type, nameof(Component.OnUpdate)),
                Overrides(type, nameof(Component.OnLateUpdate)));
        return kind;
    }

    private static bool Overrides(Type type, string step) =>
        type.GetMethod(step, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType
            != typeof(Component);
}

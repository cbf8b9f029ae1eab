using System.Reflection;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content.Building;

/// <summary>The components that a template may name: only those of the engine and of registered assemblies.</summary>
internal static class ComponentTypes
{
    private static readonly HashSet<Assembly> Assemblies = [];
    private static readonly Dictionary<string, List<Type>> ByName = [];

    static ComponentTypes() => Add(typeof(Component).Assembly);

    public static void Add(Assembly assembly)
    {
        if (!Assemblies.Add(assembly))
            return;
        foreach (var type in assembly.GetTypes().Where(CanBeMade))
        {
            ByName.TryAdd(type.Name, []);
            ByName[type.Name].Add(type);
        }
    }

    /// <summary>By its name, with as much of its namespace or outer class as makes it unique; else null.</summary>
    public static Type? Find(string name) =>
        ByName.GetValueOrDefault(name[(name.LastIndexOf('.') + 1)..])
            ?.FindAll(type => $".{type.FullName}".Replace('+', '.').EndsWith($".{name}")) is [var only]
            ? only
            : null;

    public static bool IsOfEngine(Type type) => type.Assembly == typeof(Component).Assembly;

    private static bool CanBeMade(Type type) => type.IsSubclassOf(typeof(Component))
        && type is { IsAbstract: false, ContainsGenericParameters: false }
        && type.GetConstructor(Type.EmptyTypes) != null;
}

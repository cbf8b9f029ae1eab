namespace Kelvory.Game.Core;

/// <summary>Finds the classes that features add to a shared list, so that no central file names them.</summary>
public static class Implementations
{
    /// <summary>Creates one instance of each class of the game that is a <typeparamref name="T"/>, by name.</summary>
    public static List<T> Create<T>() => [.. Types<T>.All.Select(type => (T)Activator.CreateInstance(type)!)];

    private static class Types<T>
    {
        public static readonly Type[] All =
        [
            .. typeof(Implementations).Assembly.GetTypes()
                .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
                .OrderBy(type => type.Name, StringComparer.Ordinal),
        ];
    }
}

using System.Reflection;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Soundness;

/// <summary>
/// Knows every key of the saved game with its type, before the game is loaded. It creates a spare instance of each
/// system and singleton that has cells, and notes the cells that come with it.
/// </summary>
public static class SaveCatalog
{
    private static SaveDataBase[]? cells;

    /// <summary>One unused cell for each key.</summary>
    public static IReadOnlyList<SaveDataBase> Cells => cells ??= SaveDataBase.SaveHandler.CollectCells(CreateOwners);

    private static void CreateOwners()
    {
        foreach (var type in typeof(SaveCatalog).Assembly.GetTypes().Where(IsOwner))
            Activator.CreateInstance(type);
    }

    private static bool IsOwner(Type type) =>
        type is { IsAbstract: false, ContainsGenericParameters: false }
        && (type.IsAssignableTo(typeof(Member)) || type.BaseType?.Name == typeof(SingleTon<>).Name)
        && type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Any(field => field.FieldType.IsAssignableTo(typeof(SaveDataBase)));
}

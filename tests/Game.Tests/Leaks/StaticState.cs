using System.Reflection;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Leaks;

/// <summary>The game's static numbers, flags and strings. <c>Loop.Reset</c> must put each of them back.</summary>
internal static class StaticState
{
    private static readonly FieldInfo[] Fields =
    [
        .. typeof(GameApp).Assembly.GetTypes()
            .Where(type => !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(field => field is { IsInitOnly: false, IsLiteral: false })
            .Where(field => Type.GetTypeCode(field.FieldType) != TypeCode.Object),
    ];

    public static string[] Read() =>
        [.. Fields.Select(field => $"{field.DeclaringType!.Name}.{field.Name} = {field.GetValue(null)}")];
}

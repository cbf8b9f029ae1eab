using System.Reflection;
using System.Runtime.CompilerServices;

namespace Kelvory.Game.Shell.Loading;

/// <summary>
/// Compiles the game's methods on a background thread. Most of a window's first opening would otherwise be spent
/// compiling its code.
/// </summary>
internal static class Precompiler
{
    private const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.Instance | BindingFlags.Static;

    // On a thread of its own an exception would end the game, which needs none of this work.
    public static void Start() => new Thread(static () => Failures.Catch(CompileAll, nameof(Precompiler)))
    {
        IsBackground = true,
        Name = nameof(Precompiler),
    }.Start();

    private static void CompileAll()
    {
        var types = typeof(Precompiler).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters);
        foreach (var method in types.SelectMany(type => type.GetMethods(Declared)).Where(HasCode))
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    private static bool HasCode(MethodInfo method) =>
        !method.IsAbstract && !method.ContainsGenericParameters
        && !method.MethodImplementationFlags.HasFlag(MethodImplAttributes.Runtime);
}

using System.Diagnostics.CodeAnalysis;

namespace Kelvory.Engine.Scene;

/// <summary>Tests whether an object that was kept across a wait still exists.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? one) => one is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? one) => one is { IsDestroyed: false };
}

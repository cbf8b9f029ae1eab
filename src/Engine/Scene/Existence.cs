using System.Diagnostics.CodeAnalysis;

namespace Kelvory.Engine.Scene;

/// <summary>The test that everybody makes who kept an object over a wait.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? one) => one is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? one) => one is { IsDestroyed: false };
}

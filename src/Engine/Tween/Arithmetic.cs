namespace Kelvory.Engine.Tween;

/// <summary>What a tween must be able to do with its kind of value.</summary>
internal sealed record Arithmetic<T>(Func<T, T, float, T> Mix, Func<T, T, T> Add, Func<T, T> Round);

using System.Numerics;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>A vertex of a quad, with its texture coordinate.</summary>
internal readonly record struct Corner(Vector2 Place, Vector2 Texel);

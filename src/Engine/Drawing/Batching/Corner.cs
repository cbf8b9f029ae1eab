using System.Numerics;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>A corner of a quad, and the place on the texture that it shows.</summary>
internal readonly record struct Corner(Vector2 Place, Vector2 Texel);

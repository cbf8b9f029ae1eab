namespace Kelvory.Game.Ui.Texts;

/// <summary>
/// Makes room for an outline around letters that are drawn as triangles. Labels stroke theirs instead.
/// </summary>
public static class OutlineMesh
{
    /// <summary>Moves the corners of each whole triangle outwards, and their texture coordinates with them.</summary>
    public static void ModifyMesh(Span<Vertex> vertices, float width, Color colour)
    {
        for (; vertices.Length >= 3; vertices = vertices[3..])
        {
            var (a, b, c) = (vertices[0], vertices[1], vertices[2]);
            var centre = Around(a.Position, b.Position, c.Position).Center;
            var glyph = Around(a.Uv, b.Uv, c.Uv);
            var (flat, upright) = (Edge.Between(a, b), Edge.Between(b, c));
            if (Math.Abs(flat.Direction.X) <= Math.Abs(upright.Direction.X))
                (flat, upright) = (upright, flat);
            foreach (ref var corner in vertices[..3])
            {
                var way = new Vector2(Sign(corner.Position.X - centre.X), Sign(corner.Position.Y - centre.Y)) * width;
                var uv = corner.Uv + flat.UvPerUnit * way.X * Sign(flat.Direction.X)
                    + upright.UvPerUnit * way.Y * Sign(upright.Direction.Y);
                corner = new Vertex(corner.Position + way, uv, glyph, colour, width);
            }
        }
    }

    private static float Sign(float value) => value > 0 ? 1 : -1;

    private static Rect Around(Vector2 a, Vector2 b, Vector2 c) =>
        new(Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c)));

    /// <summary>A corner. Its glyph is the part of the texture that the triangle showed before it grew.</summary>
    public readonly record struct Vertex(
        Vector2 Position, Vector2 Uv, Rect Glyph = default, Color OutlineColor = default, float OutlineWidth = 0);

    private readonly record struct Edge(Vector2 Direction, Vector2 UvPerUnit)
    {
        public static Edge Between(Vertex from, Vertex to) =>
            Vector2.Distance(from.Position, to.Position) is > 1e-5f and var length
                ? new Edge((to.Position - from.Position) / length, (to.Uv - from.Uv) / length)
                : default;
    }
}

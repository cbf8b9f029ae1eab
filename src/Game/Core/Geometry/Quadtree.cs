namespace Kelvory.Game.Core.Geometry;

/// <summary>
/// Finds the circles that touch a circle. The tree grows towards what is added outside it and splits crowded cells;
/// cells are never joined again.
/// </summary>
/// <param name="top">With the next three parameters, the initial area.</param>
/// <param name="maxLeafNumber">A cell with more circles than this splits.</param>
/// <param name="minSideLength">A cell this small is not split.</param>
/// <param name="updatePositionFunc">Returns an object's current position.</param>
public sealed class Quadtree<T>(
    float top, float right, float bottom, float left, int maxLeafNumber, float minSideLength,
    Func<T, Vector2> updatePositionFunc)
{
    private Cell root = top > bottom && right > left
        ? new Cell(new Vector2(left, bottom), new Vector2(right, top))
        : throw new ArgumentException("A tree without an area could never grow.");

    public void Add(T obj, float radius)
    {
        var leaf = new Leaf(obj, updatePositionFunc(obj), radius);
        if (!float.IsFinite(leaf.Position.X + leaf.Position.Y))
            throw new ArgumentException($"{obj} is nowhere.", nameof(obj));
        while (!root.Area.Contains(leaf.Position))
            Grow(leaf.Position);
        Insert(root, leaf);
    }

    /// <summary>Takes the object out, also if it has moved since the last update.</summary>
    public bool Remove(T obj) => Remove(root, obj);

    /// <summary>Reads every object's position and moves it to the right cell.</summary>
    public void Update()
    {
        List<Leaf> leaves = [.. root.Ends.SelectMany(cell => cell.Leaves)];
        root.Empty();
        foreach (var leaf in leaves)
            Add(leaf.Obj, leaf.Radius);
    }

    /// <summary>The objects whose circles touch or overlap this one.</summary>
    public List<T> CheckCollision(Vector2 checkPoint, float checkRadius)
    {
        var found = new List<T>();
        Collect(root, checkPoint, checkRadius, found);
        return found;
    }

    public bool Overlay(Vector2 checkPoint, float checkRadius, out List<T> result) =>
        (result = CheckCollision(checkPoint, checkRadius)).Count > 0;

    /// <summary>Of the objects that touch the circle, the one that is now closest to its centre.</summary>
    public bool Nearest(Vector2 checkPoint, float checkRadius, out T? result)
    {
        bool any = Overlay(checkPoint, checkRadius, out var found);
        result = any ? found.MinBy(obj => Vector2.DistanceSquared(updatePositionFunc(obj), checkPoint)) : default;
        return any;
    }

    /// <summary>Passes the lower left and upper right corner of each leaf cell to a drawing callback.</summary>
    public void DrawField(Action<Vector2, Vector2> outline)
    {
        foreach (var cell in root.Ends)
            outline(cell.Area.Min, cell.Area.Max);
    }

    private static bool Remove(Cell cell, T obj)
    {
        int place = cell.Leaves.FindIndex(leaf => EqualityComparer<T>.Default.Equals(leaf.Obj, obj));
        if (place >= 0)
            cell.Leaves.RemoveAt(place);
        else if (!cell.Children.Any(child => Remove(child, obj)))
            return false;
        cell.MaxRadius = cell.Leaves.Select(leaf => leaf.Radius).Concat(cell.Children.Select(child => child.MaxRadius))
            .Append(float.NegativeInfinity).Max();
        return true;
    }

    private static void Collect(Cell cell, Vector2 point, float radius, List<T> found)
    {
        if (cell.Area.PointToFieldDistance(point) > cell.MaxRadius + radius)
            return;
        foreach (var leaf in cell.Leaves)
        {
            if (Vector2.DistanceSquared(point, leaf.Position) <= (leaf.Radius + radius) * (leaf.Radius + radius))
                found.Add(leaf.Obj);
        }

        foreach (var child in cell.Children)
            Collect(child, point, radius, found);
    }

    private void Insert(Cell cell, Leaf leaf)
    {
        cell.MaxRadius = Math.Max(cell.MaxRadius, leaf.Radius);
        if (cell.Children.Length > 0)
        {
            Insert(cell.Children.First(child => child.Area.Contains(leaf.Position)), leaf);
            return;
        }

        cell.Leaves.Add(leaf);
        var size = cell.Area.Size;
        if (cell.Leaves.Count <= maxLeafNumber || size.X <= minSideLength || size.Y <= minSideLength)
            return;
        Leaf[] crowd = [.. cell.Leaves];
        cell.Leaves.Clear();
        cell.Divide(cell.Area.center);
        foreach (var one in crowd)
            Insert(cell, one);
    }

    /// <summary>Doubles the area towards a position; the old root becomes the quarter that lies away from it.</summary>
    private void Grow(Vector2 towards)
    {
        var (oldRoot, old, size) = (root, root.Area, root.Area.Size);
        var way = towards - old.center;
        var back = new Vector2(way.X < 0 ? size.X : 0, way.Y < 0 ? size.Y : 0);
        root = new Cell(old.Min - back, old.Max + (size - back)) { MaxRadius = oldRoot.MaxRadius };
        root.Divide(new Vector2(way.X < 0 ? old.Min.X : old.Max.X, way.Y < 0 ? old.Min.Y : old.Max.Y));
        root.Children[Array.FindIndex(root.Children, child => child.Area.Min == old.Min)] = oldRoot;
    }

    /// <summary>The rectangle of a cell, from its lower left to its upper right corner.</summary>
    public readonly record struct Field(Vector2 Min, Vector2 Max)
    {
        public Vector2 center => (Min + Max) / 2;

        public Vector2 Size => Max - Min;

        /// <summary>The edges count as inside.</summary>
        public bool Contains(Vector2 point) => Vector2.Clamp(point, Min, Max) == point;

        /// <summary>0 for a point inside.</summary>
        public float PointToFieldDistance(Vector2 point) => Vector2.Distance(point, Vector2.Clamp(point, Min, Max));
    }

    private readonly record struct Leaf(T Obj, Vector2 Position, float Radius);

    private sealed class Cell(Vector2 min, Vector2 max)
    {
        public Field Area => new(min, max);

        /// <summary>The largest radius in and below this cell: how far its circles can reach out of it.</summary>
        public float MaxRadius { get; set; } = float.NegativeInfinity;

        public List<Leaf> Leaves { get; } = [];

        /// <summary>Empty for a leaf; otherwise four, clockwise from the upper right.</summary>
        public Cell[] Children { get; private set; } = [];

        public IEnumerable<Cell> Ends => Children.Length == 0 ? [this] : Children.SelectMany(child => child.Ends);

        public void Divide(Vector2 at) => Children =
        [
            new(at, max),
            new(at with { Y = min.Y }, max with { Y = at.Y }),
            new(min, at),
            new(min with { Y = at.Y }, at with { Y = max.Y }),
        ];

        public void Empty()
        {
            Leaves.Clear();
            MaxRadius = float.NegativeInfinity;
            Array.ForEach(Children, child => child.Empty());
        }
    }
}

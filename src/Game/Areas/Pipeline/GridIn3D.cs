namespace Kelvory.Game.Areas.Pipeline;

/// <summary>Positions things in a stack, layer upon layer, each layer a grid. Y is the height.</summary>
public sealed class GridIn3D
{
    /// <summary>The stack's foot; without one it stands at the origin.</summary>
    public SceneObject? axis;

    public (int X, int Y, int Z) countSize = (3, 9, 3);
    public Vector3 itemSize;

    /// <summary>Degrees about each axis.</summary>
    public Vector3 itemRotation;

    /// <summary>Whether a layer fills along x first, or along z.</summary>
    public bool xAxisPriority = true;

    /// <summary>The layer of an item.</summary>
    public int Y(int index) => index / (countSize.X * countSize.Z);

    public (int X, int Y, int Z) IndexToPos(int index)
    {
        int inLayer = index % (countSize.X * countSize.Z);
        return xAxisPriority
            ? (inLayer % countSize.X, Y(index), inLayer / countSize.X)
            : (inLayer / countSize.Z, Y(index), inLayer % countSize.Z);
    }

    public Vector3 GetItemPosition(int index)
    {
        var (x, y, z) = IndexToPos(index);
        return Vector3.Transform(itemSize * new Vector3(x, y, z), new Matrix4x4(axis?.World ?? Matrix3x2.Identity));
    }

    public Quaternion GetItemRotation()
    {
        var turn = Vector3.DegreesToRadians(itemRotation);
        return Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -float.DegreesToRadians(axis?.Rotation ?? 0))
            * Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);
    }
}

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>An arrow that flies each time this is shown, and takes the same time however far it is.</summary>
public sealed class BulletMoveEffect : Component
{
    /// <summary>The visible arrow; it points right.</summary>
    public SceneObject _bullet = null!;

    [Optional] public SceneObject? _hitEffect;

    public float _duration = .25f;

    /// <summary>The offset from the feet of shooter and target to where it starts and lands.</summary>
    public Vector2 offset;

    public event Action? Arrived;

    public SceneObject? _from { get; set; }

    public SceneObject? _to { get; set; }

    /// <summary>Fires a pooled copy, which goes back to the pool when it has arrived.</summary>
    public void Fire(SceneObject from, SceneObject to, Vector2 height)
    {
        var copy = Pool.Fetch(this, Object.Parent);
        copy.Object.Active = false;
        (copy._from, copy._to, copy.offset) = (from, to, height);
        copy.Object.Active = true;
        TimelineTool.DelayRun(_duration, () => Pool.Recycle(copy)).SetId(copy);
    }

    protected override void OnEnable()
    {
        _hitEffect?.Active = false;
        if (!(_bullet.Active = _from.Exists() && _to.Exists()))
            return;
        var way = _to!.Position - _from!.Position;
        _bullet.Position = _from.Position + offset;
        _bullet.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        _hitEffect?.Position = _to.Position;
    }

    protected override void OnUpdate()
    {
        if (!_bullet.Active || !_from.Exists() || _to is not { IsActiveInTree: true })
        {
            _bullet.Active = false;
            return;
        }

        float step = Vector2.Distance(_from.Position, _to.Position) / _duration * Clocks.FrameTime;
        _bullet.Position = _bullet.Position.Towards(_to.Position + offset, step);
        if (Vector2.Distance(_bullet.Position, _to.Position + offset) > .1f)
            return;
        _bullet.Active = false;
        _hitEffect?.Active = true;
        Failures.Raise(Arrived);
    }
}

using Kelvory.Engine.Physics;

namespace Kelvory.Game.Battle.Fighters;

/// <summary>
/// A fighter's place in the crowd. A unit that walks is light and is pushed aside; one that stands grows heavier,
/// until it does not give way at all.
/// </summary>
public sealed class FighterBody : Component
{
    private const int MassPerSecond = 3000;
    private const int HeroMass = 500;
    private const int StaticAbove = 1000;

    // Heroes keep more room, so that they do not hide each other. Any more would keep soldiers out of reach.
    private const float SoldierRadius = 18;
    private const float HeroRadius = 33;

    /// <summary>No knock-back carries a unit further than this from the middle of the field.</summary>
    private const float PushLimit = 350;

    [Node(".")] private Body _rg2D = null!;
    [Node(".")] private CircleCollider collider = null!;
    private float _mass;

    /// <summary>From now on the unit pushes others, and area attacks find it. Its size does not count.</summary>
    public void Enter(Fighter_data unit)
    {
        collider.Radius = (unit.isHero ? HeroRadius : SoldierRadius) / unit.size;
        collider.Enabled = _rg2D.Enabled = true;
        Lighten(unit.isHero);
    }

    public void Leave() => collider.Enabled = _rg2D.Enabled = false;

    /// <summary>A unit that is not solid walks through the crowd. Area attacks still find it.</summary>
    public void SetSolid(bool isSolid) => _rg2D.Enabled = isSolid && collider.Enabled;

    public void Lighten(bool isHero) => _mass = isHero ? HeroMass : 0;

    /// <summary>Lets so many seconds of battle time pass.</summary>
    public void Settle(float seconds)
    {
        if (_mass <= StaticAbove)
            _mass += MassPerSecond * seconds;
        (_rg2D.Mass, _rg2D.IsStatic) = (_mass, _mass > StaticAbove);
    }

    /// <summary>Moves the unit sideways, by the horizontal share of the direction away from the source.</summary>
    public void Push(float distance, Vector2 source)
    {
        var position = Object.Position;
        var away = position - source;
        float share = away.Length() > 1e-5f ? away.X / away.Length() : 0;
        float middle = BattleModel.FieldCentre.X;
        Object.Position =
            position with { X = Math.Clamp(position.X + share * distance, middle - PushLimit, middle + PushLimit) };
    }
}

namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>How the soldier of a station attacks.</summary>
public abstract class SoldierAttackAnimation : Component
{
    public abstract void SetSpeed(float speed);

    public abstract void Attack(SceneObject target, Action OnHit, Action? onComplete);
}

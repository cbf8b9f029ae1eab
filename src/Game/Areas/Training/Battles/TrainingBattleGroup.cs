namespace Kelvory.Game.Areas.Training.Battles;

/// <summary>One side of a mock fight.</summary>
/// <param name="context">Where its roles are created.</param>
public sealed class TrainingBattleGroup(SceneObject context)
{
    /// <summary>In the order in which they were added.</summary>
    public List<TrainingBattleRole> roles { get; } = [];

    /// <summary>Makes a role fall, and removes it a second later.</summary>
    public static void Bury(TrainingBattleRole role)
    {
        role.Death();
        TimelineTool.DelayRun(1, () => Pool.Recycle(role)).SetId(role);
    }

    public TrainingBattleRole CreateRole(TrainingBattleRole template, Vector2 pos)
    {
        var role = Pool.Fetch(template, context);
        role.Object.Active = false;
        (role.hp, role.Object.Position) = (template.hp, pos);
        role.Object.Active = true;
        roles.Add(role);
        return role;
    }

    public void Remove(TrainingBattleRole role) => roles.Remove(role);

    /// <summary>True if this blow felled the target, which then leaves the group.</summary>
    public bool TakeDamage(int damage, TrainingBattleRole target)
    {
        if (target.hp <= 0 || (target.hp -= damage) > 0)
            return false;
        Remove(target);
        Bury(target);
        return true;
    }

    /// <summary>The nearest role that is closer than the distance; of two, the earlier.</summary>
    public TrainingBattleRole? FindEnemy(Vector2 from, float maxDis, Func<TrainingBattleRole, bool>? validFunc = null)
    {
        TrainingBattleRole? nearest = null;
        foreach (var role in roles)
        {
            float distance = Vector2.Distance(from, role.Object.Position);
            if (distance < maxDis && validFunc?.Invoke(role) != false)
                (nearest, maxDis) = (role, distance);
        }

        return nearest;
    }

    public List<TrainingBattleRole> FindRandomEnemy(Vector2 from, float maxDis, int count) =>
        RandomUtil.RandomCount(roles.FindAll(role => Vector2.Distance(from, role.Object.Position) < maxDis), count);
}

using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Rules;

/// <summary>Chooses whom a unit attacks and whom a skill aims at.</summary>
internal static class Targeting
{
    /// <summary>Of opponents equally near, the first in the list.</summary>
    public static Fighter_data? NearestOpponent(Fighter_data seeker, List<Fighter_data> units)
    {
        Fighter_data? nearest = null;
        var position = seeker.GetPos();
        foreach (var unit in units)
        {
            if (unit.isEnemy == seeker.isEnemy || !unit.CheckSelfAlive())
                continue;
            unit.t_dis = Vector2.Distance(position, unit.GetPos());
            if (nearest == null || unit.t_dis < nearest.t_dis)
                nearest = unit;
        }

        return nearest;
    }

    /// <summary>On a tie, "nearest" and "lowest" take the first in the list, the other two the last.</summary>
    public static Fighter_data? ForSkill(Fighter_data caster, BattleSkillScriptObject skill, List<Fighter_data> units)
    {
        var candidates = units.FindAll(unit => !unit.isDead && (unit.isEnemy == caster.isEnemy) == skill.友方目标);
        foreach (var unit in candidates)
            unit.t_dis = Vector2.Distance(caster.GetPos(), unit.GetPos());
        if (skill.优先经理 && candidates.Exists(unit => unit.isHero))
            candidates.RemoveAll(unit => !unit.isHero);
        return skill.目标优先级 switch
        {
            E_selectTargetSubType.距离最近 => candidates.MinBy(unit => unit.t_dis),
            E_selectTargetSubType.距离最远 => candidates.OrderBy(unit => unit.t_dis).LastOrDefault(),
            E_selectTargetSubType.生命百分比最低 => candidates.MinBy(unit => unit.LifeShare),
            E_selectTargetSubType.生命百分比最高 => candidates.OrderBy(unit => unit.LifeShare).LastOrDefault(),
            _ => throw new ArgumentOutOfRangeException(nameof(skill), skill.目标优先级, "未定义的目标优先级"),
        };
    }
}

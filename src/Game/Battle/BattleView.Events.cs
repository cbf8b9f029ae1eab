using Kelvory.Game.Battle.Fighters;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle;

// What the battle window listens to.
public sealed partial class BattleView
{
    /// <summary>One side has no life left. Sent through <c>GameApp</c>; the other events travel on the bus.</summary>
    public sealed class Event_battleEnd
    {
        public bool isWin;
    }

    /// <summary>The tutorial lets the fight go on.</summary>
    public sealed class Event_guide_end_resume_fight : BaseEvent;

    /// <summary>A time stop begins: all but its caster grow dark.</summary>
    public sealed class Event_flushShootTimeMask : BaseEvent;

    /// <summary>A normal attack lands.</summary>
    public sealed class Event_battle_target_hit : BaseEvent
    {
        /// <summary>The hit belongs to the boat show.</summary>
        public bool is_idle_model;

        /// <summary>The attacker is a hero.</summary>
        public bool fire_by_instructor;

        /// <summary>The target.</summary>
        public Fighter_data? hitData;

        /// <summary>With the critical hit rolled already.</summary>
        public int dam;

        public bool isCir;

        /// <summary>The diameter of the area around the target.</summary>
        public int range;

        /// <summary>The most units that it hits.</summary>
        public int limit;

        public int hitBack;

        /// <summary>The attacker's position.</summary>
        public Vector2 start_pos;
    }

    /// <summary>What the hits of close and of ranged skills have in common.</summary>
    public abstract class SkillHitEvent : BaseEvent
    {
        /// <summary>The caster's target. Only a hit on a single target needs one.</summary>
        public Fighter_data? hitData;

        /// <summary>Before the critical roll, which is made for each victim.</summary>
        public int dam;

        /// <summary>The caster's side.</summary>
        public bool isEnemy;

        /// <summary>The side that is hit.</summary>
        public bool targetIsEnemy;

        /// <summary>The hit box, in canvas units.</summary>
        public Rect range;

        /// <summary>The most units that it hits.</summary>
        public int limit;

        public float hitBack;

        /// <summary>The position that the hit strikes from.</summary>
        public Vector2 start_pos;

        public E_hit_effect hitType;
        public E_buff buff;
        public float buffTime;
    }

    /// <summary>One hit of a close skill lands.</summary>
    public sealed class Event_battle_skill_hit : SkillHitEvent
    {
        public int hitIndex;
        public E_rangeOffsetType rangeType;
    }

    /// <summary>One hit of a ranged skill lands.</summary>
    public sealed class Event_battle_skill_long_hit : SkillHitEvent
    {
        /// <summary>The blasts are mirrored.</summary>
        public bool needTurn;
    }

    /// <summary>A hero of the player fires his skill: its icon pops up over him.</summary>
    public sealed class Event_battle_show_skill_fire_icon : BaseEvent
    {
        public int skillId;
        public Vector2 pos;
    }
}

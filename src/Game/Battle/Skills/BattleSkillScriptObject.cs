namespace Kelvory.Game.Battle.Skills;

/// <summary>The design record of one skill: its target, look, hit box, hits, buff and time stop.</summary>
public sealed class BattleSkillScriptObject
{
    /// <summary>The caster does not walk up to its target first.</summary>
    public bool 近战无需距离;

    /// <summary>The skill aims at the caster's own side.</summary>
    public bool 友方目标;

    /// <summary>Heroes are chosen before soldiers.</summary>
    public bool 优先经理;

    /// <summary>The order in which targets are chosen.</summary>
    public E_selectTargetSubType 目标优先级;

    /// <summary>How the effect of a ranged skill reaches its target.</summary>
    public E_fireStater 特效出现点;

    /// <summary>Flight speed in metres per second.</summary>
    public int 飞行速度;

    /// <summary>The projectile bursts on landing.</summary>
    public bool 子弹落地爆炸效果;

    /// <summary>The projectile follows a living target. Kept in the record; nothing reads it.</summary>
    public bool 子弹追踪活目标;

    /// <summary>Where the hit box lies.</summary>
    public E_rangeOffsetType 碰撞区域模式;

    /// <summary>Factors for the width and height of the hit box.</summary>
    public Vector2 碰撞区域;

    /// <summary>Upward shift of the hit box in metres.</summary>
    public float 碰撞区域y偏移;

    /// <summary>Playing speed of the skill's animation.</summary>
    public float 动作速率 = 1;

    /// <summary>Length of the skill's animation in seconds, at speed 1.</summary>
    public float 动作总时间;

    /// <summary>The hits of a close skill: "factor_0|factor_0|...", one for each hit cue of the animation.</summary>
    public string 伤害序列 = "";

    /// <summary>Length of a ranged skill's hit timeline in seconds.</summary>
    public float 远程动画时间;

    /// <summary>The hits of a ranged skill: "moment_factor|...". "0_0" strikes at once, without a flight.</summary>
    public string 远程伤害序列 = "";

    /// <summary>Knock-back in metres.</summary>
    public float 击退;

    /// <summary>The blast shown on each victim.</summary>
    public E_hit_effect 命中效果;

    /// <summary>The blast is mirrored when the projectile flies to the left.</summary>
    public bool 效果带方向;

    public E_buff BUFF;

    /// <summary>Duration of the buff in seconds.</summary>
    public float BUFF_时间;

    /// <summary>Shortest time stop in seconds.</summary>
    public float 最小时停 = .5f;

    /// <summary>Longest time stop in seconds.</summary>
    public float 最大时停 = 1.5f;

    public int skillId;

    /// <summary>The name of the figure that shows the effect.</summary>
    public string 动画预制件 = "";

    /// <summary>Nearest, farthest, lowest share of life, highest share of life.</summary>
    public enum E_selectTargetSubType
    {
        距离最近 = 1,
        距离最远 = 2,
        生命百分比最低 = 3,
        生命百分比最高 = 4,
    }

    /// <summary>At the caster, flying to the target, appearing on the target.</summary>
    public enum E_fireStater
    {
        自身,
        自身飞向目标,
        隐藏自身飞向目标,
    }

    /// <summary>Centred on the effect, reaching forward from it, reaching forward for one victim only.</summary>
    public enum E_rangeOffsetType
    {
        中轴 = 1,
        左对齐 = 2,
        左对齐范围单筛 = 3,
    }

    /// <summary>The plain blast, those of six heroes, and the explosion of monsters.</summary>
    public enum E_hit_effect
    {
        普通 = 1,
        牛仔火星 = 3,
        Orlunde = 4,
        机器人 = 5,
        Caspery = 6,
        Noctarn = 7,
        圣骑士 = 8,
        敌人_爆炸 = 9,
    }

    /// <summary>Speed-up, stun, attack cut.</summary>
    public enum E_buff
    {
        none,
        加速,
        眩晕,
        减攻,
    }
}

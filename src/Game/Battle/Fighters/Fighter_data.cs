using Kelvory.Game.Battle.Displays;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Fighters;

/// <summary>The state of one unit on a battlefield. All damage and healing goes through <see cref="BeHit"/>.</summary>
public sealed class Fighter_data
{
    // The values of BattleAttackData.Type.
    public const int MeleeAttack = 1;
    public const int RangedAttack = 2;

    /// <summary>The hero whose skill the tutorial shows.</summary>
    private const int TutorialManager = 1;

    public int monsterId;
    public int IsBoss;
    public int life;
    public int maxLife;
    public bool isEnemy;

    /// <summary>The unit's scene object. It serves another unit once this one has gone back to its pool.</summary>
    public SceneObject fighter = null!;

    public Fighter_data? attackTarget;

    /// <summary>A row of BattleAttackData.</summary>
    public int attackId;

    /// <summary>0 for no skill.</summary>
    public int skillId;

    /// <summary>The damage factor of the skill at its level.</summary>
    public float skillDamRadio;

    public E_skillStatus skillStatus = E_skillStatus.notHappen;

    /// <summary>Seconds of charge that the next cast needs.</summary>
    public float skillTotalTime;

    /// <summary>Seconds of charge that each cast after the first needs.</summary>
    public float skillCdTime;

    /// <summary>Seconds of charge gathered.</summary>
    public float skillTime;

    /// <summary>The unit belongs to the boat show.</summary>
    public bool isIdle;

    public int atk;

    /// <summary>Seconds from one attack to the next.</summary>
    public float atkCD;

    /// <summary>Walking speed in units a second.</summary>
    public float speed;

    /// <summary>The share by which a buff speeds the attacks up.</summary>
    public float buff_add_speed;

    public float size;

    /// <summary>The distance to whoever last looked for a target.</summary>
    public float t_dis;

    public bool isDead;

    /// <summary>The unit is stunned.</summary>
    public bool inFaint;

    /// <summary>The share by which a buff cuts the attack.</summary>
    public float buff_cutAttack;

    /// <summary>The player has asked for the skill by a tap.</summary>
    public bool hand_use_skill;

    /// <summary>Metres that the unit's bulk adds to attack distances.</summary>
    public float bigOffset;

    /// <summary>The unit has its life bar.</summary>
    public bool haveBeHit;

    static Fighter_data() => Loop.Restarted += static () => S_Guide_no_hurt = false;

    public enum E_skillStatus
    {
        notHappen = 1,
        running = 2,
        end = 3,
    }

    /// <summary>While the tutorial sets this, nobody is hit.</summary>
    public static bool S_Guide_no_hurt { get; set; }

    /// <summary>A hero of either side or a single monster, as opposed to a soldier.</summary>
    public bool isHero { get; private set; }

    public float LifeShare => maxLife > 0 ? (float)life / maxLife : 1;

    public bool IsSkillCharged => skillId != 0 && skillTime >= skillTotalTime;

    /// <summary>The row of the unit's normal attack.</summary>
    public BattleAttackData Attack => Tables.BattleAttackDataByID[attackId];

    public bool IsRanged => Attack.Type == RangedAttack;

    /// <summary>Whether the target is alive and on the other side. A friendly skill aims at the own.</summary>
    public bool HasOpponent => attackTarget is { isDead: false } && attackTarget.isEnemy != isEnemy;

    public Fighter_control Control => field ??= fighter.Get<Fighter_control>()!;

    private static Table Tables => TableManager.It.table;

    public void init(int _monsterId, int _isBoss, int _curlife, int _life, int _atk, float _atkCD, float _speed,
        bool _isEnemy, SceneObject _fighter, int _attackId, float _bigOffset)
    {
        (monsterId, IsBoss, isEnemy, fighter) = (_monsterId, _isBoss, _isEnemy, _fighter);
        (life, maxLife, haveBeHit) = (_curlife, _life, false);
        (atk, atkCD, attackId, speed, bigOffset) = (_atk, _atkCD, _attackId, _speed, _bigOffset);
    }

    /// <summary>For the player's units. A hero takes the skill of his fight record.</summary>
    public void SetHero(bool _isHero)
    {
        isHero = _isHero;
        if (!isHero || isEnemy
            || GameApp.GetSystem<FightSystem>().GetInstructorByMonsterID(monsterId) is not { } record)
            return;
        if (FindManagerSkill(record.skillId, record.skillLevel) is not { } row)
        {
            Log.Error($"经理数据技能异常{monsterId} {record.skillId}");
            return;
        }

        bool isShownOff = monsterId == TutorialManager && GameApp.GetSystem<GuideSystem>()._guideShow;
        Learn(row.SkillID, isShownOff ? 1 : row.InitialCD, row.CD, row.DamageCoefficient);
    }

    /// <summary>For enemies. A hero takes the skill of its model.</summary>
    public void SetEnemyHero(bool _isHero, int skillLevel)
    {
        isHero = _isHero;
        if (!isHero || !isEnemy || skillLevel < 1)
            return;
        int id = Tables.BattleModelDataByID[Tables.MonsterDataByID[monsterId].Model].Skill;
        if (id == 0)
            return;
        if (Tables.BattleMonsterSkillData.Find(row => row.SkillID == id && row.Level == skillLevel) is { } own)
            Learn(id, own.InitialCD, own.CD, own.DamageCoefficient);
        else if (FindManagerSkill(id, skillLevel) is { } borrowed)
            Learn(id, borrowed.InitialCD, borrowed.CD, borrowed.DamageCoefficient);
        else
            Log.Error($"【怪物英雄技能双表未取到】{id}    {skillLevel}");
    }

    /// <summary>The attack after any cut by a buff.</summary>
    public int GetAtk() => (int)((1 - buff_cutAttack) * atk);

    /// <summary>The position within the layer that all units share.</summary>
    public Vector2 GetPos() => fighter.LocalPosition;

    public bool CheckTargetAlive() => attackTarget is { isDead: false };

    public bool CheckSelfAlive() => life > 0 && !isDead;

    public void AddSkillTime(float time)
    {
        if (skillId != 0)
            skillTime += time;
    }

    /// <summary>Takes damage, or heals by a negative one. Only hits of heroes and skills show a number.</summary>
    public void BeHit(E_buff buff, float buffTime, bool isCir, int in_dam, bool fireFromInstructor, bool beSkillHit,
        E_hit_effect hitEffect, bool hitEffectNeedTurn)
    {
        if (S_Guide_no_hurt || isDead)
            return;
        life = (int)Math.Clamp((long)life - in_dam, 0, maxLife);
        if (life > 0 && !isIdle && IsBoss != 1)
            ShowLifeBar();
        if (in_dam is >= 2 or < 0 && (fireFromInstructor || beSkillHit) && (isHero || hitEffect != E_hit_effect.圣骑士))
        {
            Control.ShowBeHitEffect(hitEffect, hitEffectNeedTurn, 0);
            EventManager.instance.Raise(new Event_battle_show_hit_dam
            {
                dam = in_dam,
                pos = fighter.Position,
                top = Control.Look.Top.Y,
                hitsHero = isHero,
                isSkill = beSkillHit,
                isHero = fireFromInstructor,
                isCir = isCir,
                isEnemy = isEnemy,
            });
        }

        if (buff != E_buff.none)
            Control.AddBuff(buff, buffTime);
        if (life < 1)
            Control.ShowBeKill();
    }

    /// <summary>A hit without buff or special effect, as normal attacks deal it.</summary>
    public void BeHitPlainly(int damage, bool isCritical = false, bool byHero = false) =>
        BeHit(E_buff.none, 0, isCritical, damage, byHero, false, E_hit_effect.普通, false);

    /// <summary>Is pushed away from a position, by up to so many units.</summary>
    public void BeHitBack(float hitBack, Vector2 pos)
    {
        if (hitBack != 0 && !isDead)
            Control.ShowBeHitBack(hitBack, pos);
    }

    /// <summary>Gives the unit its life bar, once. A soldier gets none while he is unhurt.</summary>
    public void ShowLifeBar()
    {
        if (haveBeHit || (!isHero && life == maxLife))
            return;
        haveBeHit = true;
        BattleSoldierLifeBar.Spawn().bindFighter(fighter, isHero);
    }

    private static InstructorSkillData? FindManagerSkill(int id, int level) =>
        Tables.InstructorSkillData.Find(row => row.SkillID == id && row.Level == level);

    private void Learn(int id, float firstCharge, float laterCharges, float damageFactor) =>
        (skillId, skillTotalTime, skillCdTime, skillDamRadio) = (id, firstCharge, laterCharges, damageFactor);
}

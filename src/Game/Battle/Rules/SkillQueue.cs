using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Rules;

/// <summary>
/// The units whose skills are charged, and the lock that lets only one of the player's skills run at a time. In battles
/// with time stops, the field stands still while the lock is held.
/// </summary>
internal sealed class SkillQueue
{
    /// <summary>The event that turns a unit's behaviour tree to its skill.</summary>
    public const string SkillFire = "SkillFire";

    private const float Rounding = 1e-4f;

    private readonly List<Fighter_control> _waitSkillFighters = [];

    /// <summary>Ends with the lock that it was started for; null while no timer runs.</summary>
    private Life? timer;

    /// <summary>The unit that holds the lock.</summary>
    public Fighter_control? Holder { get; private set; }

    public bool Contains(Fighter_control fighter) => _waitSkillFighters.Contains(fighter);

    public void Add(Fighter_control fighter)
    {
        if (!Contains(fighter))
            _waitSkillFighters.Add(fighter);
    }

    public bool Remove(Fighter_control fighter) => _waitSkillFighters.Remove(fighter);

    /// <summary>Reminds the tree of every waiting unit of its skill. Called once a frame.</summary>
    public void CallWaiting()
    {
        _waitSkillFighters.RemoveAll(static fighter => !fighter.CheckAlive());
        foreach (var fighter in _waitSkillFighters)
            fighter.Tree.Send(SkillFire);
    }

    public bool TryLock(Fighter_control fighter)
    {
        if (Holder != null || GameSpeed.Paused || !Remove(fighter))
            return false;
        Holder = fighter;
        return true;
    }

    public void StartTimer(Fighter_control fighter, BattleSkillScriptObject skill)
    {
        if (fighter == Holder && timer == null)
            RunTimer(skill, timer = new Life()).Forget();
    }

    /// <summary>Frees the lock if this unit holds it, unless a running timer will.</summary>
    public void Release(Fighter_control fighter)
    {
        if (fighter == Holder && timer == null)
            Unlock();
    }

    public void Clear()
    {
        _waitSkillFighters.Clear();
        Unlock();
    }

    /// <summary>Waits out seconds of a time stop. They pass at the battle's speed, and not in a pause.</summary>
    private static async Task Hold(float seconds, Life life)
    {
        for (float left = seconds; left > Rounding;)
        {
            await Wait.Frame(life);
            if (!GameSpeed.Paused)
                left -= Clocks.RealFrameTime * BattleModel.s_fight_speed;
        }
    }

    private async Task RunTimer(BattleSkillScriptObject skill, Life life)
    {
        await Hold(skill.最小时停, life);
        // Skills that the player has tapped one after the other get more time each.
        if (!GameApp.GetModel<SaveModel>().battle_skill_auto && _waitSkillFighters.Count > 0)
        {
            if (skill.最大时停 < skill.最小时停)
                Log.Error($"【错误，技能{skill.skillId}最大时停小于最小时停】");
            else
                await Hold(skill.最大时停 - skill.最小时停, life);
        }

        Unlock();
    }

    private void Unlock()
    {
        timer?.End();
        (Holder, timer) = (null, null);
    }
}

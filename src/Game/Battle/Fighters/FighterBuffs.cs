/*
 * Keeps one entry for each buff type, so a type never runs twice on the same unit. Add starts or
 * renews an entry, Advance counts the times down and ends what has run out, and Clear drops all
 * entries at once. SetEffect turns a type into values on the unit's data, which must exist before
 * a buff is added.
 */
using Kelvory.Game.Battle.Displays;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Fighters;

/// <summary>The buffs that lie on one unit: their effects and their times.</summary>
internal sealed class FighterBuffs(Fighter_control unit)
{
    private const float AttackCut = .25f;

    public Dictionary<E_buff, Fighter_control.class_buff> Running { get; } = [];

    /// <summary>Starts a buff. One that runs already begins its time anew, unless more than that is left.</summary>
    public void Add(E_buff type, float seconds)
    {
        if (type == E_buff.none || !Enum.IsDefined(type))
        {
            Log.Error($"BUFF不存在  {type}");
            return;
        }

        if (!Running.TryGetValue(type, out var buff))
        {
            Running[type] = buff = new Fighter_control.class_buff { type = type };
            Battle_buff.Show(type, unit);
        }

        // With 3 seconds left, a new 5 sets both times to 5, while a new 2 changes neither.
        if (seconds >= buff.cur_time)
            buff.max_time = buff.cur_time = seconds;
        SetEffect(type, on: true);
    }

    public void Advance(float seconds)
    {
        // A dictionary allows removals while it is enumerated.
        foreach (var (type, buff) in Running)
        {
            buff.cur_time -= seconds;
            // A buff whose time reaches exactly 0 ends in this step.
            if (buff.cur_time > 0)
                continue;
            Running.Remove(type);
            SetEffect(type, on: false);
            Battle_buff.HideAll(unit, type);
        }
    }

    public void Clear()
    {
        foreach (var type in Running.Keys)
            Battle_buff.HideAll(unit, type);
        Running.Clear();
    }

    private void SetEffect(E_buff type, bool on)
    {
        var data = unit.data!;
        switch (type)
        {
            // The value is assigned, not added, so renewals do not pile up. It comes from the
            // buffed unit's own skillDamRadio, read again at each Add.
            case E_buff.加速:
                data.buff_add_speed = on ? data.skillDamRadio : 0;
                break;
            case E_buff.减攻:
                data.buff_cutAttack = on ? AttackCut : 0;
                break;
            case E_buff.眩晕:
                data.inFaint = on;
                if (on)
                    unit.Play(FighterMotions.Idle, loop: true);
                break;
        }
    }
}

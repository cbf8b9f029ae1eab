/*
 * Turns battle events into sounds. The static methods choose a sound name and a level from the
 * bullet, the figure's skeleton, the buff or the hit effect. Shots, hits, casts and falls then go
 * through the private Play on the shared instance, which drops a sound that was played a moment
 * ago. Music and the opening sounds skip that check.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell.Audio;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Hits;

/// <summary>What a battle sounds like. Heroes are heard above their soldiers, and a crowd does not add up.</summary>
public sealed class BattleSounds : SingleTon<BattleSounds>
{
    private const string BossMusic = "战斗bgm_boss";
    private const float SoldierLevel = .4f;
    private const float HeroLevel = .8f;

    /// <summary>Real seconds within which one sound is not played again.</summary>
    private const double LeastGap = .11;

    /// <summary>
    /// Keyed by sound name alone, so heroes and soldiers share one entry: a soldier's hit can
    /// silence a hero's hit of the same name that follows at once.
    /// </summary>
    private readonly Dictionary<string, double> lastPlayed = [];

    public static void PlayMusic(Battle_map_data battle)
    {
        if (battle.HasBoss)
            Music.Play(BossMusic);
        else
            audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.battle);
    }

    public static void Start(Battle_map_data battle)
    {
        Sounds.Play("battle_start");
        if (battle.HasBoss)
            Sounds.Play("boss_roar", delay: 1);
    }

    /// <summary>
    /// A bullet id without its own case sounds like an arrow.
    /// </summary>
    public static void Shot(int bulletId) => It.Play(SoundsOf(bulletId).Shot, SoldierLevel);

    /// <summary>The hit of a normal attack. The boat show is silent.</summary>
    public static void Hit(Fighter_data attacker, Fighter_data target)
    {
        if (attacker.isIdle)
            return;
        // The order matters: a ranged attacker sounds by his bullet whatever he hits, the shield
        // is heard only when a soldier strikes one of the two named figures, and a hero keeps his
        // own weapon's sound even then.
        string sound = attacker.IsRanged ? SoundsOf(attacker.Attack.BulletID).Hit
            : !attacker.isHero && target.Control.skeleton.Skeleton is "fight_ds" or "fight_xd_ds" ? "shield_block"
            : WeaponOf(attacker.Control.skeleton.Skeleton);
        It.Play(sound, attacker.isHero ? HeroLevel : SoldierLevel);
    }

    /// <summary>The hit of a skill, where its blast has a sound.</summary>
    public static void SkillHit(int damage, E_buff buff, E_hit_effect effect)
    {
        // The stun is played as well as the sound chosen below, and as the names differ neither
        // holds back the other.
        if (buff == E_buff.眩晕)
            It.Play("stun", HeroLevel);
        // Negative damage or the 加速 buff decides first, so the blast effect is then ignored.
        It.Play(damage < 0 || buff == E_buff.加速 ? "heal" : effect switch
        {
            E_hit_effect.普通 => "hit_club",
            E_hit_effect.牛仔火星 => "gun_shot",
            E_hit_effect.机器人 or E_hit_effect.敌人_爆炸 => "explosion",
            E_hit_effect.Caspery => "thunder",
            _ => "magic_hit",
        }, HeroLevel);
    }

    public static void Cast() => It.Play("skill_cast", 1);

    public static void Fall(Fighter_data unit)
    {
        if (!unit.isIdle)
            It.Play(unit.IsBoss == 1 ? "boss_roar" : "unit_fall", unit.isHero ? HeroLevel : SoldierLevel);
    }

    // The bullets: 1 to 3 arrows and bolts, 4 and 10 guns, 5 clock, 6 javelin, 7 lightning, 8 stone, 9 orb, 11 fire.
    private static (string Shot, string Hit) SoundsOf(int bulletId) => bulletId switch
    {
        4 or 10 => ("gun_shot", "arrow_hit"),
        6 => ("throw", "hit_spear"),
        8 => ("throw", "hit_club"),
        5 or 7 or 9 or 11 => ("magic_shot", "magic_hit"),
        _ => ("arrow_shoot", "arrow_hit"),
    };

    /// <summary>
    /// Exact names are tried before the ending, so only an unlisted figure ending in "_boss" gets
    /// the club by that rule; the rest get the sword.
    /// </summary>
    private static string WeaponOf(string figure) => figure switch
    {
        "enemy_baozi" or "fight_lang" or "fight_yezhu" or "shilaimu" => "hit_claw",
        "gebulin_cm" or "shouren_cm" or "instructor_9" => "hit_spear",
        "fight_mengma" or "shijuren" or "fight_ds" or "fight_xd_ds" => "hit_club",
        _ => figure.EndsWith("_boss", StringComparison.Ordinal) ? "hit_club" : "hit_sword",
    };

    private void Play(string sound, float level)
    {
        // A dropped sound does not renew its time. After a hit at 10.00, one at 10.05 is dropped
        // and one at 10.12 is heard, so steady fire still sounds at intervals.
        if (lastPlayed.TryGetValue(sound, out double last) && Clocks.RealNow - last < LeastGap)
            return;
        lastPlayed[sound] = Clocks.RealNow;
        Sounds.Play(sound, level: level);
    }
}

using Kelvory.Engine.Animation;

namespace Kelvory.Game.Battle.Fighters;

/// <summary>The names of the animations and cues that a fighter's figure has.</summary>
public static class FighterMotions
{
    public const string Idle = "Idle";
    public const string Walk = "Walk";
    public const string Attack = "Attack";
    public const string Skill = "Attack_Skill";
    public const string Dead = "Dead";

    /// <summary>The cue at which a hero's normal attack strikes.</summary>
    public const string Blow = "Atk";

    /// <summary>Followed by a number from 0, the cue of each hit of a skill.</summary>
    public const string SkillHit = "Hit";

    /// <summary>Replaces <see cref="Attack"/> in battles, where a figure has it.</summary>
    private const string AttackInBattle = "Attack_BattleField";

    public static string AttackOf(Figure figure) => figure.HasAnimation(AttackInBattle) ? AttackInBattle : Attack;
}

namespace Kelvory.Game.Battle.Skills;

/// <summary>What a skill does in a battle.</summary>
public sealed class BattleSkillScriptObject
{
    /// <summary>The state in which a skill leaves those that it hits.</summary>
    public enum E_buff
    {
        none,
        加速,
        眩晕,
        减攻,
    }
}

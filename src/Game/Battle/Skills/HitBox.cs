using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Skills;

/// <summary>The area in which a skill hits.</summary>
public static class HitBox
{
    /// <summary>The width and height that a record's factors scale.</summary>
    private const float BaseSize = 100;

    /// <summary>The box, in canvas units, of a skill that strikes at this position.</summary>
    public static Rect Of(BattleSkillScriptObject skill, Vector2 position, bool faceRight)
    {
        var size = skill.碰撞区域 * BaseSize;
        float forward = skill.碰撞区域模式 is E_rangeOffsetType.左对齐 or E_rangeOffsetType.左对齐范围单筛 ? size.X / 2 : 0;
        var offset = new Vector2(faceRight ? forward : -forward, skill.碰撞区域y偏移 * BattleModel.s_pix_per_m);
        return Rect.Around(position + offset, size);
    }
}

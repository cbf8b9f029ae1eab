using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Skills.Shows;

/// <summary>The icon of a skill, which pops up over the hero who fires it. It runs on real time.</summary>
public sealed class Battle_skill_fire_icon : Component
{
    private const float Height = 135, StartScale = .2f;
    private const float GrowSeconds = .4f, HoldSeconds = .2f;

    public Image Icon = null!;

    public void Init(int skillId, Vector2 pos)
    {
        Icon.Sprite = SkillLooks.IconOf(skillId);
        if (Icon.Sprite == null)
        {
            Despawn();
            return;
        }

        Object.Parent = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.effect);
        // It is larger than a number, and must not cover the next hero either.
        var shift = new Vector2(2 * FieldZoom.AsideOf(pos, isEnemy: false), Height);
        (Object.Position, Object.LocalScale) = (pos + shift, new(StartScale));
        Object.Sequence().OnRealTime().Speed(BattleModel.s_fight_speed)
            .Append(Object.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack))
            .Interval(HoldSeconds)
            .Append(Object.ScaleTo(0, GrowSeconds).Ease(Ease.InBack))
            .OnComplete(Despawn);
        EventManager.instance.AddListener<Event_battle_spawnAll>(_ => Despawn(), Use);
    }

    private void Despawn() => GameApp.GetUtility<PoolUtility>().Despawner(this);
}

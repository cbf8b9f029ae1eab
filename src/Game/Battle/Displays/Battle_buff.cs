using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Displays;

/// <summary>The mark on a fighter while a buff lies on him. The fighter hides it when the buff runs out.</summary>
public sealed class Battle_buff : Component, IPooled
{
    /// <summary>The stun's stars are drawn this far over their own position.</summary>
    private const float StarsHeight = 66;

    /// <summary>The mark of a speed-up.</summary>
    public SceneObject jiasu = null!;

    /// <summary>The mark of a stun.</summary>
    public SceneObject faint = null!;

    public E_buff Type { get; private set; }

    public static void Show(E_buff type, Fighter_control fighter) => GameApp.GetUtility<PoolUtility>()
        .Spawner(E_Pool.battle_skill_buff, fighter.Look.Marks).Get<Battle_buff>()!.SetDespawnedTime(type, fighter);

    public static void HideAll(Fighter_control fighter, E_buff type) =>
        fighter.Look.Marks.AllBelow<Battle_buff>().FindAll(mark => mark.Type == type).ForEach(mark => mark.Hide());

    /// <summary>Shows the mark of a buff. An attack cut has none but its icon on the life bar.</summary>
    public void SetDespawnedTime(E_buff type, Fighter_control fightControl)
    {
        Type = type;
        jiasu.Active = type == E_buff.加速;
        faint.Active = type == E_buff.眩晕;
        faint.Position = fightControl.Look.Top - new Vector2(0, StarsHeight * Object.WorldScale.Y);
        if (type is not (E_buff.加速 or E_buff.眩晕 or E_buff.减攻))
            Log.Error($"BUFF不存在  {type}");
    }

    public void Hide() => GameApp.GetUtility<PoolUtility>().Despawner(this);

    public void OnSpawned() => jiasu.Active = faint.Active = false;

    public void OnDespawned() => Object.LocalScale = Vector2.One;
}

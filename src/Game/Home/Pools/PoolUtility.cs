namespace Kelvory.Game.Home.Pools;

/// <summary>Pools the objects that are needed many times a second: bubbles, icons, arrows, fighters.</summary>
public sealed class PoolUtility
{
    private readonly Dictionary<E_Pool, string> _dic = Enum.GetValues<E_Pool>().ToDictionary(one => one, TemplateName);
    private readonly NamedPool _pool_ui = new("pool_ui");
    private readonly NamedPool _pool_battle = new("pool_battle", "Battle/Fighter");

    /// <summary>The name of the template, which its instances have too.</summary>
    public static string TemplateName(E_Pool value) => value switch
    {
        E_Pool.persontalk => "PersonTalkContent",
        E_Pool.battle_damageTxt => "Battle_dam_txt",
        E_Pool.battle_arrow => "Battle_arrow",
        E_Pool.battle_soldierLifeBar => "BattleSoldierLifeBar",
        E_Pool.battle_boss_long => "Battle_boss_long",
        E_Pool.award_icon => "UI_award_icon",
        E_Pool.battle_boom => "Battle_boom",
        E_Pool.battle_skill_effect => "Battle_skill_effect",
        E_Pool.battle_skill_fire_icon => "Battle_skill_fire_icon",
        E_Pool.battle_skill_buff => "Battle_buff",
        E_Pool.PB_work_circle => "PB_work_circle",
        E_Pool.enemy_baozi => "enemy_baozi",
        E_Pool.fight_zs => "soldier_zhanshi",
        E_Pool.fight_ss => "soldier_sheshou",
        E_Pool.fight_ds => "soldier_dun",
        E_Pool.fight_yezhu => "enemy_yezhu",
        E_Pool.fight_lang => "enemy_lang",
        E_Pool.fight_mengma => "enemy_mengma",
        E_Pool.fight_xd_zs => "soldier_xd_zs",
        E_Pool.fight_xd_ss => "soldier_xd_ss",
        E_Pool.fight_xd_ds => "soldier_xd_ds",
        >= E_Pool.instructor_1 and <= E_Pool.instructor_18 => $"soldier_{value}",
        _ => $"enemy_{value}",
    };

    /// <summary>An active instance below the parent; without one it is a root of the scene.</summary>
    public SceneObject Spawner(E_Pool poolObjectame, SceneObject? parent = null) =>
        (poolObjectame >= E_Pool.persontalk ? _pool_ui : _pool_battle).Spawn(_dic[poolObjectame], parent);

    /// <summary>
    /// Returns an instance to its pool. One that is already back, was renamed or came from no pool is ignored.
    /// </summary>
    public void Despawner(IPlaced instance)
    {
        if (!_pool_battle.Despawn(instance.Object))
            _pool_ui.Despawn(instance.Object);
    }
}

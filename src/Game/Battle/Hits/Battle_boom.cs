using Kelvory.Engine.Animation;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Hits;

/// <summary>The blast on a unit that a hero or a skill has hit. It plays on in a time stop and in a pause.</summary>
public sealed class Battle_boom : Component
{
    private const float PlainSeconds = .5f;
    private const float SpecialSeconds = .7f;

    [Node(".")] private Figure boomEffect = null!;

    /// <summary>Plays the blast and goes back to the pool. Each kind has its own length, whatever the time.</summary>
    public void SetDespawnedTime(E_hit_effect type, float time) => Play(type).Forget();

    private static string? FigureOf(E_hit_effect type) => type switch
    {
        E_hit_effect.普通 => "normal",
        E_hit_effect.牛仔火星 => "niuzai_star",
        E_hit_effect.Orlunde => "orlunde",
        E_hit_effect.机器人 => "jiqiren",
        E_hit_effect.Caspery => "caspery",
        E_hit_effect.Noctarn => "noctarn",
        E_hit_effect.圣骑士 => "shengqishi",
        E_hit_effect.敌人_爆炸 => "monster_boom",
        _ => null,
    };

    private async Task Play(E_hit_effect type)
    {
        if (FigureOf(type) is { } figure)
        {
            boomEffect.Skeleton = figure;
            boomEffect.Play("Play", loop: false);
            await Wait.Seconds(type == E_hit_effect.普通 ? PlainSeconds : SpecialSeconds, Clock.Real, Use);
        }

        GameApp.GetUtility<PoolUtility>().Despawner(this);
    }
}

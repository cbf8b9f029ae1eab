using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle;

/// <summary>The state of the battle that is being prepared or fought. None of it is saved.</summary>
public sealed class BattleModel : GameModel
{
    /// <summary>The tables give distances in metres of this many units.</summary>
    public const int s_pix_per_m = 50;

    /// <summary>How many heroes the lists of the formation stage hold.</summary>
    public const int s_constructorMaxNum = 18;

    /// <summary>The most soldiers that one hero leads.</summary>
    public const int s_takeSoldierMax = 6;

    /// <summary>True while the fight runs.</summary>
    public bool battle_run;

    /// <summary>The enemy's boss; null if there is none.</summary>
    public Fighter_control? Bind_boss;

    /// <summary>After a won campaign stage the next one starts by itself.</summary>
    public bool autoNext;

    /// <summary>The victory panel has once switched <see cref="autoNext"/> on by itself.</summary>
    public bool autoNextOpen;

    /// <summary>The hero selected in the tower's list; -1 for none.</summary>
    public int tower_select_heroId = -1;

    static BattleModel() => Loop.Restarted += static () => (s_fight_speed, s_fight_pause) = (1, false);

    /// <summary>The middle of the battlefield, in canvas units.</summary>
    public static Vector2 FieldCentre => new(540, 960);

    /// <summary>How many times faster than usual the fighters act. It is not the time scale.</summary>
    public static float s_fight_speed { get; set; } = 1;

    /// <summary>The player or the tutorial holds the fight.</summary>
    public static bool s_fight_pause { get; set; }

    /// <summary>The present battle. It stays after its end, until the next one starts; null before the first.</summary>
    public Battle_map_data? currentBattleMapData { get; set; }

    /// <summary>The names and heads of both sides in an arena fight.</summary>
    public ArenaResultContent.ArenaResultContentData? ArenaData { get; private set; }

    /// <summary>The full life of all enemies together.</summary>
    public long enemyMaxTotalLife { get; set; }

    /// <summary>Ends when the battle stops or another one starts, and with it whatever waits for this battle.</summary>
    public Life Battle { get; private set; } = new();

    public bool IsTower => currentBattleMapData?.type == Battle_map_data.E_battleMapType.tower;

    public void SetData(Battle_map_data data)
    {
        Stop();
        (Bind_boss, enemyMaxTotalLife, currentBattleMapData, Battle) = (null, 0, data, new Life());
    }

    public void SetArenaData(ArenaResultContent.ArenaResultContentData data) => ArenaData = data;

    public void AddEnemyLife(int life) => enemyMaxTotalLife += life;

    public void BindBoss(Fighter_control fighter_Control) => Bind_boss = fighter_Control;

    /// <summary>Reports the result. Only the first report of a running fight counts.</summary>
    public void SetBattleEnd(bool isWin)
    {
        if (!battle_run)
            return;
        battle_run = false;
        GameApp.SendEvent(new BattleView.Event_battleEnd { isWin = isWin });
    }

    /// <summary>Ends the battle without a report.</summary>
    public void Stop()
    {
        battle_run = false;
        Battle.End();
    }
}

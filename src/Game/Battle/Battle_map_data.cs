using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Battle;

/// <summary>The description of one battle: its mode, title, background and enemies.</summary>
public sealed class Battle_map_data
{
    /// <summary>The background of arena fights.</summary>
    public const string ArenaBackground = "战斗场景_石器";

    /// <summary>The id of the row that the battle comes from; 0 in the arena.</summary>
    public int id;

    /// <summary>The title.</summary>
    public string levelDes = "";

    public string bgId = "";

    /// <summary>The enemy's power, as it is shown.</summary>
    public int power;

    /// <summary>The enemy formation, an entry for each slot; null if there is none.</summary>
    public List<FightSystem.fight_buzhen>? buzhen;

    public int enemySkillLevel;
    public float atkRate;
    public float hpRate;

    /// <summary>The chance that an enemy's hit is critical.</summary>
    public float enemyCir;

    public E_battleMapType type;
    public MapStageData? tempMapStageData;
    public Active_ChallegeLevel? tempChallegeData;
    public TowerData? tempTowerData;

    public enum E_battleMapType
    {
        /// <summary>A stronghold of the world map.</summary>
        judian = 0,

        /// <summary>A campaign stage.</summary>
        guanqia = 1,
        guanqia_boss = 2,
        challege_1 = 3,
        challege_2 = 4,

        /// <summary>Editing the arena defence: no enemies and no fight.</summary>
        arena_setDefenceZhenrong = 5,
        arena_fight = 6,
        tower = 7,
    }

    public bool IsChallenge => type is E_battleMapType.challege_1 or E_battleMapType.challege_2;

    public bool HasEnemies => buzhen?.Exists(slot => slot.type != FightSystem.fight_buzhen.E_buzhenType.empty) == true;

    public bool HasBoss => buzhen?.Exists(slot => slot.instructor.IsBoss == 1) == true;
}

using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>The share of life that each unit carries from one tower battle into the next.</summary>
/// <remarks>A unit is named by its hero's id, or an enemy's slot, and its index: -1 is the hero himself.</remarks>
internal static class TowerLife
{
    public const int Hero = -1;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>1 for a unit without a record.</summary>
    public static float Get(bool isEnemy, int number, int index) =>
        Side(isEnemy).GetValueOrDefault(Key(number, index), 1);

    public static void Set(bool isEnemy, int number, int index, float share)
    {
        Side(isEnemy)[Key(number, index)] = share;
        Save.RequestSave();
    }

    /// <summary>Gives a hero and his soldiers their full life back.</summary>
    public static void Restore(int managerId)
    {
        for (int index = Hero; index < BattleModel.s_takeSoldierMax; index++)
            Save.towerLifeDictionary_self.Remove(Key(managerId, index));
        Save.RequestSave();
    }

    private static Dictionary<int, float> Side(bool isEnemy) =>
        isEnemy ? Save.towerLifeDictionary_enemy : Save.towerLifeDictionary_self;

    private static int Key(int number, int index) => number * 100 + index + 1;
}

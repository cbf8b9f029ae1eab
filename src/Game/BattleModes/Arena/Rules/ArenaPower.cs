using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Managers;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>The power of the player and of the rivals, as the league counts it.</summary>
public static class ArenaPower
{
    private const int TeamSize = 5;

    private static FightSystem Fights => GameApp.GetSystem<FightSystem>();

    /// <summary>The power of the player's five strongest heroes, and their ids, the strongest first.</summary>
    public static int GetMyBestPower(out List<int> ids) => Best(TeamSize, out ids);

    /// <summary>
    /// The power that meets the rivals' attacks. Until the player sets a defence, the strongest heroes who fit the
    /// open slots defend: otherwise setting the first one would make all rivals grow by its whole power.
    /// </summary>
    public static int Defence() =>
        Fights.GetOnlinePower_area_defence() is > 0 and var power ? power : Best(FormationSlots.OpenCount, out _);

    public static int Of(ArenaSystem.ItemData entry) => Sum(entry.managers.Select(manager => Of(entry, manager)));

    /// <summary>The player's heroes count with their present level and rank.</summary>
    public static int Of(ArenaSystem.ItemData entry, ArenaSystem.ManagerData manager) =>
        manager.id <= 0 ? 0 : entry.is_self ? Fights.GetPowerByInstructorID(manager.id) : manager.power;

    private static int Best(int count, out List<int> ids)
    {
        ids = [.. InstructorUtil.AllUnlocked().OrderByDescending(Fights.GetPowerByInstructorID).Take(count)];
        return Sum(ids.Select(Fights.GetPowerByInstructorID));
    }

    private static int Sum(IEnumerable<int> powers) => int.CreateSaturating(powers.Sum(power => (long)power));
}

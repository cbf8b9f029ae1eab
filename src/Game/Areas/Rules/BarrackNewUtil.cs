using Kelvory.Game.BaseMap;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Rules;

/// <summary>The stock of trained soldiers, one counter for each line, and how many the barracks hold.</summary>
public static class BarrackNewUtil
{
    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>
    /// The barracks' capacity for each line at the current home level. It also updates the walkers' copy.
    /// </summary>
    public static void Max(out int Warrior, out int Shooter, out int Knight)
    {
        var row = AreaRows.Barracks(Home.FactoryLevel.Value);
        (Warrior, Shooter, Knight) = (row.WarriorMax, row.ShooterMax, row.KnightMax);
        MapParam.person_barrack_zsMax = Warrior;
        MapParam.person_barrack_ssMax = Shooter;
        MapParam.person_barrack_dsMax = Knight;
    }

    /// <summary>The stock of each line.</summary>
    public static void Total(out int Warrior, out int Shooter, out int Knight) =>
        (Warrior, Shooter, Knight) = (Save.barrack_zs, Save.barrack_ss, Save.barrack_ds);

    /// <summary>Whether a soldier of the line is in stock. It takes none.</summary>
    public static bool TryGet(SoldierType st) => st switch
    {
        SoldierType.Warrior => Save.barrack_zs > 0,
        SoldierType.Shooter => Save.barrack_ss > 0,
        SoldierType.Knight => Save.barrack_ds > 0,
        _ => false,
    };

    /// <summary>Takes in a soldier who has come through the door.</summary>
    public static void Store(SoldierType st)
    {
        AddToStock(st, 1);
        GameApp.SendEvent<AreaBarrackHeadUIContent.Event_flushNewValue>();
    }

    /// <summary>Takes a soldier out of the stock. Until he has <see cref="Boarded"/> he counts as under way.</summary>
    /// <returns>False when there is none to send.</returns>
    public static bool SendOff(SoldierType st)
    {
        if (!TryGet(st))
            return false;
        AddToStock(st, -1);
        Save.barrack_underWay.Add(st);
        return true;
    }

    /// <summary>A soldier who was sent off now counts for his order.</summary>
    public static void Boarded(SoldierType st) => Save.barrack_underWay.Remove(st);

    /// <summary>
    /// Returns to the stock the soldiers who never reached the ship, because the game ended or the walkers were
    /// removed.
    /// </summary>
    public static void RecallSoldiersUnderWay()
    {
        Save.barrack_underWay.ForEach(st => AddToStock(st, 1));
        Save.barrack_underWay.Clear();
    }

    public static void Enter(int productId) => Home.BarrackProductIds.Add(productId);

    public static void Remove(int productId) => Home.BarrackProductIds.Remove(productId);

    /// <summary>Always false: the stock is filled by walkers, not by products.</summary>
    public static bool CanEnter(int productId) => false;

    /// <summary>Finds none, since the stock is counted and its soldiers have no product numbers.</summary>
    public static bool TryGetCount(SoldierType st, int count, out List<int> productIds)
    {
        productIds = [];
        return false;
    }

    private static void AddToStock(SoldierType st, int count)
    {
        if (st == SoldierType.Warrior)
            Save.barrack_zs += count;
        else if (st == SoldierType.Shooter)
            Save.barrack_ss += count;
        else
            Save.barrack_ds += count;
    }
}

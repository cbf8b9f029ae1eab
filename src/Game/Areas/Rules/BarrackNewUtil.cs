using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Rules;

/// <summary>The stock of trained soldiers, one counter for each line, and how many the barracks hold.</summary>
public static class BarrackNewUtil
{
    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>How many of each line fit in at the present home level.</summary>
    public static void Max(out int Warrior, out int Shooter, out int Knight)
    {
        var row = AreaRows.Barracks(Home.FactoryLevel.Value);
        (Warrior, Shooter, Knight) = (row.WarriorMax, row.ShooterMax, row.KnightMax);
    }

    /// <summary>How many of each line are there.</summary>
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

    public static void Enter(int productId) => Home.BarrackProductIds.Add(productId);

    public static void Remove(int productId) => Home.BarrackProductIds.Remove(productId);

    /// <summary>Never: the stock is filled by walkers, not by products.</summary>
    public static bool CanEnter(int productId) => false;

    /// <summary>Finds none, since the stock is counted and its soldiers have no product numbers.</summary>
    public static bool TryGetCount(SoldierType st, int count, out List<int> productIds)
    {
        productIds = [];
        return false;
    }
}

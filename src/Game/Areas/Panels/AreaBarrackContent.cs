/*
 * Lists trained soldiers against their limit, one row for each open line. FactsChange gathers the
 * counts and limits into three stocks and compares them with those on show; the base panel calls
 * AddRows only after a difference, so AddRows can read the new values from the same field.
 */
using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.Areas.Panels;

/// <summary>The panel of the barracks: the stock of each line that is being trained.</summary>
public sealed class AreaBarrackContent() : AreaFactsContent(ProductLine.MachineAreaID.兵营新)
{
    private static readonly Color HasRoom = Color.Parse("#339033");

    /// <summary>
    /// The tier is compared too, though no row prints it: a better camp changes the soldier's name
    /// even while the counts stay equal.
    /// </summary>
    private readonly Shown<(Stock Warriors, Stock Shooters, Stock Knights)> shown = new();

    protected override bool FactsChange()
    {
        BarrackNewUtil.Total(out int warriors, out int shooters, out int knights);
        BarrackNewUtil.Max(out int mostWarriors, out int mostShooters, out int mostKnights);
        return shown.Changes((
            StockOf(SoldierType.Warrior, warriors, mostWarriors),
            StockOf(SoldierType.Shooter, shooters, mostShooters),
            StockOf(SoldierType.Knight, knights, mostKnights)));
    }

    protected override void AddRows()
    {
        AddRow(shown.Values.Warriors, Sprites.Get("ty_icn_warrior"));
        AddRow(shown.Values.Shooters, Sprites.Get("ty_icn_shooter"));
        AddRow(shown.Values.Knights, Sprites.Get("ty_icn_shield"));
    }

    /// <summary>
    /// Warriors get a stock even without a camp; the other lines need their tier 1 camp built, or
    /// they yield the default that AddRow skips. A real stock has a tier of at least 1, so 0/0
    /// still gets its row.
    /// </summary>
    private Stock StockOf(SoldierType line, int count, int most) =>
        line == SoldierType.Warrior || Data.RankOf(TrainingUtil.GetTraining(line, 1)) > 0
            ? new Stock(line, AreaTexts.BestTier(line), count, most)
            : default;

    private void AddRow(Stock stock, Sprite picture)
    {
        if (stock == default)
            return;
        // 12/20 takes the HasRoom colour, 20/20 does not, because a full line no longer counts as
        // enough.
        var colour = ColorHelper.CurrencyIsEnough(stock.Count < stock.Most, HasRoom);
        propertyContent.Show(
            AreaTexts.SoldierName(stock.Line), ColorHelper.SetColor($"{stock.Count}/{stock.Most}", colour), picture);
    }

    /// <summary>All zero for a line whose first camp is not built.</summary>
    private readonly record struct Stock(SoldierType Line, int Tier, int Count, int Most);
}

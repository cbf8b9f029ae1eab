namespace Kelvory.Game.Areas.Panels;

/// <summary>The panel of the distribution office: its income and its queues.</summary>
public sealed class AreaDistributeContent() : AreaFactsContent(ProductLine.MachineAreaID.分配处)
{
    private readonly Shown<((double, float) Income, int Queues)> shown = new();

    protected override bool FactsChange() => shown.Changes((AreaTexts.IncomeOf(AreaID), levelSaveData.slots.Count));

    protected override void AddRows()
    {
        AddIncomeRow(LL("分配收益"));
        propertyContent.Show(LL("队列数量"), $"{shown.Values.Queues}", Sprites.Get("ty_icn_rank04"));
    }
}

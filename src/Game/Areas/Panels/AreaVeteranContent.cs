namespace Kelvory.Game.Areas.Panels;

/// <summary>The panel of the veterans' office: the income from discharged soldiers.</summary>
public sealed class AreaVeteranContent() : AreaFactsContent(ProductLine.MachineAreaID.退伍)
{
    private readonly Shown<(double, float)> shown = new();

    protected override bool FactsChange() => shown.Changes(AreaTexts.IncomeOf(AreaID));

    protected override void AddRows() => AddIncomeRow(LL("退伍收益"));
}

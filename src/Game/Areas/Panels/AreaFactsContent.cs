using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Areas.Panels;

/// <summary>
/// The panel of an area that grows with the home level alone: it shows information and sells nothing.
/// </summary>
public abstract class AreaFactsContent(int areaId) : AreaContentBase, ISample
{
    public Image icon = null!;
    public PropertyItemContent propertyContent = null!;

    public override void OnInit() => AreaID = areaId;

    void ISample.ShowSample() => SetData(areaId);

    /// <summary>Whether the values differ from those in the rows.</summary>
    protected abstract bool FactsChange();

    protected abstract void AddRows();

    protected void AddIncomeRow(string name) => propertyContent.Show(
        name, "<sprite name=Income> " + AreaTexts.Income(AreaTexts.IncomeOf(AreaID)), Sprites.Get("ty_icn_rank01"));

    protected override void Draw()
    {
        if (!FactsChange())
            return;
        titleT.Text = LL(baseConfig.NameKey);
        icon.Sprite = AreaTexts.Icon(AreaID);
        propertyContent.Clear();
        AddRows();
    }
}

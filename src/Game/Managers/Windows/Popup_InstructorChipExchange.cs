using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Managers.Windows;

/// <summary>Turns as many universal chips as the player picks into one hero's chips.</summary>
public sealed class Popup_InstructorChipExchange : UIPanelModule, ISample
{
    public InventoryItemUI item1 = null!;
    public InventoryItemUI item2 = null!;
    public CountSlider countSlider = null!;
    public Button btnFunc = null!;

    private int instructorId;

    public override void OnInit() => btnFunc.Clicked += Exchange;

    public void SetData(int instructorId)
    {
        this.instructorId = instructorId;
        int universalChip = InstructorItems.UniversalChipOf(instructorId);
        ItemListView.DefualtShowInventoryItem(item1, new(universalChip, 1), hideCountEq1: true);
        ItemListView.DefualtShowInventoryItem(item2, new(InstructorItems.ChipOf(instructorId), 1), hideCountEq1: true);
        countSlider.SetMax(SaveMgr.It.InventoryCtrl.GetCountByID(universalChip));
        countSlider.Set(0);
    }

    public void ShowSample()
    {
        SetData(11);
        countSlider.SetMax(120);
        countSlider.Set(45);
    }

    private void Exchange()
    {
        InstructorUtil.ExchangeChips(instructorId, countSlider.current);
        // The button can still be clicked while the window closes.
        countSlider.Set(0);
        Panel.Close();
    }
}

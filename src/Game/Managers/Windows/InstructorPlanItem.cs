/*
 * Draws a hero's row for the assignment window, both for the one in charge and for the candidates.
 * UpdateData stores the index and the id, and RefreshView reads rank, level and workplace anew.
 * The row doesn't decide what its button does: Init routes it to the grid, and the window attaches
 * its own action to the current hero's row.
 */
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Managers.Windows;

/// <summary>A hero in the assignment window: what they add to a camp, and where they work.</summary>
public sealed class InstructorPlanItem : UIBase, LoopGridLayout.IListItem
{
    private static readonly Color Resting = Color.Parse("#5b372b");

    public InstructorItem item = null!;
    public Label nameT = null!;
    public Label incomeT = null!;
    public Label areaT = null!;
    public SceneObject icon_work = null!;
    public SceneObject icon_rest = null!;
    public SceneObject autoTag = null!;
    public SceneObject notAutoTag = null!;
    public Button btnFunc = null!;

    private int index;

    public int instructorId { get; private set; }

    /// <summary>
    /// Reads the index at the time of the tap, so the row can be given another hero without a new
    /// listener.
    /// </summary>
    public void Init(SceneObject datacontent) =>
        btnFunc.SetListener(() => datacontent.Get<LoopGridLayout>()?.OnItemClick?.Invoke(index));

    public void UpdateData(int index, object? _target)
    {
        (this.index, instructorId) = (index, (int)_target!);
        RefreshView();
    }

    public override void RefreshView()
    {
        var (rank, level) = SaveMgr.It.mainFactory.ManagerDatas[instructorId];
        item.UpdateData(-1, instructorId);
        // Replaces the card's grid listener, so a tap on the card opens the hero's details. The
        // index -1 given above is therefore not reported.
        item.button.SetListener(() => InstrtuctorContent.OpenDetail(instructorId));
        nameT.Text = InstructorUtil.GetShowName(instructorId);
        string bonus = HeroLooks.Effect(instructorId, rank, level, InstructorUtil.AreaEffect)?.value ?? "";
        incomeT.Text = "<sprite name=Coin>" + ColorHelper.SetColor(bonus, ColorHelper.text_green);
        bool works = InstructorUtil.InstructorIsPlaned(instructorId, out int area);
        (icon_work.Active, icon_rest.Active) = (works, !works);
        // The area is only looked up for a hero who works; otherwise the out value names no camp.
        areaT.Text = works ? LL(AreaRows.Base(area)!.NameKey) : LL("未指派");
        areaT.Color = works ? ColorHelper.text_green : Resting;
        // The needed level depends on the camp, which only the window above knows. Outside such a
        // window the marks stay as they are.
        Object.GetAbove<InstructorPlanContent>()?.DrawLaziness(autoTag, notAutoTag, level);
    }
}

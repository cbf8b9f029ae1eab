/*
 * Joins the sections of a camp's panel, and passes purchases and closing on to the map. Draw runs
 * the base first, which refreshes the rank, title, task and income sections and settles View, and
 * then refreshes the sections held here. Targets and GuideTargets pair buttons with the keys by
 * which they can be found.
 */
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Geometry;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Areas.Panels;

/// <summary>The panel of a camp, from the offer to build it to its last rank. One instance serves all camps.</summary>
public sealed partial class MachineAreaContent : RankedAreaContent, ITargets, IGuideTargets
{
    private const float SiteHeight = 600;
    private const float CampHeight = 820;
    private const int FirstShooterCamp = 22;

    public IncomeLine incomeLine = null!;
    public SpeedContent speedContent = null!;
    public SlotContent slotContent = null!;
    public UnlockContent unlockContent = null!;
    public InstructorContent instructorContent = null!;
    public LazyContent lazyContent = null!;

    public IEnumerable<(E_btn Type, IPlaced? Button)> Targets =>
    [
        (E_btn.初级战士收益, incomeContent.btnFuncUpgrade), (E_btn.初级战士容量, slotContent.btnFuncUpgrade),
        (E_btn.初级战士效率, speedContent.btnFuncUpgrade), (E_btn.解锁中级战士, unlockContent.btnUpgrade),
        (E_btn.经理上阵头像, instructorContent.btn),
    ];

    /// <summary>
    /// Built anew at each read, so it follows the camp on show: the unlock button is a target only
    /// while AreaID is 22, and elsewhere null takes its place.
    /// </summary>
    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_初级训练营收益, incomeContent.btnFuncUpgrade.button),
        new(E_click_action.按钮_初级训练营容量, slotContent.btnFuncUpgrade.button),
        new(E_click_action.按钮_初级训练营速度, speedContent.btnFuncUpgrade.button),
        new(E_click_action.按钮_初级射手训练营解锁, AreaID == FirstShooterCamp ? unlockContent.btnUpgrade.button : null),
        new(E_click_action.按钮_初级训练营打开经理栏, instructorContent.btn),
    ];

    public override void OnClose()
    {
        base.OnClose();
        MapParam.S_flush_nececery();
    }

    public override void OnBought(UpdateAreaType kind)
    {
        // A new slot calls the building flush directly, whereas the other kinds only set a flag.
        if (kind == UpdateAreaType.addSlot)
            MapParam.S_Building_Flush();
        else
            MapParam.s_anyChange = true;
        if (kind == UpdateAreaType.upgrade)
            GameApp.GetSystem<GuideSystem>().CheckRunIncomex2Guide();
    }

    protected override void Draw()
    {
        // Must come first, because UnlockContent.Refresh reads the View that is set in here.
        base.Draw();
        bool isBuilt = rankSaveData.rank > 0;
        Content?.SetHeight(isBuilt ? CampHeight : SiteHeight);
        incomeLine.Object.Active = isBuilt;
        if (isBuilt)
            incomeLine.Refresh();
        speedContent.Refresh();
        slotContent.Refresh();
        unlockContent.Refresh();
        instructorContent.Refresh();
        lazyContent.Refresh();
    }
}

/*
 * Ties the recruitment office's sections to the shared ranked panel and exposes its upgrade
 * buttons to hints and the tutorial. Each Draw lets the base draw first, then fits the frame to
 * the view and refreshes the crowd and capacity sections.
 */
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Ui.Geometry;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Areas.Panels;

/// <summary>The panel of the recruitment office: what a recruit pays, and how many people the map holds.</summary>
public sealed partial class AreaRecruitContent : RankedAreaContent, ITargets, IGuideTargets
{
    private const float LevelsHeight = 610;
    private const float RankHeight = 700;

    public MessageContent messageContent = null!;
    public CapacityContent capacityContent = null!;

    public override (string Name, Sprite Icon) SpeedCap => (LL("场景容量等级上限"), Sprites.Get("人数"));

    public IEnumerable<(E_btn Type, IPlaced? Button)> Targets =>
        [(E_btn.招募处收入升级, incomeContent.btnFuncUpgrade), (E_btn.招募处人数升级, capacityContent.btnFuncUpgrade)];

    public IEnumerable<GuideTarget> GuideTargets =>
        [new(E_click_action.按钮_招募处人数升级, capacityContent.btnFuncUpgrade.button)];

    public override void OnInit()
    {
        // Set before the base initialises, so that its setup already finds the office's id.
        AreaID = ProductLine.MachineAreaID.征兵处;
        base.OnInit();
    }

    protected override void Draw()
    {
        base.Draw();
        titleContent.rightContent.Active = View == AreaPanelView.Levels;
        // The unlock view shares the levels height. SetData draws before it moves the camera,
        // which therefore measures the height chosen here.
        Content?.SetHeight(View == AreaPanelView.Rank ? RankHeight : LevelsHeight);
        messageContent.Refresh();
        capacityContent.Refresh();
    }
}

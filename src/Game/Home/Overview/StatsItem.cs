/*
 * Draws one area as a row: name, icon, income, a button whose caption and colour follow from
 * Area.Next, and a bar for a rank in progress. Refresh stores the area with its callback and
 * redraws everything, while OnUpdate only moves the countdown on. The row does not pick its next
 * state itself: it reports the end of the build through onRankBuilt and shows a new state once
 * Refresh gets a new area.
 */
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Home.Overview.AreaOverview;

namespace Kelvory.Game.Home.Overview;

/// <summary>An area in the overview: its income, and a button that says what can be done about it.</summary>
public sealed class StatsItem : UIBase
{
    [Node("nameTxt")] public Label nameT = null!;
    public Image icon = null!;
    public PropertyItemUI propertyItem = null!;
    public FuncButton funcBtn = null!;
    [Node("incomeMin")] public SceneObject incomeMinTag = null!;
    [Node("incomeMax")] public SceneObject incomeMaxTag = null!;

    /// <summary>The countdown of a rank that is being built.</summary>
    public Slider progressItem = null!;
    public Label sliderValueT = null!;

    private readonly Shown<(int Area, long Seconds)> shown = new();
    private Action? onRankBuilt;

    public AreaOverview Area { get; private set; }

    private FactoryData.RankData Rank => SaveMgr.It.mainFactory.RankDatas[Area.AreaId];

    /// <param name="onRankBuilt">Called when the countdown ends.</param>
    public void Refresh(AreaOverview area, Action onRankBuilt)
    {
        (Area, this.onRankBuilt) = (area, onRankBuilt);
        nameT.Text = LL(area.Row.NameKey);
        icon.Sprite = SpriteHelper.GetSprite(AreaIcons.areaID_With_IconName[area.AreaId]);
        if (area.Income > 0)
            propertyItem.Show(LL("收入"), $"<sprite name=Income> {IncomeSources.PerMinute(area.Income)}");
        else
            propertyItem.Hide();
        DrawButton();
        // Must come before DrawCountdown, which returns at once while the bar is inactive.
        progressItem.Object.Active = area.Next == State.RankingUp;
        DrawCountdown();
    }

    protected override void OnUpdate()
    {
        // True once the save has finished the rank while Area still says RankingUp. The callback
        // runs on every update until Refresh brings an area in another state.
        if (Area.Next == State.RankingUp && !Rank.rank_upgrading)
            onRankBuilt?.Invoke();
        DrawCountdown();
    }

    private void DrawButton()
    {
        var (caption, ground) = Area.Next switch
        {
            State.NeedsPreviousArea => ("不可解锁", SpriteHelper.btn_yellow),
            State.NeedsHomeLevel => ("解锁", SpriteHelper.btn_yellow_2l),
            State.CanUnlock => ("解锁", SpriteHelper.btn_yellow),
            State.CanRankUp => ("进阶", SpriteHelper.btn_yellow),
            State.RankingUp => ("进阶中", SpriteHelper.btn_blue),
            State.CanVisit => ("前往", SpriteHelper.btn_blue),
            _ => ("升级", SpriteHelper.btn_green),
        };
        funcBtn.SetMainText(LL(caption));
        funcBtn.SetBg(ground);
        if (Area.Next == State.NeedsHomeLevel)
            funcBtn.ShowSpendItem(ItemRows.Of(Const.StarID).Icon(), $"{Area.Row.FactoryLevel}");
        else
            funcBtn.HideSubContent();
        // Sets both looks in either case, so a row that was grey turns normal again when its area
        // becomes available.
        icon.Look = funcBtn.bgImg.Look =
            Area.Next is State.NeedsPreviousArea or State.NeedsHomeLevel ? Look.Grey : Look.Normal;
    }

    private void DrawCountdown()
    {
        if (!progressItem.Object.Active)
            return;
        long left = TrainingUtil.GetRemainingTime(SaveMgr.It.mainFactory, Area.AreaId);
        // The area is part of the compared value, so a row that is given another area with the
        // same seconds left is still redrawn.
        if (!shown.Changes((Area.AreaId, left)))
            return;
        // With 30 of 120 seconds left the bar stands at 0.75. The minimum of 1 prevents a division
        // by zero.
        progressItem.Value = 1 - (float)left / Math.Max(1, Rank.rank_upgrade_need_time);
        sliderValueT.Text = Time.TimeStringWithIcon(left);
    }
}

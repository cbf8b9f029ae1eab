/*
 * Draws one hero card, either as a cell of a grid or inside another item. UpdateData stores the
 * index and the hero id, and RefreshView then redraws the card from the save, so the card holds no
 * copy of rank or level. Level 0 means that the hero is not owned, and it switches the card from
 * level and stars to the progress in chips.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>A hero's card: level and stars if owned, else the chips that are collected so far.</summary>
public sealed class InstructorItem : UIBase, LoopGridLayout.IListItem
{
    [Node(".")] public Button button = null!;
    public Image qualityBg = null!;
    public InstructorIconTable icon = null!;
    public Image typeIcon = null!;
    public Image qualityTagIcon = null!;
    public Label nameT = null!;
    public SceneObject canUpgradeTag = null!;

    public SceneObject unlocked = null!;
    public Label levelT = null!;
    public List<Image> stars = [];
    public SceneObject workStateTag = null!;

    public SceneObject locked = null!;
    public Label lockT = null!;
    public Slider shipCountSli = null!;
    public Label shipCountT = null!;

    private int index;

    public int instructorId { get; private set; }

    /// <summary>The icon by which the home screen tells a soldier line.</summary>
    public static Sprite? GetSoldierTypeIcon(SoldierType type) => type switch
    {
        SoldierType.Warrior => Sprites.Get("main_misicn_sword"),
        SoldierType.Shooter => Sprites.Get("main_misicn_archer"),
        SoldierType.Knight => Sprites.Get("main_misicn_shield"),
        _ => null,
    };

    /// <summary>
    /// The listener reads the index field at the moment of the tap, so it stays right when
    /// UpdateData later gives the cell another row.
    /// </summary>
    public void Init(SceneObject datacontent) =>
        button.SetListener(() => datacontent.Get<LoopGridLayout>()?.OnItemClick?.Invoke(index));

    /// <summary>
    /// The target must be a boxed int; null or another type throws at the cast.
    /// </summary>
    public void UpdateData(int index, object? _target)
    {
        (this.index, instructorId) = (index, (int)_target!);
        RefreshView();
    }

    public override void RefreshView()
    {
        var (rank, level) = SaveMgr.It.mainFactory.ManagerDatas[instructorId];
        icon.Show(instructorId);
        nameT.Text = InstructorUtil.GetShowName(instructorId);
        qualityBg.Sprite = HeroLooks.Card(instructorId);
        typeIcon.Sprite = HeroLooks.LineIcon(instructorId);
        qualityTagIcon.Sprite = HeroLooks.QualityTag(instructorId);
        canUpgradeTag.Active = InstructorUtil.HasRedpoint(instructorId);
        (unlocked.Active, locked.Active) = (level > 0, level == 0);
        // Set on each refresh in both directions, so a cell that showed a locked hero loses its
        // grey when it is given an owned one.
        icon.Object.Get<Image>()!.Look = level > 0 ? Look.Normal : Look.Grey;
        if (level == 0)
        {
            DrawChips();
            return;
        }

        levelT.Text = $"Lv.{level}";
        HeroLooks.DrawStars(stars, rank);
        workStateTag.Active = InstructorUtil.InstructorIsPlaned(instructorId, out _);
    }

    private void DrawChips()
    {
        int held = InstructorUtil.GetChipCount(instructorId);
        int needed = InstructorRows.Base(instructorId).UnlockNeedChipCount;
        shipCountT.Text = Prices.Fraction(held, needed);
        // The cast comes before the division: 5 of 20 chips gives 0.25, where whole numbers would
        // give 0.
        shipCountSli.Value = (float)held / needed;
        lockT.Text = held < needed
            ? ColorHelper.SetColor(LL("未获得"), ColorHelper.btn_red)
            : ColorHelper.SetColor(LL("待解锁"), ColorHelper.btn_green);
    }
}

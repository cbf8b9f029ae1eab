/*
 * Fills a grid with the ids of all heroes and opens the detail window for the card that is tapped.
 * OnOpen sorts once and hands the list to SetData, while RefreshView only redraws the cells, so
 * cards don't move under the player after an upgrade. The grid reports taps as an index into
 * instructorIds, so the two must hold the same list. Closing sends a flush command to the battle.
 */
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Home;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Progression.Hints;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Lists;
using static Kelvory.Game.Progression.Tutorial.E_click_action;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Managers.Windows;

/// <summary>The list of all heroes, owned or not. The order stays as it was when the window opened.</summary>
public sealed class InstrtuctorContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, ITargets, IGuideTargets,
    ISample
{
    public LoopGridLayout itemContent = null!;
    public Button btnGoto = null!;

    public List<int> instructorIds { get; private set; } = [];

    /// <summary>The first card, which the tutorial has the player pick.</summary>
    public Button? Guide_btn => CardAt(0)?.button;

    /// <summary>
    /// Relies on hero ids running in step with the enum: id 1 gives 经理1, and id 3 the value two
    /// above it. The button is null while the grid has no cell for that index.
    /// </summary>
    public IEnumerable<(E_btn Type, IPlaced? Button)> Targets =>
        instructorIds.Select((id, index) => (E_btn.经理1 + id - 1, (IPlaced?)CardAt(index)));

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(按钮_经理界面选择Caspery, Guide_btn), new(按钮_经理选中拳王, Guide_btn), new(按钮_经理退出, Panel.ExitBtns[0]),
    ];

    public static void OpenDetail(int Id) => UIManager.It.Open<InstructorDetailContent>(UILayer.front)?.SetData(Id);

    public override void OnInit()
    {
        itemContent.OnItemClick = index => OpenDetail(instructorIds[index]);
        btnGoto.Clicked += static () => GameApp.SendCommand(new JumpToShopCommand());
    }

    public override void OnOpen()
    {
        SetData(InstructorUtil.Sort(InstructorUtil.All()));
        // Has to follow SetData, because the position of the hinted hero is looked up in the list
        // that was just set.
        if (GameApp.GetSystem<WeakGuideSystem>().HintedHero is { } hero)
            itemContent.ShowIndexInScreen(instructorIds.IndexOf(hero));
    }

    public override void OnClose() => GameApp.SendCommand(new Command_battle_instructor_flushAll());

    /// <summary>
    /// Stores the list and passes the same one to the grid in a single step, which keeps tapped
    /// indexes valid.
    /// </summary>
    public void SetData(List<int> instructorIds) => itemContent.InitDatas(this.instructorIds = instructorIds);

    public override void RefreshView()
    {
        ShowCounters();
        itemContent.UpdateAllShow();
        btnGoto.Object.Active = GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.商城);
    }

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public void ShowSample()
    {
        SampleHeroes.Own();
        SetData(InstructorUtil.All());
    }

    private InstructorItem? CardAt(int index) =>
        itemContent.TryGetItem(index, out var cell) ? cell.Get<InstructorItem>() : null;
}

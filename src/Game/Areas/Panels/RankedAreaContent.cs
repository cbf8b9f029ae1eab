using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Areas.Panels.Sections.Levels;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Panels;

/// <summary>The panel of an area in which levels are bought, until the next rank takes their place.</summary>
public abstract class RankedAreaContent : AreaContentBase
{
    public MachineAreaContent.TitleContent titleContent = null!;
    public MachineAreaContent.RankContent rankContent = null!;
    public MachineAreaContent.TaskContent taskContent = null!;
    public IncomeLevelContent incomeContent = null!;

    /// <summary>Holds the rows of the levels.</summary>
    public SceneObject normalContent = null!;

    private AreaPanelView? announcedView;

    public AreaPanelView View { get; private set; }

    /// <summary>What the speed level's cap is called in this area, and its icon.</summary>
    public virtual (string Name, Sprite Icon) SpeedCap => (LL("效率等级上限"), Sprites.Get("ty_icn_rank03"));

    public override void OnInit()
    {
        foreach (var section in Object.AllBelow<AreaSection>())
            section.Init(this);
    }

    public override void OnOpen()
    {
        announcedView = null;
        base.OnOpen();

        // Ranks and their skips also cost items.
        ShowCounters(Const.Coinkey, Const.Jewelkey, Const.RankCoinKey);
        var inventory = SaveMgr.It.InventoryCtrl;
        inventory.OnChanged += OnItemsChanged;
        WhileOpen.OnEnd(() => inventory.OnChanged -= OnItemsChanged);
    }

    public override void OnClose()
    {
        base.OnClose();
        taskContent.Close();
    }

    /// <summary>Called when a level of this panel's area has been bought.</summary>
    public virtual void OnBought(UpdateAreaType kind)
    {
    }

    protected override void Draw()
    {
        rankContent.Refresh();
        View = rankContent.Object.Active ? AreaPanelView.Rank
            : rankSaveData.rank > 0 ? AreaPanelView.Levels
            : AreaPanelView.Unlock;
        normalContent.Active = View == AreaPanelView.Levels;
        titleContent.Refresh();
        taskContent.Refresh();
        incomeContent.Refresh();
        if (View != announcedView && Panel.State is UIPanel.PanelState.Opening or UIPanel.PanelState.Opened)
            AnnounceView();
    }

    private void OnItemsChanged(string key, InventoryCtrl.InventoryChangeData change) => RefreshView();

    private void AnnounceView()
    {
        announcedView = View;
        GameApp.SendCommand(new Command_task_openViewStatus { viewStatus = (int)View });
    }
}

using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Panels;

/// <summary>
/// The panel of an area. It replaces the home screen, keeps the area visible above itself, and subscribes to the coins,
/// so that every price has the right colour.
/// </summary>
public abstract class AreaContentBase : UIPanelModule
{
    private const float UsualHeight = 800;

    private static readonly BuildingBaseData NoBase = new();
    private static readonly BuildingRank NoRank = new();
    private static readonly FactoryData.RankData Unbuilt = FactoryData.RankData.Default;
    private static readonly FactoryData.MachineData FirstLevels = FactoryData.MachineData.Default;

    /// <summary>The frame. The higher it is, the further the camera moves the area up.</summary>
    [Optional] public Box? Content;

    public Label titleT = null!;

    private int drawnID;

    /// <summary>0 until the panel has been given an area.</summary>
    public int AreaID { get; protected set; }

    public FactoryData Data => SaveMgr.It.mainFactory;
    public FactoryData.RankData rankSaveData { get; private set; } = Unbuilt;
    public FactoryData.MachineData levelSaveData { get; private set; } = FirstLevels;
    public BuildingBaseData baseConfig { get; private set; } = NoBase;

    /// <summary>Its caps are all 0 while the area is not built.</summary>
    public BuildingRank rankConfig { get; private set; } = NoRank;

    /// <summary>The previous rank's caps, at which the level bars start.</summary>
    public BuildingRank lastRankConfig { get; private set; } = NoRank;

    /// <summary>Null at the last rank.</summary>
    public BuildingRank? nextRankConfig { get; private set; }

    /// <summary>Whether the player is already looking at this area: only then does a change animate.</summary>
    public bool IsWatched => Panel.State == UIPanel.PanelState.Opened && drawnID == AreaID;

    public void SetData(int machineID)
    {
        AreaID = machineID;
        RefreshView();
        FocusCamera();
    }

    public override void OnOpen()
    {
        Data.Coin.AddListener(RefreshView, excute: true, WhileOpen);
        EventManager.instance.AddListener<EventAreaUpdate>(_ => RefreshView(), WhileOpen);
        EventManager.instance.AddListener<Event_EvolutionLevel_change_start>(_ => Panel.Close(), WhileOpen);
        FocusCamera();
        MapOverlay.Show(false);
    }

    public override void OnClose()
    {
        AreaCamera.Release(AreaID);
        MapOverlay.Show(true);
    }

    public sealed override void RefreshView()
    {
        if (AreaID == 0)
            return;
        UpdateData();
        Draw();
        drawnID = AreaID;

        // A full-screen window that closes above this one shows everything that lay under it.
        if (Panel.State == UIPanel.PanelState.Opened)
            MapOverlay.Show(false);
    }

    /// <summary>Shows what <see cref="UpdateData"/> has read. While nothing has changed it must not allocate.</summary>
    protected abstract void Draw();

    private void UpdateData()
    {
        rankSaveData = Data.RankDatas.Value.GetValueOrDefault(AreaID, Unbuilt);
        levelSaveData = Data.MachineDatas.Value.GetValueOrDefault(AreaID, FirstLevels);
        baseConfig = AreaRows.Base(AreaID) ?? NoBase;
        rankConfig = AreaRows.Rank(AreaID, rankSaveData.rank) ?? NoRank;
        lastRankConfig = AreaRows.Rank(AreaID, rankSaveData.rank - 1) ?? NoRank;
        nextRankConfig = AreaRows.Rank(AreaID, rankSaveData.rank + 1);
    }

    private void FocusCamera()
    {
        if (Content != null)
            Layouts.RebuildNow(Content.Object);
        AreaCamera.FocusAbove(AreaID, Content?.Size.Y ?? UsualHeight);
    }
}

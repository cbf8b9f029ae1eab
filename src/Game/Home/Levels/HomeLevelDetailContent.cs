/*
 * Fills the card of the home level by delegating to one block per topic. OnInit wires the player
 * and goto blocks; RefreshView reads the saved level once and passes it to the blocks that depend
 * on it, so they agree.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Home.Levels;

/// <summary>The card of the home level: the player, what the base does, and what the next levels bring.</summary>
public sealed class HomeLevelDetailContent : UIPanelModule, ISample
{
    public PlayerData playerData = new();
    [Node("frame")] public BaseInfoClass baseInfoClass = new();
    public BattleInfoClass battleInfoClass = new();
    public UnlockInfoClass unlockInfoClass = null!;
    public GotoInfoClass gotoInfoClass = new();
    public LevelRewardContent rewardPreviewContent = null!;

    public override void OnInit()
    {
        gotoInfoClass.Init();
        playerData.Init();
    }

    public override void RefreshView()
    {
        int level = SaveMgr.It.mainFactory.FactoryLevel.Value;
        var unlocks = TableManager.It.table.FactoryLevelUnlockUIData;
        baseInfoClass.Refresh(level);
        battleInfoClass.Refresh();
        // Relies on rows in ascending order: at level 4, rows 3, 5 and 8 give row 5. Past the last
        // row it falls back to that row.
        unlockInfoClass.Refresh(unlocks.Find(row => row.Level > level) ?? unlocks.LastOrDefault());
        playerData.Refresh();
        rewardPreviewContent.Refresh(level);
        gotoInfoClass.Refresh();
    }

    void ISample.ShowSample() => RefreshView();
}

using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Rewards;

// The home level is granted like an item, and then celebrated.
public sealed partial class RewardSystem
{
    private const float CelebrationDelay = 1.2f;
    private const float CelebrationDelayInTutorial = 1.6f;
    private const float PanelsCloseDelay = .2f;
    private const int LevelRewardKind = 27;

    /// <summary>Raises the level, up to the highest. Only the level that it ends on pays its reward.</summary>
    private List<RewardData> AddHomeLevels(int count)
    {
        int gained = Math.Min(count, Const.FactoryMaxLevel - Home.FactoryLevel.Value);
        if (gained <= 0)
            return [];
        int level = Home.FactoryLevel.Value += gained;
        SDKManager.UpgradeFactory(level);
        List<RewardData> paid = [];
        if (Tables.FactoryLevelRewardByLevel.TryGetValue(level, out var row))
        {
            paid = AddReward(ParseArray(row.Rewards));
            SDKManager.LogRewardGet(LevelRewardKind, level);
        }

        Celebrate(paid).Forget();
        CloseAreaPanels().Forget();
        return [new RewardData(Const.StarID, gained)];
    }

    /// <summary>Closes the area panels to make room for the celebration.</summary>
    private static async Task CloseAreaPanels()
    {
        if (GameApp.GetSystem<GuideSystem>()._guideShow)
            return;
        if (UIManager.It.Exists())
            UIManager.It.SetGlobalMask(true);
        await Wait.Seconds(PanelsCloseDelay);
        foreach (var panel in UIPanelStack.It.StackPanels.Where(panel => panel.HasModule<RankedAreaContent>()).ToList())
            panel.Close();
    }

    /// <summary>Features that the new level opens wait with their tutorials until this is over.</summary>
    private static async Task Celebrate(List<RewardData> paid)
    {
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        unlocks.SetLevelUpdateWillShow();
        await Wait.Seconds(GameApp.GetSystem<GuideSystem>()._guideShow ? CelebrationDelayInTutorial : CelebrationDelay);
        if (UIManager.It.Exists())
        {
            await Wait.Until(CanCelebrate);
            UIManager.It.SetGlobalMask(false);
            UIManager.It.Open<HomeLevelUpgradeContent>()?.AddRewards(paid);
        }

        unlocks.SetLevelUpdateShowEnd();
    }

    /// <summary>False while a window or the tutorial is open, or the last celebration is closing.</summary>
    private static bool CanCelebrate()
    {
        var ui = UIManager.It;
        var layer = UIPanelStack.It.Top()?.Object.Parent;
        return layer != ui.GetLayerRoot(UILayer.front) && layer != ui.GetLayerRoot(UILayer.top)
            && !GameApp.GetSystem<GuideSystem>()._guideShow
            && ui.Find<HomeLevelUpgradeContent>()?.Panel.State != UIPanel.PanelState.Closing;
    }
}

/*
 * Collects what one or more level-ups have paid and shows it with the unlocks and the change in
 * guest rate. AddRewards merges each grant into the shared list, redraws and starts the reward
 * track; OnClose sends the list flying, empties it and may queue the no-adverts offer. Draw is the
 * common path for the saved level and the sample.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Home.Levels;

/// <summary>Celebrates a new home level: what it unlocks, the guests that it attracts, and its rewards.</summary>
public sealed class HomeLevelUpgradeContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, ISample
{
    private const int SampleLevel = 10;

    /// <summary>After this level the player is offered a game without adverts.</summary>
    private const int NoAdvertsLevel = 7;

    public Label starTxt = null!;
    public PropertyItemContent propertyItemContent = null!;
    public ItemListView itemList = null!;
    public UnlockInfoClass unlockInfoClass = null!;
    public LevelRewardContent rewardPerviewContent = null!;

    private readonly List<RewardSystem.RewardData> rewards = [];

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_关闭星级提升奖励, Panel.ExitBtns[0])];

    private static int Level => SaveMgr.It.mainFactory.FactoryLevel.Value;

    /// <summary>How many slots of the formation a home level has; at least one.</summary>
    public static int BattleMaxStation(int factoryLv) =>
        Math.Max(1, FormationSlots.UnlockLevels.Values.TakeWhile(needed => needed <= factoryLv).Count());

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>Adds what a level has paid to the rewards of earlier levels that are still shown.</summary>
    public void AddRewards(IEnumerable<RewardSystem.RewardData> granted)
    {
        RewardSystem.Combine(rewards, granted);
        RefreshView();
        // RefreshView leaves the track alone, so it is started here. The bar runs from the level
        // before to the saved one, so the saved level has to be raised before this call.
        rewardPerviewContent.RefreshWithAnim(Level);
    }

    public override void OnOpen() => Sounds.Play("ui_get_star");

    public override void RefreshView()
    {
        ShowCounters();
        Draw(Level);
    }

    public override void OnClose()
    {
        GameApp.GetSystem<RewardSystem>().FlyGranted(rewards, itemList.itemUIs);
        // Comes after FlyGranted, which needs the list. Without it, reopening this instance would
        // show and fly the same rewards again.
        rewards.Clear();
        // Tests for equality, so closing the window at level 8 does not queue the offer again.
        if (Level == NoAdvertsLevel)
            GameApp.SendCommand(new Command_appenUI_showNoAD());
    }

    void ISample.ShowSample()
    {
        // Filled before Draw, which hides the item list when there are no rewards.
        rewards.AddRange(RewardSystem.ParseArray(TableManager.It.table.FactoryLevelRewardByLevel[SampleLevel].Rewards));
        Draw(SampleLevel);
        rewardPerviewContent.Refresh(SampleLevel);
    }

    private static string Guests(int level) => $"{RecruitUtil.ComingSpeed(level):0.#}";

    private void Draw(int level)
    {
        starTxt.Text = $"{level}";
        unlockInfoClass.Refresh(TableManager.It.table.FactoryLevelUnlockUIData.Find(row => row.Level == level));
        // Has to follow Refresh, which writes a title with the level in front.
        unlockInfoClass.titleT.Text = LL("解锁");
        itemList.ShowWithDetails(rewards);
        itemList.Object.Active = rewards.Count > 0;

        var (before, after) = (Guests(level - 1), Guests(level));
        // Compares the texts, rounded to one decimal, not the raw rates: 2.41 and 2.44 both read
        // 2.4, so the row is hidden.
        propertyItemContent.Object.Active = before != after;
        propertyItemContent.Clear();
        propertyItemContent.Show(
            LL("来客效率"), $"{before} <sprite name=arrow_yellow> {after}{LL("人/min")}",
            SpriteHelper.GetSprite("main_icn_people"));
    }
}

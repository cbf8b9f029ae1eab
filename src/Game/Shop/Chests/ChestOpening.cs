using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue;

namespace Kelvory.Game.Shop.Chests;

/// <summary>One opening of one or more chests. Making it draws and grants everything; a window only shows it.</summary>
public sealed class ChestOpening
{
    private const int SilverRewards = 9001;
    private const int GoldRewards = 9002;
    private const string FirstSilverKey = "first_blue_chest_opened";

    /// <summary>What the first silver chest and the second gold chest hold for every player.</summary>
    private const int FirstSilverItem = 1005, SecondGoldItem = 1110;

    /// <param name="keyId">The key of the chest.</param>
    /// <param name="rewardID">Its row of the reward table.</param>
    /// <param name="count">How many chests.</param>
    /// <param name="isTaught">The tutorial's opening, whose reward is fixed.</param>
    public ChestOpening(int keyId, int rewardID, int count, bool isTaught)
    {
        for (int i = 0; i < count; i++)
            rewards.AddRange(DrawOne(rewardID));
        if (isTaught)
            rewards = TaughtRewards;
        else if (rewardID == SilverRewards)
            FixFirstSilver();

        var missing = InstructorUtil.All().FindAll(id => !InstructorUtil.IsOwned(id));
        foreach (var entry in rewards)
        {
            int hero = ItemRows.Of(entry.ID).TypeID;
            isNews.Add(InstructorItems.IsCard(entry.ID) && missing.Remove(hero));
            if (isNews[^1])
                needPopupInstructors.Add(hero);
        }

        result_show_rewards = GameApp.GetSystem<RewardSystem>().AddReward(rewards);
        // Chips can complete a hero too.
        needPopupInstructors.AddRange(missing.Where(InstructorUtil.IsOwned));
        Count(keyId == Const.GoldenKey, count);
        // A hero who has been drawn must not be lost by a crash.
        CloudSave.SaveAndUpload().Forget();
    }

    /// <summary>The cards to turn, chest after chest.</summary>
    public List<RewardSystem.RewardData> rewards { get; } = [];

    /// <summary>For each card, whether it is the first of a hero whom the player did not have.</summary>
    public List<bool> isNews { get; } = [];

    /// <summary>What was given: merged by item, and with twins turned into chips.</summary>
    public List<RewardSystem.RewardData> result_show_rewards { get; }

    /// <summary>The new heroes who have not been presented yet.</summary>
    public List<int> needPopupInstructors { get; } = [];

    private static StatsData Stats => SaveMgr.It.stats;

    private static List<RewardSystem.RewardData> TaughtRewards =>
        RewardSystem.ParseArray(Const.GetParamater("引导开商城宝箱获得经理币固定"));

    private static List<RewardSystem.RewardData> DrawOne(int rewardID)
    {
        var drawn = GameApp.GetSystem<RewardSystem>().GetFromRewardConfig(rewardID);
        if (rewardID != GoldRewards)
            return drawn;
        ChestPrize.CountGoldChest();
        return ChestPrize.Opened == 2 ? [new(SecondGoldItem, 1)] : drawn;
    }

    private static void Count(bool isGold, int count)
    {
        GameApp.SendCommand(new Command_task_addValue { type = E_countType.openChest, value = 1 });
        if (isGold)
            GameApp.SendCommand(new Command_task_addValue { type = E_countType.open_gold_box, value = count });
        SDKManager.LogRewardGet((isGold ? 55 : 53) + (count >= Chest.MostAtOnce ? 1 : 0), 0);
    }

    private void FixFirstSilver()
    {
        if (Stats.Get(FirstSilverKey) == 0)
        {
            if (rewards.Count > 0)
                rewards.RemoveAt(rewards.Count - 1);
            rewards.Add(new(FirstSilverItem, 1));
            Stats.Add(FirstSilverKey);
        }

        // Without a hero there are no battles: who has skipped the tutorial's chest gets its hero here.
        if (InstructorUtil.AllUnlocked().Count == 0)
            rewards.AddRange(TaughtRewards.Where(reward => InstructorItems.IsCard(reward.ID)));
    }
}

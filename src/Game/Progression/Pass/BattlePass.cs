using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Pass.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Pass;

/// <summary>The levels and boxes of the running season. A track is named by its flag, free or gold.</summary>
public static class BattlePass
{
    public const int ExperienceItem = 94;

    /// <summary>The level of the battle pass and the way to the next, from the experience held.</summary>
    public static PassInfo Info => PassInfo.Of(SaveMgr.It.InventoryCtrl.GetCountByID(ExperienceItem), Steps);

    /// <summary>The running season; null between seasons.</summary>
    public static ActiveOpen? Season => TableManager.It.table.ActiveOpenByID.GetValueOrDefault(Save.passport_run_id);

    /// <summary>Of the running season; 0 between seasons.</summary>
    public static long SecondsLeft => Season is { } season
        ? GameApp.GetUtility<TimeUtility>().GetLeftTimeByStamp((long)season.StartTime + season.Duration)
        : 0;

    public static List<PassportUpgradeData> Steps => TableManager.It.table.PassportUpgradeData;

    public static int ExpPerBox => Const.GetIntFromParamater("宝箱需要活跃度");

    public static int MostBoxes => Const.GetIntFromParamater("可领取次数");

    /// <summary>The boxes that the experience beyond the top level has filled, without any limit.</summary>
    public static int BoxesFilled => ExpPerBox > 0 ? Info.BoxExp / ExpPerBox : 0;

    /// <summary>Whether a full box waits. Only the gold pass opens it.</summary>
    public static bool IsBoxDue => Save.passport_box_getNum < Math.Min(MostBoxes, BoxesFilled);

    public static bool HasAnythingToClaim
    {
        get
        {
            foreach (var step in Steps)
            {
                if (CanClaim(step, Passport_line.flag_free) || CanClaim(step, Passport_line.flag_gold))
                    return true;
            }

            return Save.passport_buy_gold && IsBoxDue;
        }
    }

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    public static string RewardOf(PassportUpgradeData step, int track) =>
        track == Passport_line.flag_gold ? step.pay_award : step.free_award;

    public static bool IsClaimed(PassportUpgradeData step, int track) =>
        (Save.passport_get_award_dic.GetValueOrDefault(step.level) & track) != 0;

    public static bool CanClaim(PassportUpgradeData step, int track) =>
        (track == Passport_line.flag_free || Save.passport_buy_gold)
        && !IsClaimed(step, track) && step.level <= Info.Level;

    /// <summary>Claims every reward of a track that is due, and shows them together.</summary>
    public static void ClaimAll(int track)
    {
        var due = Steps.FindAll(step => CanClaim(step, track));
        var rewards = due.SelectMany(step => RewardSystem.ParseArray(RewardOf(step, track))).ToList();
        int kind = track == Passport_line.flag_gold ? RewardKinds.PassGold : RewardKinds.PassFree;
        foreach (var step in due)
        {
            Save.passport_get_award_dic[step.level] =
                GameApp.GetSystem<TaskSystem>().GetAwardGetFlagByLevel(step.level) | track;
            SDKManager.LogRewardGet(kind, step.level);
        }

        UIManager.It.ShowRewards(GameApp.GetSystem<RewardSystem>().AddReward(rewards));
        EventManager.instance.Raise(new Passport_line.Event_flushAfterGetAward());
        GameApp.SendCommand(new Command_save());
    }

    /// <summary>Buys what is missing of the next step with jewels.</summary>
    public static bool BuyRestOfStep()
    {
        var info = Info;
        if (info.IsAtTop || !GameApp.GetUtility<UIUtility>().UseCoin(Const.JewelID, info.PriceOfRest))
            return false;
        GameApp.SendCommand(new Command_passport_buyExp { exp = info.Need - info.Exp });
        return true;
    }

    /// <summary>Opens one box, if one is due and the gold pass is owned.</summary>
    public static bool OpenBox()
    {
        if (!Save.passport_buy_gold || !IsBoxDue || Season is not { } season)
            return false;
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray(season.Unknow));
        GameApp.SendCommand(new Command_passport_getBox());
        UIManager.It.ShowRewards(granted);
        return true;
    }
}

using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.GiftCodes;

/// <summary>The codes that come with the game. Each can be redeemed once in a saved game.</summary>
public static class LocalGiftCodes
{
    private const int LocalBagType = 3;

    private static List<GiftBagData> Gifts => TableManager.It.table.GiftBagData;

    public static bool IsGiftBagCode(int id) => Gifts.Exists(row => row.ID == id);

    /// <summary>The reward text of a row of the gift table.</summary>
    public static string GetGiftBagRewardContent(int id) => Gifts.First(row => row.ID == id).Reward;

    /// <summary>For testers: grants and shows a gift without using up its code.</summary>
    public static void setDebugGift(int id) => UIManager.It.ShowRewards(
        GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray(GetGiftBagRewardContent(id))));

    /// <summary>Marks a gift as redeemed. 0 the first time, -1 after that.</summary>
    public static int GetGiftBagUseTimes(int giftKey) =>
        GameApp.GetModel<SaveModel>().giftbag_get_award_dic.TryAdd(giftKey, 1) ? 0 : -1;

    public static bool IsLocal(string code) => code.Contains("VIP", StringComparison.OrdinalIgnoreCase);

    /// <summary>Grants and marks the code's gift in one step, or says why not.</summary>
    public static void Redeem(string code)
    {
        var save = GameApp.GetModel<SaveModel>();
        string name = code.ToUpperInvariant();
        if (Gifts.Find(row => row.BagType == LocalBagType && row.Name == name) is not { } gift)
        {
            UIManager.It.ShowTips(LanguageConfig.Get("兑换码_无效"));
        }
        else if (GetGiftBagUseTimes(gift.ID) != 0)
        {
            Log.Info($"兑换码 ：{gift.ID} 已经兑换过！");
            UIManager.It.ShowTips(LanguageConfig.Get("该兑换码已领取过。"));
        }
        else
        {
            save.giftbag_reward_run_id = GetGiftBagRewardContent(gift.ID);
            GameApp.SendCommand(new Command_GiftBag_get_one_key());
        }
    }
}

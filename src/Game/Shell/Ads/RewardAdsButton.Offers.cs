/*
 * Lists the offers an advert button can stand for; RewardAdsButton puts a member's name, not its
 * number, into its analytics events and counter key, so shop_ad_chest counts under
 * "shop_ad_chest_ad_use_count".
 */
namespace Kelvory.Game.Shell.Ads;

// The offers.
public sealed partial class RewardAdsButton
{
    /// <summary>The names are part of the keys of the day's counters.</summary>
    public enum E_ad
    {
        /// <summary>
        /// An enum field starts at 0, so ad_key holds this until Init or ChangeKey sets it.
        /// </summary>
        none = 0,
        double_income = 1,
        randomReward_money = 2,
        randomReward_speed = 3,
        randomReward_income = 4,
        onlineReward = 5,
        lucky_spin = 6,
        upgrade_rank_jump = 7,
        coin_not_enough = 8,
        shop_ad_chest = 9,
        shop_ad_jewel = 10,
        indent_refresh = 11,
        indent_reward_chest = 12,
        indent_double_reward = 13,
        daily_package = 14,
        weekly_package = 15,
        task_double = 16,
        offline_double = 17,
        chain_package = 18,
        challege = 19,
        challege_enargy_buy = 20,
        exploration_ad_enter = 21,
        arena_challage = 22,
        arena_refresh = 23,
        indent_active = 24,
        battle_addRate = 25,
    }
}

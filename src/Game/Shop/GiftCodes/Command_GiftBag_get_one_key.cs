using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.GiftCodes;

/// <summary>Grants and shows the gift of a local code, whose reward text the saved game holds.</summary>
public sealed class Command_GiftBag_get_one_key : Command
{
    /// <summary>Called with 0 after the grant and before the save. Nothing in the game sets it.</summary>
    public Action<int>? requestCallback;

    protected override void OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        var gift = RewardSystem.ParseArray(save.giftbag_reward_run_id);
        save.giftbag_reward_run_id = null;
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(gift);
        requestCallback?.Invoke(0);
        UIManager.It.ShowRewards(granted);
        CloudSave.SaveAndUpload().Forget();
    }
}

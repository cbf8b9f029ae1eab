using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>Redeems a gift code with the backend and grants the gift. It always calls back.</summary>
public sealed class Command_GiftBag_Net_get_one_key : Command
{
    public const int Redeemed = 0;
    public const int Refused = 1;

    public string giftBagCodeId = "";

    /// <summary>Receives <see cref="Redeemed"/> or <see cref="Refused"/>.</summary>
    public Action<int>? requestCallback;

    /// <summary>What the player has been given, for the popup.</summary>
    public List<RewardSystem.RewardData> Granted { get; private set; } = [];

    /// <summary>Why the code was refused, for the toast.</summary>
    public string Reason { get; private set; } = "";

    // The backend consumes the code, so quitting the game waits for the gift.
    protected override void OnExecute() => Application.QuitAfter(Run());

    private async Task Run()
    {
        await Wait.Seconds(1, Clock.Real);
        bool redeemed = false;
        try
        {
            redeemed = await Redeem();
        }
        finally
        {
            Log.Info(redeemed ? "兑换码兑换成功" : "兑换码兑换失败！");
            requestCallback?.Invoke(redeemed ? Redeemed : Refused);
        }

        if (!UIManager.It.Exists())
            return;
        if (redeemed)
            UIManager.It.ShowRewards(Granted);
        else
            UIManager.It.ShowTips(Reason);
    }

    private async Task<bool> Redeem()
    {
        string url = Endpoints.OfBackend(Endpoints.GiftCode);
        Log.Info("兑换码礼包:" + url);
        var reply = await HttpHelper.Post(
            url, ("channel_uid", SDK_Channel.It.uid), ("cdk", giftBagCodeId), ("Content-Type", "application/json"));
        if (!reply.IsSuccess)
        {
            Log.Info($"兑换码兑换失败原因:{reply.Message}");
            Reason = reply.Code == HttpHelper.TransportFailure ? LanguageConfig.Get("兑换码_无网络") : reply.Message;
            return false;
        }

        long? id = Reply.WholeNumber(reply["data", "gift_id"]);
        Log.Info($"获取的数据:{reply} gift_id:{id}");
        if (TableManager.It.table.GiftBagData.Find(row => row.ID == id) is not { } gift)
        {
            Log.Error($"The backend has redeemed a code for the unknown gift \"{id}\".");
            Reason = LanguageConfig.Get("兑换码_无效");
            return false;
        }

        Granted = GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray(gift.Reward));
        // The backend now counts the code as used.
        Application.QuitAfter(CloudSave.SaveAndUpload());
        return true;
    }
}

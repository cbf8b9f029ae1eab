using System.Text.Json;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>Fetches the operators' compensation gifts and delivers them by mail.</summary>
public sealed class Command_net_getBuchang : Command
{
    protected override void OnExecute()
    {
        // The backend hands a gift out once: it must go neither to a game that will not be kept nor to a closed one.
        if (CloudSave.MayUpload)
            Application.QuitAfter(Fetch(SDK_Channel.It.uid));
    }

    private static async Task Fetch(string uid)
    {
        Log.Info($"获取补偿显示 begin time:{Clocks.RealNow:0.###},channel_uid:{Fingerprint.Of(uid)}");
        var reply = await HttpHelper.Post(Endpoints.OfBackend(Endpoints.Compensation), ("channel_uid", uid));
        var gifts = reply["data", "gift_ids"];
        if (!reply.IsSuccess)
        {
            Log.Warning($"获取未消费订单失败:{reply.Code}");
        }
        else if (gifts.ValueKind == JsonValueKind.Null)
        {
            Log.Info("没有补偿");
        }
        else if (gifts.ValueKind != JsonValueKind.Array)
        {
            Log.Error("The backend's reply has no list of gifts.");
        }
        else if (gifts.GetArrayLength() > 0)
        {
            // One bad gift does not cost the player the others.
            foreach (var gift in gifts.EnumerateArray())
                Failures.Catch(() => Deliver(gift), nameof(Command_net_getBuchang));
            await CloudSave.SaveAndUpload();
        }
    }

    private static void Deliver(JsonElement gift) => GameApp.SendCommand(new Command_pay_buyItemById
    {
        goodId = checked((int)(Reply.WholeNumber(gift) ?? throw new FormatException("A gift's id is no number."))),
        isBuDan_buy = true,
        isBuchang = true,
        orderId = "test",
    });
}

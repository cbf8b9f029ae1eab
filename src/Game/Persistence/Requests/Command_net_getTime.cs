using Kelvory.Game.Platform.Backend;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>Probes whether the backend answers. The clock keeps the offset of its start.</summary>
public sealed class Command_net_getTime : Command
{
    protected override void OnExecute() => Probe().Forget();

    private static async Task Probe()
    {
        var reply = await HttpHelper.Get(Endpoints.OfBackend(Endpoints.GetTime));
        if (!reply.IsSuccess)
            Log.Warning($"login failed ,use no network mode:{reply.Code}");
    }
}

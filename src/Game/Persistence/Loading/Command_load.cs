using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Loading;

/// <summary>Loads the model without the start-up and its dialogs. It must run before any cell is read.</summary>
public sealed class Command_load : Command
{
    public const string saveKey = SaveModel.Key;

    static Command_load() => Loop.Restarted += static () => (s_useNetSave, s_loadEnd) = (true, false);

    /// <summary>Whether the backend is asked for its copy first.</summary>
    public static bool s_useNetSave { get; set; } = true;

    public static bool s_loadEnd { get; internal set; }

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected override void OnExecute() => Run().Forget();

    private static async Task Run()
    {
        if (s_useNetSave)
        {
            GameApp.SendCommand(new Command_net_getSaveData());
        }
        else
        {
            Log.Info("注意，是本地存档模式");
            if (!Save.Load())
                Log.Info("没有发现saveKey");
            s_loadEnd = true;
        }

        await Wait.Until(static () => s_loadEnd);
        Save.unlock_hash.Remove(E_unlock.士兵偷懒);
    }
}

using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Progression.Tutorial;

namespace Kelvory.Game.Shell;

// Finding the player's game, or beginning one.
public sealed partial class Startup
{
    /// <summary>A game that was left at this step of the tutorial, or before it, begins again.</summary>
    public const int LastRestartedStep = 2024;

    /// <summary>The step of a game that has been through the first segment of the tutorial.</summary>
    public const int FirstStepOfFreePlay = 2026;

    private const int FirstPlayedEra = 2;

    /// <summary>Seconds for which the player waits for the backend before being told, and between two offers.</summary>
    private const double Patience = 8;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Loads the saved game. While the backend does not answer, this machine's copy is offered.</summary>
    private async Task load_start()
    {
        double impatientAt = Clocks.RealNow + Patience;
        var download = CloudSave.Download(onStalled: () => impatientAt = 0);
        Task<bool>? waitOn = null;
        while (!download.IsCompleted)
        {
            await Wait.Frame();
            if (waitOn is { IsCompleted: true })
            {
                if (!await waitOn)
                    CloudSave.PlayLocally();
                (waitOn, impatientAt) = (null, Clocks.RealNow + Patience);
            }
            else if (waitOn == null && Clocks.RealNow >= impatientAt)
            {
                loadingContent.ShowNoNet(SaveDataBase.SaveHandler.IsOpen ? "加载_无网络" : "加载_存档打不开");
                if (CloudSave.HasLocalCopy)
                    waitOn = loadingContent.dialog.Ask("加载_失败标题", "加载_失败正文", "重试", "使用本地存档");
            }
        }

        loadingContent.dialog.Withdraw();
        loadingContent.ShowNoNet(null);
        await download;
    }

    /// <returns>False for a save that this version must not touch.</returns>
    private async Task<bool> load_into_game()
    {
        var store = SaveDataBase.SaveHandler.Store;
        if (SaveMgr.IsOfNewerVersion(store.Document))
        {
            await loadingContent.dialog.Tell("启动_存档标题", "存档版本过新", "设置_退出");
            Application.Quit();
            return false;
        }

        string? outcome = SaveDataBase.SaveHandler.Recovery switch
        {
            Recovery.Backup => "存档损坏",
            Recovery.LocalCopy => "启动_存档用本机",
            Recovery.Mended => "启动_存档已修补",
            Recovery.Lost => "启动_存档无备份",
            _ => null,
        };
        if (outcome != null)
            await loadingContent.dialog.Tell("启动_存档标题", outcome, "确定");

        Save.Load();
        return true;
    }

    private void BeginOrResume()
    {
        var records = SaveMgr.It;
        if (records.IsFirstEnter)
            SaveDataInit();
        Log.Info($" 加载时的新手进度   {Save.guide_index}");
        if (Save.guide_index <= LastRestartedStep)
        {
            var store = SaveDataBase.SaveHandler.Store;
            if (store.Document.Has(SaveModel.Key))
                store.SetAside(store.Document, "replaced");

            // A new game comes here too: the tables count on its getting the starting jewels twice.
            records.IsFirstEnter = true;
            records.mainFactory.Reset();
            SaveDataInit();
            Save.Reset();
            if (TutorialSkip.IsOn)
                TutorialSkip.AdvanceNewGame();
        }

        if (records.mainFactory.EvolutionLv.Value < FirstPlayedEra)
            records.mainFactory.EvolutionLv.Value = FirstPlayedEra;
    }

    /// <summary>Writes the starting values of a new game.</summary>
    private void SaveDataInit()
    {
        var records = SaveMgr.It;
        records.mainFactory.FactoryLevel.Value = Const.GetIntFromParamater("地图1初始家园等级");
        records.mainFactory.Coin.Value = Const.GetDoubleFromParamater("地图1初始金钱");
        records.InventoryCtrl.AppendByID(Const.JewelID, Const.GetIntFromParamater("地图1初始钻石"));
        if (records.playerName.Value == "")
            records.playerName.Value = LanguageConfig.Get("默认名字前缀") + (userID > 0 ? $"{userID}" : "#NoId");
        // A computer's clock can show any year, and the field holds those from 1970 to 2038.
        Save.createRoleTimestamp = (int)Math.Clamp(Clocks.Wall.GetUtcNow().ToUnixTimeSeconds(), 0, int.MaxValue);
    }
}

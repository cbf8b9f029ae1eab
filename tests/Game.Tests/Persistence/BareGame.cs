/*
 * Sets the folder, account and clock first, then lets the download settle which saved game stands,
 * and only then loads the model from it; the caller's onStalled goes to the download, which may
 * have to wait for the backend.
 */
using Kelvory.Engine.Storage;
using Kelvory.Game.Core;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>The part of the start-up that concerns the saved game, without a scene.</summary>
public static class BareGame
{
    public static async Task Start(IFolder files, string uid = "player", Action? onStalled = null)
    {
        var clock = GameApp.GetUtility<TimeUtility>();
        PlayerFolder.Files = files;
        SDK_Channel.It.uid = uid;
        Time.CustomTicksFunc = clock.GetNow;
        await clock.syncInternetTime();
        await CloudSave.Download(onStalled);
        GameApp.GetModel<SaveModel>().Load();
        _ = SaveMgr.It;
    }
}

using System.Runtime.CompilerServices;
using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>
/// What this test program does instead of its tests when it is started to be killed: it plays as fast as it can until
/// it is killed. Each second earns one coin, one jewel and one shooter, so in a whole game the three are equal.
/// </summary>
internal static class KilledPlayer
{
    public const string FolderVariable = "KELVORY_KILLED_PLAYER";

    /// <summary>Ends a child process that was never killed.</summary>
    private const int LongestRun = 100_000;

    [ModuleInitializer]
    internal static void PlayIfAsked()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } path)
            return;
        Loop.Reset();
        Log.Written += (level, text, _) =>
        {
            if (level != LogLevel.Info)
                Console.WriteLine(text);
        };
        TableManager.It.table = new Table { ItemData = { new() { ID = Const.JewelID, CanPile = true } } };
        BareGame.Start(new DiskFolder(path)).Forget();

        var model = GameApp.GetModel<SaveModel>();
        var (coin, inventory) = (SaveMgr.It.mainFactory.Coin, SaveMgr.It.InventoryCtrl);
        Console.WriteLine($"{coin.Value} {inventory.GetCountByID(Const.JewelID)} {model.barrack_ss}");
        model.guide_index = SaveModel.FirstKeptStep;
        GameApp.SendCommand(new Command_start_circle_saveToNet());
        for (int second = 0; second < LongestRun; second++)
        {
            coin.Value++;
            inventory.AppendByID(Const.JewelID, 1);
            model.barrack_ss++;
            for (int frame = 0; frame < 4; frame++)
            {
                Loop.Step(.25f);
                SaveDataBase.SaveHandler.AutoTickSave(.25f);
            }

            Console.WriteLine(model.barrack_ss);
        }

        Environment.Exit(1);
    }
}

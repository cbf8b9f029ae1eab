using Kelvory.Engine.Scene;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Rewards.Features;

/// <summary>Base of the tests that write rows of the unlock table and then begin a game on them.</summary>
public abstract class UnlockTest : GameTest
{
    /// <summary>Two features that no test gives a tutorial unless it says so.</summary>
    protected const E_unlock Feature = E_unlock.设置, Other = E_unlock.盾兵;

    protected UnlockTest() => TableManager.It.table = TableManager.Read();

    protected static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected static FactoryData Home => SaveMgr.It.mainFactory;

    protected static void Row(E_unlock feature, ECondition kind, int parameter = 0, bool tutorial = false) =>
        TableManager.It.table.UnlockDataByKey[$"{feature}"] =
            new() { Key = $"{feature}", condition1 = $"{kind}", param1 = parameter, backHome = tutorial ? 1 : 0 };

    protected static void EnterFactory() => Stage.Add(new SceneObject("Factory")).Add<Factory>();

    /// <summary>The whole start-up, and the first check of the game's values.</summary>
    protected void Begin()
    {
        Unlocks.SetScriptable();
        EnterFactory();
        Startup.Inited = true;
        Play(1.6);
    }
}

using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Shop.JewelJar;

/// <summary>
/// The jewel jar: finished orders fill it, and a full one can be bought. A jar whose time is over stays until the next
/// start of the game, which replaces it with the first.
/// </summary>
public sealed class IndentJewelPackageSystem : GameSystem
{
    private const int FirstJar = 1;

    /// <summary>The row of the present jar; null before the first.</summary>
    public IndentJewelActiveData? Jar => Jars.GetValueOrDefault(saveData.Value.currentID);

    /// <summary>The jewels in the jar. They may be more than a purchase pays.</summary>
    public int Jewels => (Jar?.InitJewelCount ?? 0) + saveData.Value.addJewelCount;

    public long SecondsLeft => Math.Max(0, saveData.Value.endTime - Time.Ticks);

    private static Dictionary<int, IndentJewelActiveData> Jars => TableManager.It.table.IndentJewelActiveDataByID;

    private SaveDataAny<SData> saveData { get; } = new("IndentJewelPackage", default);

    /// <summary>Starts the jar when its feature is open, and then runs the action.</summary>
    public void SetUnlockAction(Action? OnUnlock) => GameApp.GetUtility<UnlockUtility>().Registor(E_unlock.金猪活动, () =>
    {
        Unlock();
        OnUnlock?.Invoke();
    });

    public void Unlock()
    {
        if (saveData.Value.endTime < Time.Ticks)
            OpenPackage(FirstJar);
    }

    public void OpenPackage(int id) =>
        saveData.Value = new SData { currentID = id, endTime = Time.Ticks + Jars[id].LimitTime };

    /// <summary>The present jar. Its row is null before the first.</summary>
    public void GetData(out IndentJewelActiveData? cfg, out long endTime, out int addJewelCount) =>
        (cfg, endTime, addJewelCount) = (Jar, saveData.Value.endTime, saveData.Value.addJewelCount);

    public bool IsFinish() => Jewels >= Jar?.FinishJewelCount;

    /// <summary>Adds the jewels for a finished order. A quality that the jar's row does not list adds none.</summary>
    public void OnFinishIndent(IndentCore.IndentQuality quality) =>
        Add(Jar?.IndentToJewelCount.ElementAtOrDefault((int)quality - 1) ?? 0);

    /// <summary>Goes on to the next jar, or from the last to the first. It grants nothing.</summary>
    public void Buy()
    {
        int next = Jars.ContainsKey(saveData.Value.currentID + 1) ? saveData.Value.currentID + 1 : FirstJar;
        OpenPackage(next);
        SDKManager.LogRewardGet(49, next);
    }

    /// <summary>What the purchase of the present jar pays; before the first jar, what that would.</summary>
    public RewardSystem.RewardData Payout() => new(Const.JewelID, (Jar ?? Jars[FirstJar]).FinishJewelCount);

    public void debug_addValue() => Add(1000);

    protected override void OnInit() =>
        GameApp.RegisterEvent<IndentCore.Event_IndentReward>(e => OnFinishIndent(e.indent.diff));

    private void Add(int jewels) =>
        saveData.Value = saveData.Value with { addJewelCount = saveData.Value.addJewelCount + jewels };

    /// <summary>The saved jar: its level, the second at which it ends, and the jewels that orders have added.</summary>
    public record struct SData(int currentID, long endTime, int addJewelCount);
}

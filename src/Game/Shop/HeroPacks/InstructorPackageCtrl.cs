using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Shop.HeroPacks;

/// <summary>
/// Timed packs of a hero's chips. A new hero opens one, and buying it opens its follower. Only the first three
/// entries are ever shown; one that has run out starts again when the game starts more than a day later.
/// </summary>
public static class InstructorPackageCtrl
{
    private const int MostShown = 3;
    private const long RestSeconds = 86400;

    public static SaveList<PackageSaveData> PackageDatas => GameApp.GetSystem<PackSystem>().HeroPacks;

    private static List<InstructorPackage> Rows => TableManager.It.table.InstructorPackage;

    public static InstructorPackage Row(int packageID) => TableManager.It.table.InstructorPackageByID[packageID];

    public static void Init()
    {
        for (int i = 0; i < PackageDatas.Count; i++)
        {
            if (SecondsLeft(PackageDatas[i]) < -RestSeconds)
                PackageDatas[i] = PackageDatas[i] with { startTime = Time.Ticks };
        }
    }

    public static void TriggerByInstructor(InstructorUtil.Event_NewInstructor newInstructor)
    {
        if (Rows.Find(row => row.TriggerByInstructorID == newInstructor.instructorID) is { } pack)
            Unlock(pack.ID);
    }

    public static void Unlock(int packageID)
    {
        if (IndexOf(packageID) < 0)
            PackageDatas.Add(new PackageSaveData(packageID, Time.Ticks));
    }

    /// <summary>Negative once the pack has run out.</summary>
    public static long SecondsLeft(PackageSaveData pack) => pack.startTime + Row(pack.packageID).LimitTime - Time.Ticks;

    public static bool ShowEnterButton() => ShopCtrl.IsOpen(E_unlock.英雄礼包)
        && PackageDatas.Value.FindIndex(static pack => SecondsLeft(pack) > 0) is >= 0 and < MostShown;

    public static List<PackageSaveData> GetShowPackages() =>
        [.. PackageDatas.Take(MostShown).Where(pack => SecondsLeft(pack) > 0)];

    /// <summary>Removes a pack and puts its follower, if it has one, in its place.</summary>
    public static void BuyFinish(int packageID)
    {
        int index = IndexOf(packageID);
        if (index < 0)
            return;
        if (Rows.Find(row => row.TriggerByOtherPackageID == packageID) is { } follower)
            PackageDatas[index] = new PackageSaveData(follower.ID, Time.Ticks);
        else
            PackageDatas.RemoveAt(index);
        SDKManager.LogRewardGet(48, packageID);
    }

    private static int IndexOf(int packageID) => PackageDatas.Value.FindIndex(pack => pack.packageID == packageID);

    /// <summary>A pack and the second at which its present offer began.</summary>
    public record struct PackageSaveData(int packageID, long startTime);
}

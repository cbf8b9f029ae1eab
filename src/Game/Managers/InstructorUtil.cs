using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers;

/// <summary>
/// The rules of the heroes, whom names and tables call instructors or managers. This part says who is
/// owned, how one is obtained, and in which order they are listed.
/// </summary>
public static partial class InstructorUtil
{
    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    /// <summary>Subscribes to granted cards and to changes of chips. Calling it again adds nothing.</summary>
    public static void Init()
    {
        var rewards = GameApp.GetSystem<RewardSystem>();
        rewards.SpecialAddRewardFunc -= OnGetInstructor;
        rewards.SpecialAddRewardFunc += OnGetInstructor;
        Inventory.OnChanged -= OnChipCountChange;
        Inventory.OnChanged += OnChipCountChange;
        Home.managerPlanDatas.RemoveAll(
            plan => !InstructorRows.Exists(plan.managerId) || AreaRows.Base(plan.areaId) == null);
    }

    /// <summary>0 for a hero who is not owned.</summary>
    public static int GetLevel(int instructorId) => Home.ManagerDatas[instructorId].level;

    public static bool IsOwned(int instructorId) => GetLevel(instructorId) > 0;

    /// <summary>How many heroes the player owns.</summary>
    public static int GetOnwerCount() => Home.ManagerDatas.Count;

    public static string GetShowName(int Id) => LanguageConfig.Get(InstructorRows.Base(Id).NameKey);

    /// <summary>The soldier line that the hero leads.</summary>
    public static SoldierType GetLine(int instructorId) => (SoldierType)InstructorRows.Base(instructorId).Type;

    /// <summary>How many of the hero's own chips the player holds.</summary>
    public static int GetChipCount(int instructorId) => Inventory.GetCountByID(InstructorItems.ChipOf(instructorId));

    /// <summary>The hero to whom a chip belongs; 0 if there is none.</summary>
    public static int GetFromChipId(int chipId) => InstructorRows.All.Find(row => row.ManagerChipID == chipId)?.ID ?? 0;

    public static List<int> All() => InstructorRows.All.ConvertAll(row => row.ID);

    /// <summary>The heroes whom the player owns, in table order.</summary>
    public static List<int> AllUnlocked() => All().FindAll(IsOwned);

    /// <inheritdoc cref="AllUnlocked()"/>
    public static List<int> AllUnlocked(SoldierType type) => AllUnlocked().FindAll(id => GetLine(id) == type);

    /// <summary>Sorts in place: the owned by power, then the others by how near they are to being unlocked.</summary>
    public static List<int> Sort(List<int> ids)
    {
        int[] sorted = [.. ids.OrderByDescending(Standing)];
        ids.Clear();
        ids.AddRange(sorted);
        return ids;

        static (bool, int, bool, int, int) Standing(int id) => IsOwned(id)
            ? (true, GetPower(id), false, 0, 0)
            : (false, 0, HasRedpoint(id), GetChipCount(id), InstructorRows.Base(id).Quality);
    }

    public static List<int> Sort(List<int> ids, Comparison<int> compareFunc)
    {
        ids.Sort(compareFunc);
        return ids;
    }

    /// <summary>The hero's battle power at the saved rank and level.</summary>
    public static int GetPower(int instructorId) =>
        GameApp.GetSystem<FightSystem>().GetPowerByInstructorID(instructorId);

    /// <summary>Whether the player can pay to unlock the hero, or for the next rank or level.</summary>
    public static bool HasRedpoint(int instructorID)
    {
        if (CanUnlock(Home, instructorID, out int chips) == CanUpgradeResult.Seccess)
            return GetChipCount(instructorID) >= chips;
        return CanAffordRank(instructorID)
            || (CanUpgrade(Home, instructorID, out int coins) == CanUpgradeResult.Seccess
                && Inventory.HasCountByID(Const.ManagerCoinID, coins));
    }

    /// <summary>The red point of the home screen's button.</summary>
    public static bool HasRedpoint() => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.经理按钮)
        && InstructorRows.All.Exists(static row => HasRedpoint(row.ID));

    /// <summary>The first card of a hero gives the hero, every further one gives chips.</summary>
    private static void OnGetInstructor(int id, int count, List<RewardSystem.RewardData> results)
    {
        if (count < 1 || !InstructorItems.IsCard(id)
            || !TableManager.It.table.ItemDataByID.TryGetValue(id, out var card))
        {
            return;
        }

        var hero = InstructorRows.Base(card.TypeID);
        if (!IsOwned(hero.ID))
        {
            results.Add(new RewardSystem.RewardData(id, count--));
            SetLevel(Home, hero.ID, 1);
            JoinFormation(hero.ID);
            GameApp.SendEvent(new Event_NewInstructor { instructorID = hero.ID });
        }

        if (count < 1)
            return;
        int chips = int.CreateSaturating((long)count * hero.ExchangeChipCount);
        results.Add(new RewardSystem.RewardData(hero.ManagerChipID, chips));
        GameApp.GetSystem<RewardSystem>().AddReward(hero.ManagerChipID, chips);
    }

    private static void OnChipCountChange(string key, InventoryCtrl.InventoryChangeData change)
    {
        if (InstructorItems.IsChip(change.id) && GetFromChipId(change.id) is > 0 and int hero)
            CheckMaxChipRecycle(hero);
    }

    private static void JoinFormation(int instructorId) =>
        GameApp.SendCommand(new Command_battle_auto_up_new_get_instructor { instructorId = instructorId });

    /// <summary>Sent through the root when a hero becomes owned, by a card or for chips.</summary>
    public sealed class Event_NewInstructor
    {
        public int instructorID;
    }
}

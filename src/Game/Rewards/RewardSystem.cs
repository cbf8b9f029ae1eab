using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards;

/// <summary>
/// Gives the player anything that a table or a text can name. A grant returns what was really given, for the caller to
/// show: the contents of a package, the coins of an income card, nothing for what could not be granted.
/// </summary>
public sealed partial class RewardSystem : GameSystem
{
    /// <summary>The cards that pay coin income, with their minutes.</summary>
    private static readonly Dictionary<int, int> IncomeCards = new() { [111] = 10, [112] = 30, [113] = 90 };

    /// <summary>Sent for every payment of a walker, so it is allocated only once.</summary>
    private readonly Command_task_addValue countCoins = new() { type = Command_task_addValue.E_countType.money };

    /// <summary>A draw by chance has been granted in this frame.</summary>
    private bool isSaveDue;

    /// <summary>
    /// Called first with the id and count of every grant. The listener that owns the id grants it and adds the result
    /// to the list, which ends the grant; all others leave the list unchanged.
    /// </summary>
    public event Action<int, int, List<RewardData>>? SpecialAddRewardFunc;

    /// <summary>The values of the item table's type column.</summary>
    public enum ItemType
    {
        None = 0,
        Inventory = 1,
        InstructorChip = 4,
        Package = 5,
        Chest = 6,
        PackageSelectOne = 7,
    }

    /// <summary>The two items that do not live in the inventory.</summary>
    public enum SperItemID
    {
        FactoryCoin = Const.CoinID,
        FactoryLevel = Const.StarID,
    }

    private static Table Tables => TableManager.It.table;

    private static FactoryData Home => SaveMgr.It.mainFactory;

    public List<RewardData> AddReward(int id, int count)
    {
        List<RewardData> granted = [];
        SpecialAddRewardFunc?.Invoke(id, count, granted);
        if (granted.Count > 0)
            return granted;
        switch ((SperItemID)id)
        {
            case SperItemID.FactoryCoin:
                AddFactoryCoin(count);
                return [new RewardData(id, count)];
            case SperItemID.FactoryLevel:
                return AddHomeLevels(count);
            default:
                return AddItem(id, count);
        }
    }

    /// <summary>Grants a large amount, which only coins can have, and returns whether it did.</summary>
    public bool AddReward(int id, double count)
    {
        if (id == Const.CoinID)
            AddFactoryCoin(count);
        else
            Log.Error("数量用Double类型的应该只有工厂货币！！！");
        return id == Const.CoinID;
    }

    public List<RewardData> AddReward(RewardData data)
    {
        // Merging can leave coins in both amounts.
        if (data.BigCount > 0)
            return AddReward(data.ID, data.BigCount + data.Count) ? [data] : [];
        return data.Count > 0 ? AddReward(data.ID, data.Count) : [];
    }

    /// <summary>Grants each entry and returns all that was given, merged by item.</summary>
    public List<RewardData> AddReward(IEnumerable<RewardData> datas)
    {
        List<RewardData> granted = [];
        // Copied: merging changes entries, and these belong to the caller.
        foreach (var data in datas)
            Combine(granted, AddReward(new RewardData(data.ID, data.Count) { BigCount = data.BigCount }));
        return granted;
    }

    /// <summary>If a save comes first, it is granted then, because the caller has already marked it as paid.</summary>
    public void AddRewardInNextFrame(RewardData data)
    {
        bool isOwed = true;
        SaveDataBase.SaveHandler.Saving += Grant;
        Later().Forget();

        async Task Later()
        {
            await Wait.Frame();
            Grant();
        }

        void Grant()
        {
            SaveDataBase.SaveHandler.Saving -= Grant;
            if (isOwed)
            {
                isOwed = false;
                AddReward(data);
            }
        }
    }

    /// <summary>Adds coins, without any limit. What is gained counts for tasks.</summary>
    /// <param name="ignoreMaxLimit">Changes nothing, since there is no limit.</param>
    public void AddFactoryCoin(double count, bool ignoreMaxLimit = false)
    {
        if (count > 0)
        {
            countCoins.value = count;
            GameApp.SendCommand(countCoins);
        }

        Home.Coin.Value += count;
    }

    protected override void OnInit()
    {
        EventManager.instance.AddListener<StatusBar_dynamic.Event_flush_statusBar_show_num>(static e =>
        {
            if (e.flag == Const.StatusIncomekey)
                perMinIncoming = e.showNum;
        });
        // The next announcement may be a second away, and what is promised until then must be what is paid.
        IncomeUtil.OnIncomeChange += static (current, _) => perMinIncoming = current;
        SpecialAddRewardFunc += PayIncomeCards;
    }

    /// <summary>Saves all draws of a frame in the next, when whoever grants them has also marked them as paid.</summary>
    private async Task SaveDraws()
    {
        if (isSaveDue)
            return;
        isSaveDue = true;
        await Wait.Frame();
        isSaveDue = false;
        await CloudSave.SaveAndUpload();
    }

    private void PayIncomeCards(int id, int count, List<RewardData> granted)
    {
        if (!IncomeCards.TryGetValue(id, out int minutes))
            return;
        double sum = perMinIncoming * minutes * count;
        AddFactoryCoin(sum);
        granted.Add(Coins(sum));
    }

    private List<RewardData> AddItem(int id, int count)
    {
        if (!Tables.ItemDataByID.TryGetValue(id, out var item))
        {
            Log.Error($"获得了一个道具表中没有的:Id={id}");
            return [];
        }

        if ((ItemType)item.Type != ItemType.Package)
        {
            SaveMgr.It.InventoryCtrl.AppendByID(id, count);
            return [new RewardData(id, count)];
        }

        // Not merged: each package shows what it held.
        List<RewardData> granted = [];
        for (int i = 0; i < count; i++)
            granted.AddRange(AddReward(GetFromRewardConfig(item.TypeID)));
        SaveDraws().Forget();
        return granted;
    }
}

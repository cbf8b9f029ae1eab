using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Orders.Voyage;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using SoldierType = Kelvory.Game.Areas.SoldierType;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>
/// The rules of the customer orders ("indents"): three offers, of which one is accepted, filled with soldiers, sent on
/// its expedition and paid. Each step refuses in a state that does not allow it; see docs/orders.md.
/// </summary>
public static partial class IndentCore
{
    /// <summary>The item that halves the soldiers of an order.</summary>
    public const int discountID = 15;

    private const int OfferCount = 3;
    private const int TutorialSeconds = 10;
    private const string RewardedKey = "indent_reward_count";

    private static bool awaitsLandmark;

    static IndentCore() => Loop.Restarted += static () => (factory, awaitsLandmark) = (null, false);

    /// <summary>The base whose orders these are; null before the base is entered.</summary>
    public static FactoryData? factory { get; private set; }

    public static IndentSaveData Data => Home.Indents.Value;

    /// <summary>The accepted order. Meaningful from the state Property on.</summary>
    public static Indent Current => Data.indents[Data.currentIndent];

    /// <summary>Seconds until the expedition is back, or until the first offers come.</summary>
    public static long SecondsLeft => TimeMark.SecondsLeft(Data.next_indent_time, Time.Ticks, Row.Cooltime);

    /// <summary>The time cards that end the expedition now: one for each minute begun.</summary>
    public static int SpeedUpCost => (int)Math.Ceiling(SecondsLeft / 60.0);

    private static FactoryData Home => factory ?? SaveMgr.It.mainFactory;

    private static ExpeditionData Row =>
        TableManager.It.table.ExpeditionData.FindLast(row => row.FactoryLevel <= Home.FactoryLevel.Value)!;

    private static int ExpeditionSeconds => Row.Cooltime - (int)FactoryBoost.It.IndentCoolingTimeReduce;

    /// <summary>Binds the base and catches up with the clock.</summary>
    public static void Init(FactoryData _factory)
    {
        factory = _factory;
        // A damaged record may point at no order: then the first offer is taken, or new ones are drawn.
        if (Data.currentIndent < 0 || Data.currentIndent >= Data.indents.Count)
        {
            Data.currentIndent = 0;
            if (Data.indents.Count == 0)
                Data.state = IndentState.None;
            Home.Indents.Save();
        }

        CheckClock();

        // Only when the landmark unlocks during play: otherwise every restart would be a free refresh.
        if (awaitsLandmark || GameApp.GetModel<SaveModel>().unlock_hash.Contains(E_unlock.时代地标))
            return;
        awaitsLandmark = true;
        GameApp.GetUtility<UnlockUtility>().Registor(E_unlock.时代地标, static () =>
        {
            if (CurrentState() == IndentState.CanReceive && !GameApp.GetSystem<GuideSystem>()._guideShow)
                RefreshIndent(IndentRefreshType.Auto);
        });
    }

    public static IndentState CurrentState() => factory == null ? IndentState.None : Data.state;

    /// <summary>How many orders have been paid.</summary>
    public static int Stats_FinishCount() => (int)SaveMgr.It.stats.Get(RewardedKey);

    /// <summary>Draws the first offers, ends the expedition or applies the time limit, whichever is due.</summary>
    public static void CheckClock()
    {
        // What an offer pays depends on boosts and events, which are loaded last.
        if (Data.state == IndentState.None && SecondsLeft == 0 && GameApp.InitOver)
            RefreshIndent(IndentRefreshType.Auto);
        CheckIndentFinish();
        CheckIndentTimeout();
    }

    /// <summary>Draws three new offers, of which one may be a chest offer.</summary>
    public static void RefreshIndent(IndentRefreshType refreshType)
    {
        List<Indent> offers = [.. Enumerable.Range(0, OfferCount).Select(_ => CreateIndent(Row, chest_reward: false))];
        if (ChestOffers.Draw())
            offers[Chance.Range(0, OfferCount)] = CreateIndent(Row, chest_reward: true);
        Offer(offers);
        if (refreshType != IndentRefreshType.Auto)
            SDKManager.LogIndentRefresh(useJewel: refreshType == IndentRefreshType.Jewel);
    }

    /// <inheritdoc cref="OfferMaker.Draw"/>
    public static Indent CreateIndent(ExpeditionData currentConfig, bool chest_reward) =>
        new OfferMaker(Home, currentConfig).Draw(chest_reward);

    /// <summary>The offers of the tutorial's first lesson: one warrior each.</summary>
    public static void CreateGuideIndents() => OfferLesson(1, IndentQuality.Easy);

    /// <summary>The offers of the tutorial's second lesson; the one in the middle pays a golden key.</summary>
    public static void CreateGuideIndents2() => OfferLesson(2, IndentQuality.Diff);

    /// <inheritdoc cref="OfferMaker.ForLesson"/>
    public static Indent CreateGuideIndent(ExpeditionData currentConfig, int guide_index, IndentQuality diff) =>
        new OfferMaker(Home, currentConfig).ForLesson(guide_index, diff);

    /// <summary>The training tier that drawn orders ask of a line at the present home level.</summary>
    public static int RequireSoldierLevel(SoldierType soldierType) =>
        OfferMaker.TierAt(Home.FactoryLevel.Value, soldierType);

    /// <summary>Whether the line's camp of this tier is built.</summary>
    public static bool SoldierLevelIsAchieved(SoldierType st, int level) =>
        Home.RankOf(TrainingUtil.GetTraining(st, level)) > 0;

    /// <summary>The index of the first offer of the highest quality.</summary>
    public static int CanReceiveBestIndent() => Data.indents.Index().MaxBy(offer => offer.Item.diff).Index;

    /// <summary>The soldiers that remain of a number when the discount item is used.</summary>
    public static int Discounted(int soldiers) => (soldiers + 1) / 2;

    /// <summary>Accepts an offer, if offers are open. The discount counts only if its item could be taken.</summary>
    public static bool Receive(int index, bool use_discount)
    {
        if (Data.state != IndentState.CanReceive || Data.indents.ElementAtOrDefault(index)?.refused != false)
            return false;
        Data.currentIndent = index;
        var order = Current;
        order.useDiscount = use_discount && SaveMgr.It.InventoryCtrl.TryReduceByID(discountID, 1);
        if (order.useDiscount)
            order.requires = order.requires.ConvertAll(one => one with { require_num = Discounted(one.require_num) });
        order.receive_time = Time.Ticks;
        SetState(IndentState.Property);
        Announce();
        SDKManager.LogReceiveIndent(order);
        // An order that asks for nobody would wait for a delivery forever.
        if (CheckIndentPropertyFinish(order))
            BattleStart();
        return true;
    }

    /// <summary>Whether the accepted order would take a soldier of this line.</summary>
    public static bool CheckProductIsSatisfy(SoldierType type) => OpenRequirement(type) >= 0;

    public static bool CheckProductIsSatisfy(SoldierType type, IndentRequire require) =>
        require.completeNum < require.require_num
        && (require.require_product_type == type || require.require_product_type == SoldierType.None);

    /// <summary>Counts a soldier who has reached the ship. The last one starts the expedition.</summary>
    /// <returns>False when no accepted order wants him.</returns>
    public static bool AddProgress(SoldierType type)
    {
        int index = OpenRequirement(type);
        if (index < 0)
            return false;
        var requires = Current.requires;
        requires[index] = requires[index] with { completeNum = requires[index].completeNum + 1 };
        Home.Indents.Save();
        if (CheckIndentPropertyFinish(Current))
            BattleStart();
        GameApp.SendCommand(new Command_soldier_onBoat { soldierType = type });
        return true;
    }

    /// <summary>Whether all soldiers have been delivered.</summary>
    public static bool CheckIndentPropertyFinish(Indent indent) =>
        indent.requires.TrueForAll(one => one.completeNum >= one.require_num);

    /// <summary>Starts the expedition.</summary>
    public static void BattleStart()
    {
        int seconds = ExpeditionSeconds;
        if (GameApp.GetSystem<GuideSystem>()._guideShow)
        {
            seconds = TutorialSeconds;
            Log.Info("强制修改时间");
        }

        Data.next_indent_time = Time.Ticks + seconds;
        SetState(IndentState.Battling);
        Failures.Catch(() => GameApp.SendCommand(new Command_show_start { showTime = seconds }));
    }

    /// <summary>Ends the expedition if its time has come.</summary>
    public static void CheckIndentFinish()
    {
        if (Data.state != IndentState.Battling || SecondsLeft > 0)
            return;
        SetState(IndentState.Finished);
        Announce();
    }

    /// <summary>Fails an order that is still under way after its time limit, if it has one.</summary>
    public static void CheckIndentTimeout()
    {
        if (Data.state != IndentState.Battling || Current is not { limit_finish_time: > 0 } order
            || order.receive_time + order.limit_finish_time >= Time.Ticks)
        {
            return;
        }

        SetState(IndentState.Timeout);
        Announce();
    }

    /// <summary>Ends the expedition at once.</summary>
    public static void BattleFinish()
    {
        if (Data.state != IndentState.Battling)
            return;
        SetState(IndentState.Finished);
        CallShipBack();
    }

    /// <summary>Pays the finished order, counts it for the tasks and draws new offers.</summary>
    /// <returns>False when no order is finished: nothing was paid.</returns>
    public static bool Reward(bool isDouble)
    {
        if (Data.state != IndentState.Finished)
            return false;
        var order = Current;
        SaveMgr.It.stats.Add(RewardedKey);
        if (order.diff == IndentQuality.Diff)
            ChestOffers.CountPaid();

        // A listener that fails must not leave the order to be paid again.
        foreach (var reward in order.rewards)
            Failures.Catch(() => Pay(reward, isDouble));
        Failures.Catch(() => GameApp.SendEvent(new Event_IndentReward { indent = order }));
        SDKManager.LogFinishIndent(order);
        Reset();
        GameApp.SendCommand(new Command_task_addValue { type = Command_task_addValue.E_countType.indent, value = 1 });
        return true;
    }

    /// <summary>Abandons the accepted order, unless it is finished. Delivered soldiers do not come back.</summary>
    public static void Giveup()
    {
        if (Data.state is not (IndentState.Property or IndentState.Battling or IndentState.Timeout))
            return;
        SDKManager.LogGiveIndent(Current);
        Reset();
        CallShipBack();
    }

    /// <summary>Turns an offer down. When all are refused, new ones are drawn.</summary>
    public static void Refuse(int index)
    {
        if (Data.state != IndentState.CanReceive)
            return;
        Data.indents[index].refused = true;
        Home.Indents.Save();
        SDKManager.LogRefuseIndent(Data.indents[index]);
        if (Data.indents.TrueForAll(offer => offer.refused))
            Reset();
    }

    /// <summary>Forgets the order and draws new offers.</summary>
    public static void Reset()
    {
        Data.next_indent_time = Time.Ticks + ExpeditionSeconds;
        RefreshIndent(IndentRefreshType.Auto);
        Announce();
    }

    private static int OpenRequirement(SoldierType type) => CurrentState() == IndentState.Property
        ? Current.requires.FindIndex(one => CheckProductIsSatisfy(type, one))
        : -1;

    private static void OfferLesson(int lesson, IndentQuality middle) => Offer(
        [.. new[] { IndentQuality.Easy, middle, IndentQuality.Normal }.Select(q => CreateGuideIndent(Row, lesson, q))]);

    private static void Offer(List<Indent> offers)
    {
        Data.indents = offers;
        SetState(IndentState.CanReceive);
    }

    private static void Pay(RewardSystem.RewardData reward, bool isDouble)
    {
        if (isDouble)
            reward.Multi(2);
        GameApp.GetSystem<RewardSystem>().AddReward(reward);
        SDKManager.LogCurrencyChange(reward.ID, reward.Count, "OrderGet");
    }

    private static void CallShipBack() => GameApp.SendCommand(new Command_show_boat_soonBack());

    private static void SetState(IndentState state)
    {
        Data.state = state;
        Home.Indents.Save();
    }

    private static void Announce() => EventManager.instance.Raise(new UpdateIndent());
}

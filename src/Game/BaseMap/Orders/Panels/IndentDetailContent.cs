/*
 * Shows one order of the record and turns the player's clicks into calls on the order rules in
 * IndentCore. Init wires the buttons and sub-views once. Show then picks an order by index, reads
 * the state and passes both to the parts. OnUpdate keeps the countdown, the soldier rows and the
 * speed-up price current between calls of Show. The handlers check the state again when they run,
 * since it can move on while a dialog or an advert is open.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.BaseMap.Orders.Voyage;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

/// <summary>One order in full, with the buttons for all that the player can do with it.</summary>
public sealed partial class IndentDetailContent : UIBase
{
    public BtnContent btns = new();
    public BaseDescContent descContent = new();
    public SpendContent spendContent = new();
    public RewardContent rewardContent = new();
    public DiscountContent discountContent = new();
    public SceneObject finishedTag = null!;

    private readonly Shown<(int Held, int Cost)> shownSpeedUp = new();
    private UIPanel context = null!;
    private Indent? indent;
    private int indentIndex;

    /// <summary>An accepted order has been halved already.</summary>
    private bool PreviewsDiscount => CurrentState() == IndentState.CanReceive && discountContent.IsOn;

    public void Init(UIPanel context)
    {
        this.context = context;
        btns.btnReceive.Clicked += () =>
        {
            // The tutorial's counter rises only if the order was really accepted.
            if (Accept(indent, discountContent.IsOn))
                GameApp.GetModel<SaveModel>().guide_receiveOrderNum++;
        };
        btns.btnGiveup.Clicked += AskToGiveUp;
        btns.btnRefuse.Clicked += () =>
        {
            Refuse(indentIndex);
            UIManager.It.Find<IndentCenterContent>()?.RefreshView();
        };
        btns.btnReward.Clicked += () => Reward(isDouble: false);
        btns.btnReward_big.Clicked += () => Reward(isDouble: false);
        btns.btnJumpBattle.AddListener(SpeedUp);
        // Switching runs Show again for the same order, so that the advert callback below captures
        // the new setting of the switch.
        discountContent.Init(() => Show(indentIndex));
        spendContent.Init();
        rewardContent.Init();
    }

    /// <summary>Shows one of the record's three orders.</summary>
    public void Show(int index)
    {
        Object.Active = true;
        var (order, state) = (Data.indents[index], CurrentState());
        (indent, indentIndex) = (order, index);
        finishedTag.Active = state == IndentState.Finished;
        // Comes before the switch is read for the advert below, because Refresh turns it off when
        // no discount item is held.
        discountContent.Refresh(order, state);
        descContent.Show(order);
        rewardContent.Refresh(order);
        btns.Refresh(order, state);

        // Each advert applies to the order that was shown when it began.
        bool withDiscount = discountContent.IsOn;
        btns.btnAdReceive.Init(RewardAdsButton.E_ad.indent_reward_chest, LL("接受"), () => Accept(order, withDiscount));
        // By the end of the advert another order may be the current one, and then nothing is paid.
        // Reward itself checks that the order is finished.
        btns.btnAdDoubleReward.Init(RewardAdsButton.E_ad.indent_double_reward, LL("双倍领取"), () =>
        {
            if (order == Current)
                Reward(isDouble: true);
        });
        // Brings the rows, timer and price in line at once instead of with the next update.
        OnUpdate();
    }

    public void Hide() => Object.Active = false;

    /// <summary>Collects the finished order. Nothing happens if it has been collected already.</summary>
    public void Reward(bool isDouble)
    {
        if (CurrentState() != IndentState.Finished)
            return;
        // Closing brings back the home screen, to whose buttons the rewards fly.
        context.Close();
        // Fetched before the payout, so that Fly has the order that was paid, whatever the payout
        // does to the record.
        var order = Current;
        IndentCore.Reward(isDouble);
        rewardContent.Fly(order);
        Sounds.Play("ui_task_done");
        GameApp.SendCommand(new Command_show_boat_soonBack());
        GameApp.SendCommand(new Command_show_get_box());
    }

    protected override void OnUpdate()
    {
        // There is no order before the first Show. A closing panel keeps its last content,
        // although accepting or collecting may already have changed the record.
        if (indent == null || context.State == UIPanel.PanelState.Closing)
            return;
        descContent.RefreshTimer();
        spendContent.Refresh(indent, PreviewsDiscount, inMainContent: false);
        int held = SaveMgr.It.InventoryCtrl.GetCountByID(Const.TimeCardID), cost = SpeedUpCost;
        // The button's visibility is tested first, so values are recorded only when they are also
        // written. With 2 cards held and a cost of 3 it reads "2/3" in the colour for too few.
        if (btns.btnJumpBattle.Object.Active && shownSpeedUp.Changes((held, cost)))
            btns.btnJumpBattle.SetSubText($"{held}/{cost}", ColorHelper.CurrencyIsEnough(held >= cost));
    }

    private static bool IsOpen(E_unlock feature) => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);

    private static void AskToGiveUp()
    {
        var box = UIManager.It.OpenPublishPanel(LL("提示"));
        box.AddMultiLineDesc(LL("放弃订单弹窗描述"));
        box.AddFuncBtn(LL("放弃"), () =>
        {
            // The last soldier may have boarded while the player was making up his mind.
            if (CurrentState() is IndentState.Property or IndentState.Timeout)
                Giveup();
            // Closes the box even if the state had moved on and nothing was given up.
            box.Close();
        }).SetBg(SpriteHelper.btn_red);
        box.AddFuncBtn(LL("取消"), box.Close);
    }

    private static void SpeedUp()
    {
        // The state is tested before UseCoin, so no cards are spent once the battle is over, and
        // the battle ends early only if the payment succeeded.
        if (CurrentState() == IndentState.Battling
            && GameApp.GetUtility<UIUtility>().UseCoin(Const.TimeCardID, SpeedUpCost))
        {
            BattleFinish();
        }
    }

    /// <summary>
    /// Looks the offer up again by itself, not by the index shown, because an advert may end after
    /// the player has turned to another order. An offer that is not in the list becomes index -1.
    /// The panel closes only when Receive reports success.
    /// </summary>
    private bool Accept(Indent? offer, bool withDiscount)
    {
        if (!Receive(Data.indents.IndexOf(offer!), withDiscount))
            return false;
        context.Close();
        return true;
    }

    /// <summary>The buttons, of which each state of an order shows its own.</summary>
    [Record]
    public sealed class BtnContent
    {
        public Button btnReceive = null!;
        public RewardAdsButton btnAdReceive = null!;

        /// <summary>Never shown.</summary>
        public Button btnRefuse = null!;

        public SceneObject refused = null!;
        public Button btnGiveup = null!;
        public FuncButton btnJumpBattle = null!;
        public Button btnReward = null!;
        public RewardAdsButton btnAdDoubleReward = null!;
        public Button btnReward_big = null!;

        public void Refresh(Indent order, IndentState state)
        {
            // An offer shows either the plain or the advert button, by its useAd, and a refused
            // one shows neither. A finished order shows the plain and the doubling button together
            // if doubling is unlocked, otherwise only the big one.
            bool isOffered = state == IndentState.CanReceive && !order.refused;
            bool isFinished = state == IndentState.Finished, canDouble = IsOpen(E_unlock.订单_广告双倍奖励);
            btnReceive.Object.Active = isOffered && !order.useAd;
            btnAdReceive.Object.Active = isOffered && order.useAd;
            refused.Active = order.refused;
            btnGiveup.Object.Active = state is IndentState.Property or IndentState.Timeout;
            btnJumpBattle.Object.Active = state == IndentState.Battling && IsOpen(E_unlock.订单广告刷新);
            btnReward.Object.Active = btnAdDoubleReward.Object.Active = isFinished && canDouble;
            btnReward_big.Object.Active = isFinished && !canDouble;
        }
    }
}

using Kelvory.Game.Config;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>
/// Shows an opening of chests: card by card, then all of it as a list. Everything is granted before the first card, so
/// leaving early loses nothing.
/// </summary>
public sealed class OpenChestContent2 : UIPanelModule, IGuideTargets, IBackHandler, ISample
{
    private const float CardSeconds = .5f;
    private const float StowSeconds = .3f;
    private const float LookSeconds = .25f;
    private const float NewHeroLookSeconds = .9f;

    public SceneObject openingContent = null!;
    public Button btnNext = null!;
    public Button btnJump = null!;

    /// <summary>The silver chest and the gold one.</summary>
    public ChestFigure chest1 = null!, chest2 = null!;

    public Label leftCardCountT = null!;
    public Label hintT = null!;

    /// <summary>Where a card starts, and where it comes to rest.</summary>
    public SceneObject arisePoint = null!, arisePoint2 = null!;

    /// <summary>A card that has been seen flies into it.</summary>
    public SceneObject bag = null!;

    public OpenChestCard openingCard = null!;
    [Node("openingContent/openingCard")] public CardsAnimation openingAnim = null!;
    public ChestResult resultContent = null!;

    private ChestOpening? contents;
    private OpenType openType;
    private int costID;
    private int rewardID;
    private int openCount;
    private int open_index;

    /// <summary>The card that is being revealed; null between cards.</summary>
    private Life? opening;

    /// <summary>How an opening was paid. A free chest counts as an advert.</summary>
    public enum OpenType
    {
        Cost = 0,
        Jewel = 1,
        Ad = 2,
        Guide = 3,
    }

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.抽奖_任意点击领取奖励, btnNext, new Vector2(0, -400)),
        new(E_click_action.抽奖_点击确认, resultContent.btnReward.button),
    ];

    private static bool IsTaught => GameApp.GetSystem<GuideSystem>().ShowGuide();

    private ChestFigure currentChest => costID == Const.GoldenKey ? chest2 : chest1;

    public override void OnInit()
    {
        btnNext.Clicked += OpenNext;
        btnJump.Clicked += ShowResultContent;
        resultContent.btnReward.AddListener(Panel.Close);
        resultContent.btnOpenAgain.AddListener(OpenAgain);
    }

    public override void OnOpen()
    {
        if (IsTaught)
            Object.MoveToBack();
    }

    public override void OnClose()
    {
        EndReveal();
        resultContent.FlyRewards();
    }

    /// <summary>The back key skips to the result, and from there closes the window.</summary>
    public bool OnBack()
    {
        if (openingContent.Active)
            ShowResultContent();
        else
            Panel.Close();
        return true;
    }

    /// <summary>Draws and grants the contents of chests that are paid for, and shows the closed chest.</summary>
    public void SetData(int costID, int rewardID, int openCount, OpenType openType)
    {
        (this.costID, this.rewardID, this.openCount) = (costID, rewardID, openCount);
        this.openType = IsTaught ? OpenType.Guide : openType;
        contents = new ChestOpening(costID, rewardID, openCount, IsTaught);
        RefreshData();
    }

    public void OpenNext()
    {
        if (opening != null || contents == null)
            return;
        if (IsTaught || open_index >= contents.rewards.Count)
            ShowResultContent();
        else
            Reveal(contents, opening = new Life()).Forget();
    }

    /// <summary>Presents the new heroes who are still owed that, and lists all that was given.</summary>
    public void ShowResultContent()
    {
        if (contents == null || !openingContent.Active)
            return;
        EndReveal();
        Present([.. contents.needPopupInstructors]);
        openingContent.Active = false;
        if (openType == OpenType.Cost)
            openCount = Math.Min(openCount, ShopCtrl.HasChestCount(costID));
        resultContent.Show(contents.result_show_rewards, costID);
        resultContent.OfferAgain(costID, openCount, openType);
    }

    public void ShowSample()
    {
        (costID, leftCardCountT.Text) = (Const.SilverKey, "19");
        chest1.OpenChestAnim();
        openingCard.ShowFace(new(Const.JewelID, 20), isNew: false);
    }

    private void RefreshData()
    {
        EndReveal();
        open_index = 0;
        (openingContent.Active, resultContent.Object.Active, openingCard.Object.Active) = (true, false, false);
        btnJump.Object.Active = !IsTaught;
        chest1.Object.Active = chest2.Object.Active = false;
        currentChest.ShowClosed();
        leftCardCountT.Text = $"{contents!.rewards.Count}";
        hintT.Text = LL("宝箱_打开");
    }

    private async Task Reveal(ChestOpening drawn, Life life)
    {
        var (card, isNew) = (drawn.rewards[open_index], drawn.isNews[open_index]);
        hintT.Text = "";
        StowCard();
        currentChest.RepenChestAnim(CardSeconds);
        await Wait.Seconds(CardSeconds, Clock.Real, life);

        var turning = openingCard.Refresh(card, isNew, life);
        openingAnim.Arise(arisePoint.Position, arisePoint2.Position, 1, .2f, .5f, .15f);
        leftCardCountT.Text = $"{drawn.rewards.Count - open_index - 1}";
        await turning;
        await Wait.Seconds(isNew ? NewHeroLookSeconds : LookSeconds, Clock.Real, life);

        if (isNew)
            Present([ItemRows.Of(card.ID).TypeID]);
        hintT.Text = LL("点击继续");
        open_index++;
        EndReveal();
    }

    private void StowCard()
    {
        if (!openingCard.Object.Active)
            return;
        openingAnim.Move(bag.Position, 0, StowSeconds);
        bag.KillTweens(complete: true);
        bag.PunchScale(new Vector2(.3f), StowSeconds).Delay(StowSeconds).OnRealTime();
    }

    private void EndReveal()
    {
        opening?.End();
        opening = null;
    }

    private void Present(int[] heroes)
    {
        contents!.needPopupInstructors.RemoveAll(heroes.Contains);
        foreach (int hero in heroes)
            NewInstructorAutoPopopContent.Present(hero);
    }

    private void OpenAgain()
    {
        if (openType is OpenType.Cost or OpenType.Jewel && Chest.Pay(costID, openCount, openType) != null)
            SetData(costID, rewardID, openCount, openType);
    }
}

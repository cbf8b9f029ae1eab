/*
 * Draws the cards from the state in Daily7DayCtrl and claims today's card in OnClose. A tap on the
 * due card therefore only closes the window, and Claim returns an empty list when nothing is due.
 */
namespace Kelvory.Game.Activities.SignIn;

/// <summary>The seven cards of the sign-in. However the window is closed, today's card is claimed.</summary>
public sealed class Daily7DayContent : UIPanelModule, ISample
{
    private const int SampleClaimed = 2;

    /// <summary>The cards 1 to 6.</summary>
    public List<SignInCard> itemUIs = [];
    public SignInCard item7 = null!;

    /// <summary>
    /// Days count from 1: the six list entries are days 1 to 6, and item7 follows as day 7.
    /// </summary>
    private IEnumerable<(int Day, SignInCard Card)> Cards => itemUIs.Append(item7).Select((card, i) => (i + 1, card));

    public override void OnInit()
    {
        foreach (var (day, card) in Cards)
            card.button.Clicked += () => OnClick(day);
    }

    public override void RefreshView() => Draw(Daily7DayCtrl.CurrentIndex, Daily7DayCtrl.CheckNeedShow());

    public override void OnClose()
    {
        foreach (var (_, card) in Cards)
            card.Pulse(false);
        UIManager.It.ShowRewards(Daily7DayCtrl.Claim(), UILayer.front);
    }

    void ISample.ShowSample() => Draw(SampleClaimed, isDue: true);

    private void Draw(int claimed, bool isDue)
    {
        // With 2 claimed and a card due, cards 1 and 2 show as claimed and card 3 as today's.
        foreach (var (day, card) in Cards)
            card.Show(day, isClaimed: day <= claimed, isToday: isDue && day == claimed + 1);
    }

    private void OnClick(int day)
    {
        int next = Daily7DayCtrl.CurrentIndex + 1;
        if (day == next && !Daily7DayCtrl.TodayRewarded)
            Panel.Close();
        else
            UIManager.It.ShowTips(LL(day < next ? "已领取" : "不可领取"));
    }
}

/*
 * Breaks the income multiplier down into one row per boost, under the total and its formula.
 * OnInit makes the rows, except the era's, open their feature and close this window. RefreshView
 * takes the figures from IncomeSources and the lock state from UnlockUtility, and
 * IncomeBoostItem.Show turns them into colours and a button, lock or tick.
 */
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;
using static Kelvory.Game.Home.Overview.IncomeSources;

namespace Kelvory.Game.Home.Overview;

/// <summary>By how much the boosts multiply the income, what each of them adds, and where it can be raised.</summary>
public sealed class FactoryIncomeDetailContent : UIPanelModule, ISample
{
    public Label totalInocmeT = null!;

    /// <summary>The formula, in icons.</summary>
    public Label inocmeCalcT = null!;
    public IncomeBoostItem managers = null!;
    public IncomeBoostItem statue = null!;
    public IncomeBoostItem landmark = null!;
    public IncomeBoostItem adverts = null!;
    public IncomeBoostItem vip = null!;
    public IncomeBoostItem era = null!;

    public override void OnInit()
    {
        LeadsTo(managers, static () => UIManager.It.Open<InstrtuctorContent>());
        LeadsTo(statue, static () => UIManager.It.Open<InstructorBlessContent>());
        LeadsTo(landmark, LandmarkContent.OpenOrFound);
        LeadsTo(adverts, static () => UIManager.It.Open<ADIncomex2>());
        LeadsTo(vip, static () => UIManager.It.Open<VIPContent>());
    }

    public override void RefreshView()
    {
        totalInocmeT.Text = $"x{Factor:f1}";
        // Only the era's icon varies; the other terms appear even while their boost is idle.
        inocmeCalcT.Text = "(1+<sprite name=landmark>)x(1+<sprite name=instructor>)x(1+<sprite name=bless>)"
            + $"x(1+<sprite name=vip2>)x<sprite name=evo{EraProgress.Era}>x<sprite name=incomex2>";
        // Needs the class name: a bare Managers would mean the namespace Kelvory.Game.Managers,
        // which is found before the static import.
        double managed = IncomeSources.Managers;
        managers.Show(LL("经理放置加成"), $"+{PerMinute(managed)}", managed > 0, IsOpen(E_unlock.经理按钮));
        statue.Show(LL("雕像加成"), $"+{Percent(Statue)}", Statue > 0, IsOpen(E_unlock.雕像));
        landmark.Show(LL("时代地标加成"), $"+{PerMinute(Landmark)}", Landmark > 0, IsOpen(E_unlock.时代地标));
        // A factor is neutral at 1, so it counts as working above 1, while the added boosts count
        // from 0.
        adverts.Show(LL("双倍收益加成"), $"x{Percent(AdvertFactor)}", AdvertFactor > 1, IsOpen(E_unlock.双倍收益));
        // Owning VIP also finishes the row, so its button gives way to the tick.
        vip.Show(LL("Vip加成"), $"x{Percent(VipFactor)}", IsVip, IsOpen(E_unlock.Vip), isFinished: IsVip);
        era.Show(LL("时代加成"), $"x{Percent(EraFactor)}", isAtWork: true, isOpen: true, isFinished: true);
        era.icon.Sprite = GameApp.SendQuery(new EvoHeadSprite(EraProgress.Era));
    }

    void ISample.ShowSample() => RefreshView();

    private static bool IsOpen(E_unlock feature) => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);

    /// <summary>
    /// Adds a handler with each call, so it belongs in OnInit and not in RefreshView.
    /// </summary>
    private void LeadsTo(IncomeBoostItem row, Action open) => row.btn.Clicked += () =>
    {
        open();
        Panel.Close();
    };
}

/*
 * Turns an income into coins for the factory, announces it through MapSystem and shows it as a
 * popup over the walker. All three use the final amount, so an income of 50 appears as +100 during
 * a carnival.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>The only place where walkers pay coins. During a carnival some pay double.</summary>
public sealed class Command_show_studyGetMoney : Command
{
    private const float DoubledSize = 1.3f;

    private static readonly Vector2 OverHead = new(0, .8f);

    public required MapPersonControl mapPerson;
    public double income;

    protected override void OnExecute()
    {
        // Before startup is complete the payment is dropped, not kept for later.
        if (!Startup.Inited)
            return;
        // Checked once, so that amount, icon, colour and size agree.
        bool doubled = GameApp.GetSystem<EffectSystem>().CheckCarnivalRunning();
        double amount = doubled ? income * 2 : income;
        GameApp.GetSystem<RewardSystem>().AddFactoryCoin(amount);
        GameApp.GetSystem<MapSystem>().AnnouncePayment(amount);

        var popup = UIManager.It.FlyMoneyInWorld(
            Sprites.Get(doubled ? "双倍金币" : "金币"),
            $"<color={(doubled ? "#f67e28" : "#ffffff")}>+{NumberSuffix.GetDoubleString(amount, 1000)}</color>",
            mapPerson.Object,
            OverHead);
        if (doubled)
            popup.Object.LocalScale *= DoubledSize;
    }
}

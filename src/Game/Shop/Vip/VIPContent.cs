using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Vip;

/// <summary>The window of the VIP subscription, with what it brings.</summary>
public sealed class VIPContent : UIPanelModule, ISample
{
    public SubscriptionContent content = null!;

    /// <summary>The two caps of idle income, the battle speed, the challenges and the income.</summary>
    public List<Label> descValueTs = [];

    private static VIPSystem Vip => GameApp.GetSystem<VIPSystem>();

    public override void OnInit() => content.Init(Vip);

    public override void RefreshView()
    {
        content.RefreshView();
        string[] values =
        [
            $"+{Time.TimeString(Vip.OfflineBonus)}", $"+{Time.TimeString(Vip.BattleOfflineBonus)}", "x4", "+1",
            $"+{(Vip.VipIncomeRadio - 1) * 100:0.#}%",
        ];
        foreach (var (label, value) in descValueTs.Zip(values))
            label.Text = value;
    }

    public void ShowSample()
    {
        OnInit();
        RefreshView();
    }
}

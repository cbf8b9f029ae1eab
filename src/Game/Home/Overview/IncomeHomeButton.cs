using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Home.Overview;

/// <summary>Shows by how much all boosts multiply the income, and opens the details.</summary>
public sealed class IncomeHomeButton() : HomeButton(E_unlock.主界面收益详情)
{
    public override Button Button => Home.irContent.btnDetail;

    protected override void Enter() => UIManager.It.Open<FactoryIncomeDetailContent>();
}

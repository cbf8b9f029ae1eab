using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Pass.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Opens the battle pass. It shines until it has been opened today.</summary>
public sealed class PassHomeButton() : HomeButton(E_unlock.主线通行证)
{
    private const float TurnSeconds = 4;

    public override Button Button => Home.btnIAPPassport;

    public override bool HasRedPoint => PassportRedPoint();

    protected override bool IsOffered => Unlocks.CheckActiveInOpenTime(UnlockUtility.E_activeOpenType.passport, out _);

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    public override void OnStarted() => Home.bg_circle_light.TurnTo(-360, TurnSeconds).Ease(Ease.Linear).Forever();

    public override void Draw() => _flushPassportLight();

    protected override void Enter()
    {
        // The button follows the clock, and may be there before the day's check has begun the season.
        GameApp.GetSystem<TaskSystem>().CheckAnyCanRun();
        Save.passport_alter_index = Math.Max(1, Save.passport_alter_index);
        _flushPassportLight();
        if (BattlePass.Season != null)
            UIManager.It.Open<PassportView>(UILayer.back);
    }

    private void _flushPassportLight() =>
        Home.bg_circle_light.Active = !Save.passport_buy_gold && Save.passport_alter_index == 0;

    private static bool PassportRedPoint() => BattlePass.HasAnythingToClaim;
}

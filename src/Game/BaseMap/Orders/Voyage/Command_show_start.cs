using Kelvory.Game.Battle;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Starts the boat show against a boss drawn at random.</summary>
public sealed class Command_show_start : Command
{
    private static readonly int[] Bosses = [1151, 1251, 1351, 1451, 20014];

    /// <summary>The seconds that the expedition takes.</summary>
    public int showTime = 35;

    protected override void OnExecute()
    {
        int boss = Bosses[Chance.Range(0, Bosses.Length)];
        var guide = GameApp.GetSystem<GuideSystem>();
        guide._personOnBoat = true;
        if (guide._guideShow)
            BattleIdlePlay.It?.BoatStartRun_forGuide(boss, showTime);
        else
            BattleIdlePlay.It?.BoatStartRun(boss, showTime);
    }
}

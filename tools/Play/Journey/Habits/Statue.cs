using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;
using static Kelvory.Game.Managers.Statues.InstructorBlessSystem;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Feeds the statue whenever a level can be had, but keeps builder's stones for the areas' ranks.</summary>
internal sealed class Statue : Habit
{
    private const int StonesKeptForRanks = 150;

    protected override double Pause => 60;

    protected override bool IsDue => IsOpen(E_unlock.雕像) && (CanRaise(BlessType.battle) || CanRaise(BlessType.factory));

    private static InstructorBlessSystem Rules => GameApp.GetSystem<InstructorBlessSystem>();

    protected override void Follow()
    {
        var window = Hand.Open<InstructorBlessContent>(Home.btnInstructorBless);
        var track = CanRaise(BlessType.battle) ? BlessType.battle : BlessType.factory;
        Hand.Click(window.typeTogs[(int)track]);
        while (CanRaise(track))
        {
            int level = Rules.GetData(track).level;
            Hand.Click(window.btnUpgredeToNextLv, () => Rules.GetData(track).level > level);
        }
    }

    private static bool CanRaise(BlessType track) => Rules.CanUpgrade(track, out _)
        && Rules.GetStoneCount(track) - (track == BlessType.factory ? StonesKeptForRanks : 0)
            >= Rules.UpgradeToNextLvNeedBlessStoneCount(track);
}

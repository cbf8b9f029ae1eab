using Kelvory.Game.Activities.Eras.Panels;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Enters the next era as soon as it can be had.</summary>
internal sealed class Eras : Habit
{
    protected override bool IsDue => Beckons(Home.evolutionUI.btn);

    protected override void Follow()
    {
        var window = Hand.Open<EvolutionLevelContentNew>(Home.evolutionUI.btn);
        Hand.Click(window.consumeInfoClass.changesBtn);
        Hand.Click(window.changesInfoClass.sureBtn);
        Hand.Click(Hand.Await<EvolutionRewardContent>().btnBack);
    }
}

/*
 * A turn either collects or fights a single stage, and IsDue brings the habit back for the rest.
 * Two things are remembered within a visit, that the income was collected and that a stage was
 * lost, and BeginVisit clears both. Whether a fight was won is told from the next stage's number.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Campaign.Idle;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Collects the idle income and fights on until a stage is lost; again when the army has grown.</summary>
internal sealed class Campaign : Habit
{
    private readonly Setback setback = new();
    private bool hasCollected;

    protected override bool IsDue => IsOpen(E_unlock.战斗按钮) && (CanCollect || (Stages.Next != null && setback.IsOver));

    private bool CanCollect => !hasCollected && IdleClaims.Waiting > 0;

    public override void BeginVisit()
    {
        base.BeginVisit();
        hasCollected = false;
        setback.Forget();
    }

    protected override void Follow()
    {
        Hand.Click(Home.btnBattle);
        Hand.Until(() => Screens.Front != null && Screens.IsStill, "the campaign does not open");
        // The world map does not always come up first. Chapters count from 1, continents from 0.
        if (Screens.Find<Battle_map_world>() is { } world)
            Hand.Click(world.continents[Stages.Chapter - 1]);
        var map = Hand.Await<Battle_map_select>();
        if (CanCollect)
        {
            Collect(map);
            return;
        }

        // Noted before the fight: if the number is the same afterwards, the stage was not won.
        int stage = Stages.NextId;
        Fighting.Fight(Hand.Open<BattleView>(map.startBtn), Hand);
        Hand.GoHome();
        if (Stages.NextId == stage)
            setback.Suffer();
    }

    private void Collect(Battle_map_select map)
    {
        // Set before the clicks, so income is tried once a visit, even if a tutorial interrupts
        // it.
        hasCollected = true;
        var panel = map.Idle_panel;
        int coins = Held(Const.ManagerCoinID);
        Hand.Click(map.Idle);
        Hand.Click(panel.idle_panel_getBtn, () => Held(Const.ManagerCoinID) > coins);
        // The quick income is taken only while it costs nothing; the price leaving 0 shows below
        // that it was claimed.
        if (IdleClaims.QuickPrice != 0)
            return;
        Hand.Click(panel.idle_panel_getBtn_advance);
        Hand.Click(panel.Idle_2hour.Idle_2hour_getBtn, () => IdleClaims.QuickPrice != 0);
    }
}

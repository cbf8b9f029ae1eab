using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.BaseMap.Orders.Voyage;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle;

/// <summary>
/// The boat show: the ship takes an order's soldiers to the far shore, they fight a boss, and a chest sails home. It
/// is decoration; the order keeps its own time and pays by itself.
/// </summary>
public sealed class BattleIdlePlay : Component
{
    private const int LeastSeconds = 10;
    private const double SecondsBetweenBosses = 1;

    private static readonly Pace Normal = new(Clock.Real, Voyage: 5, Wave: 4, Beat: 1);
    private static readonly Pace Tutorial = new(Clock.Scaled, Voyage: 5, Wave: 9, Beat: 1);

    [Node] private ShoreFight maps = null!;

    /// <summary>The boss of the running fight; null between fights.</summary>
    private int? bossId;

    private double bossRenewedAt;

    /// <summary>Ends when the running show is broken off.</summary>
    private Life? show;

    /// <summary>A shield bearer has boarded, so there is one in each wave.</summary>
    private bool dunBindAppear;

    static BattleIdlePlay() => Loop.Restarted += static () => (It, s_guide_showEnd) = (null, false);

    /// <summary>Null until shortly after the start.</summary>
    public static BattleIdlePlay? It { get; private set; }

    /// <summary>Set when the tutorial's show has won its chest.</summary>
    public static bool s_guide_showEnd { get; set; }

    /// <summary>The machine slept, so the order ended before the show. The ship sails home by itself then.</summary>
    private static bool IsOrderOver =>
        IndentCore.CurrentState() is IndentCore.IndentState.Finished or IndentCore.IndentState.Timeout;

    private static FactoryView.IndentConfig? Harbour => Factory.It?.indentCenter.View as FactoryView.IndentConfig;

    public void SetPersonOnBoat(SoldierType soldierType)
    {
        dunBindAppear |= soldierType == SoldierType.Knight;
        Harbour?.ship?.Seat(soldierType);
    }

    /// <summary>Starts a show that takes about so many seconds.</summary>
    public void BoatStartRun(int monsterId, int showTime)
    {
        if (showTime < LeastSeconds)
        {
            Log.Error($"【表演时间短于10秒】{showTime}");
            return;
        }

        int waves = (int)MathF.Ceiling((showTime - Normal.Voyage - LeastSeconds) / Normal.Wave);
        Run(monsterId, waves, Normal).Forget();
    }

    /// <summary>Starts the tutorial's show, which is short whatever the time.</summary>
    public void BoatStartRun_forGuide(int monsterId, int showTime) => Run(monsterId, waves: 1, Tutorial).Forget();

    /// <summary>Breaks the show off and puts the empty ship at the pier.</summary>
    public void BoatBack()
    {
        BreakOff();
        dunBindAppear = false;
        Harbour?.ship?.EmptySeats();
        Harbour?.ship?.Moor();
    }

    public void BoxGet() => Harbour?.ship?.awardBox.Active = false;

    /// <summary>Puts a boss on the far shore.</summary>
    public void FlushEnemy(int monsterId)
    {
        bossId = monsterId;
        if (Harbour?.enemy_born_point is { } lair && !MapParam.s_pause_person_action)
            maps.SpawnBoss(monsterId, lair.Position);
    }

    /// <summary>Replaces a boss who has fallen or was cleared away for a battle, at most once a second.</summary>
    public void RenewBoss()
    {
        if (bossId is not { } boss || Clocks.Now - bossRenewedAt < SecondsBetweenBosses)
            return;
        bossRenewedAt = Clocks.Now;
        FlushEnemy(boss);
    }

    protected override void OnCreate()
    {
        It = this;
        EventManager.instance.AddListener<Event_EvolutionLevel_change_start>(_ => BreakOff(), Life);
    }

    protected override void OnDestroy() => show?.End();

    private void BreakOff()
    {
        show?.End();
        EndFight();
    }

    private void EndFight()
    {
        bossId = null;
        GameApp.SendCommand(new Command_show_clearAll());
    }

    private async Task Run(int monsterId, int waves, Pace pace)
    {
        BreakOff();
        if (Harbour is not { ship: { } ship, self_born_point: { } beach, enemy_born_point: { } lair })
            return;
        var life = show = new Life();
        FlushEnemy(monsterId);
        ship.SailToShore(pace.Voyage, pace.Clock);
        await Wait.Seconds(pace.Voyage, pace.Clock, life);
        ship.EmptySeats();
        for (int wave = 0; wave < waves && !IsOrderOver; wave++)
        {
            // While a real battle is fought, the units belong to it.
            if (!MapParam.s_pause_person_action)
                maps.SpawnWave(beach.Position, dunBindAppear);
            await Wait.Seconds(pace.Wave, pace.Clock, life);
        }

        EndFight();
        await Wait.Seconds(pace.Beat, pace.Clock, life);
        s_guide_showEnd |= pace == Tutorial;
        if (IsOrderOver)
            return;
        ship.LoadChest(lair.Position);
        await Wait.Seconds(pace.Beat, pace.Clock, life);
        ship.SailHome(pace.Voyage, pace.Clock);
    }

    /// <summary>The show is over, and every fighter in it falls.</summary>
    public sealed class Event_battle_end_all_die : BaseEvent;

    /// <summary>A battle begins.</summary>
    public sealed class Event_battle_start_idlePlay_pause : BaseEvent;

    /// <summary>The battle window has closed.</summary>
    public sealed class Event_battle_end_idlePlay_resume : BaseEvent;

    /// <summary>Seconds for one crossing, between two waves, and for the pauses around the chest's flight.</summary>
    private sealed record Pace(Clock Clock, float Voyage, float Wave, float Beat);
}

using Kelvory.Engine.Behaviour;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Tests;

/// <summary>The session's audit runs all the while: an orphaned place, or somebody stuck, fails any of these.</summary>
public sealed class LongPlayTests : LoopTest
{
    private const double Minute = 60;

    [Fact]
    [Trait("Speed", "Slow")]
    public void The_first_hour_keeps_its_promises_at_any_frame_rate()
    {
        var (slow, quick) = (Hour(20), Hour(60));

        Assert.InRange(slow.Level, 4, 10);
        Assert.InRange(slow.Ledger.Share, .7, 1);
        Assert.InRange(Math.Max(slow.LongestWait, quick.LongestWait), 1, Minute);
        Assert.Equal(slow.Level, quick.Level);
        Assert.InRange(quick.Ledger.Brought / slow.Ledger.Brought, .85, 1.15);

        static (int Level, Ledger Ledger, double LongestWait) Hour(int framesPerSecond)
        {
            using var session = new Session(new Options { FramesPerSecond = framesPerSecond });
            session.Play(60 * Minute);
            return (Session.Home.FactoryLevel.Value, session.Ledger, session.LongestWait(15 * Minute).Seconds);
        }
    }

    [Fact]
    public void After_a_battle_a_new_era_and_a_restart_nobody_is_lost_and_the_base_pays_as_before()
    {
        using var session = new Session(new Options());
        Sponsor.BuildUpTo(session, 10);
        session.Play(4 * Minute);

        GameControl.It.EnterBattle();
        var (crowd, brought) = (Crowd(), session.Ledger.Brought);
        session.Play(Minute);
        Assert.Equal(crowd, Crowd());
        Assert.Equal(brought, session.Ledger.Brought);
        GameControl.It.ExitBattle();
        AssertPays();

        int stock = Stock();
        session.EnterNextEra();
        Assert.Empty(Session.People);
        Assert.Equal((0, stock), (MapParam.person_SceneNum, Stock()));
        AssertPays();

        session.Quit();
        (double coins, stock) = (Session.Home.Coin.Value, Stock());
        session.Start();
        // The first recruit may have paid behind the loading screen.
        Assert.InRange(Session.Home.Coin.Value, coins, coins + MapParam.GetTrainingIncome("zm"));
        Assert.Equal(stock, Stock());
        AssertPays();

        // Closed behind the clouds, when the old base has gone and the new one is not there yet.
        (int era, stock) = (Session.Home.EvolutionLv.Value, Stock());
        GameControl.It.Debug_EnterNextEra();
        session.StepUntil(() => Session.Home.EvolutionLv.Value > era);
        session.Quit();
        session.Start();
        Assert.Equal((era + 1, stock), (Session.Home.EvolutionLv.Value, Stock()));
        AssertPays();

        void AssertPays()
        {
            session.Play(2 * Minute);
            var before = session.Ledger;
            session.Play(Minute);
            Assert.InRange((session.Ledger - before).Share, .55, 1.1);
        }

        static object[] Crowd() => [.. Session.People.Select(one => (one, one.status, one.Object.Position))];

        static int Stock()
        {
            BarrackNewUtil.Total(out int warriors, out int shooters, out int knights);
            return warriors + shooters + knights;
        }
    }

    [Fact]
    public void In_a_grown_base_every_camp_and_the_tavern_take_guest_after_guest()
    {
        using var session = new Session(new Options());
        Sponsor.BuildUpTo(session, 80);
        var guests = MapParam.S_StudyPos.Keys.ToDictionary(camp => camp, _ => new HashSet<object>());

        for (int second = 0; second < 6 * Minute; second++)
        {
            session.Play(1);
            foreach (var (camp, slots) in MapParam.S_StudyPos)
                guests[camp].UnionWith(slots.Holders.OfType<MapPersonControl>().Select(one => one.Use));
        }

        Assert.All(guests, camp => Assert.True(camp.Value.Count > 20, $"{camp.Key} had {camp.Value.Count}"));
    }

    [Fact]
    public void The_audit_reports_an_orphaned_place_and_a_wrong_count()
    {
        using var session = new Session(new Options());
        MapParam.S_StudyPos[MapParam.E_study_pos.射手3].Join(new MapPersonControl());
        MapParam.person_SceneNum += 5;

        session.Play(1);

        ExpectError("A place of 射手3 is held");
        ExpectError("people are counted");
    }

    [Fact]
    public void The_audit_reports_somebody_who_never_moves_on()
    {
        using var session = new Session(new Options { FramesPerSecond = 4 });
        Session.People[0].Object.Get<BehaviourTree>()!.Enabled = false;

        session.Play(15 * Minute + 15);

        Assert.NotEmpty(session.Errors);
        session.Errors.ForEach(_ => ExpectError("Somebody is stuck"));
    }

    [Fact]
    public void The_same_seed_ends_with_the_same_closing_line()
    {
        string[] runs = [ClosingLine(), ClosingLine()];

        Assert.Matches(@"^level=\d+ coins=\d+ income=\d+ people=[1-9]\d* areas=\d+ errors=0 seconds=[\d.]+$", runs[0]);
        Assert.Equal(runs[0].Split("seconds=")[0], runs[1].Split("seconds=")[0]);

        static string ClosingLine()
        {
            using var output = new StringWriter();
            Assert.True(Playthrough.Run(new Options { Minutes = 3 }, output));
            return output.ToString().TrimEnd().Split('\n')[^1];
        }
    }
}

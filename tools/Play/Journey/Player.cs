using Kelvory.Engine;
using Kelvory.Game.Shell.Loading;
using Kelvory.Play.Journey.Hands;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Journey;

/// <summary>Visits the game: starts it, follows one habit after another from the home screen, and quits.</summary>
internal sealed class Player
{
    /// <summary>How often the player looks for something to do, and so how long a purchase takes.</summary>
    private const double GlanceSeconds = 2;

    private const double AuditSeconds = 60;

    private readonly Machine machine;
    private readonly TextWriter output;
    private readonly Hand hand;
    private readonly Habit[] habits;

    public Player(Machine machine, Options options, TextWriter output)
    {
        (this.machine, this.output) = (machine, output);
        hand = new Hand(new Playtime(machine, options));
        habits = Habit.CreateAll(hand, Windows);
    }

    public Pace Pace { get; } = new();

    public WindowTally Windows { get; } = new();

    /// <summary>How often the player could not get home, or could not do what the game asked.</summary>
    public int Stuck { get; private set; }

    private double Now => hand.Time.Seconds;

    public void Visit(double seconds)
    {
        Start();
        var audit = new Audit();
        double end = Now + seconds, lastDeed = Now, nextAudit = Now;
        foreach (var habit in habits)
            habit.BeginVisit();
        while (Now < end)
        {
            if (Act())
                lastDeed = Now;
            Pace.Note(Now, Now - lastDeed);
            hand.Time.Idle(GlanceSeconds);
            if (Now < nextAudit)
                continue;
            nextAudit = Now + AuditSeconds;
            audit.Run(Now);
        }

        Pace.EndVisit();
        Application.Quit();
        Try("Quit", () => hand.Time.Until(() => Application.HasQuit, "the game does not quit"));
    }

    private void Start()
    {
        var startup = machine.Launch(isAttended: true);
        Windows.Watch();
        hand.Time.Until(() => startup.IsPlayable || StartDialog.It.Object.Active, "the game does not start");
        if (!startup.IsPlayable)
            hand.Click(StartDialog.It.btnYes);
        hand.Time.Until(() => startup.IsPlayable, "the game does not start");
    }

    /// <summary>Returns whether there was something to do.</summary>
    private bool Act()
    {
        bool wasBusy = !Screens.IsHome;
        GoHome();
        if (Array.Find(habits, habit => habit.WantsTurn(Now)) is not { } due)
            return wasBusy;
        if (!Try(due.GetType().Name, due.TakeTurn))
            due.RestUntilNextVisit();
        GoHome();
        return true;
    }

    /// <summary>A player who is trapped kills the game and starts it again.</summary>
    private void GoHome()
    {
        if (!Try("Going home", FollowLessonsAndGoHome))
            Start();
    }

    private void FollowLessonsAndGoHome()
    {
        while (!Screens.IsHome)
        {
            Finger.FollowTutorial(hand);
            try
            {
                hand.GoHome();
            }
            catch (InterruptedException)
            {
                // The next round follows it.
            }
        }
    }

    private bool Try(string activity, Action act)
    {
        try
        {
            act();
        }
        catch (StuckException stuck)
        {
            Stuck++;
            output.WriteLine($"stuck in minute {Now / 60:0.00}, {activity}: {stuck.Message}; open: {Screens.Names}");
            output.WriteLine($"    the log before: {string.Join(" | ", machine.LastLines)}");
            return false;
        }

        return true;
    }
}

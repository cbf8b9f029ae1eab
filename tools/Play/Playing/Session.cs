using Kelvory.Engine;
using Kelvory.Engine.Input;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Microsoft.Extensions.Time.Testing;

namespace Kelvory.Play.Playing;

/// <summary>The real game on a clock of its own, with a player who buys and closes what pops up.</summary>
public sealed class Session : IDisposable
{
    /// <summary>How often the player acts, and how long a purchase takes him.</summary>
    private const double GlanceSeconds = 1, PurchaseSeconds = 2;

    private const double AuditSeconds = 10;
    private const double Patience = 60;

    private readonly Options options;
    private readonly Machine machine;
    private readonly Audit audit = new();
    private readonly List<double> purchases = [];
    private Ledger ledger;
    private double nextGlance, nextAudit;

    /// <summary>Starts the game and steps it until the loading screen has gone.</summary>
    public Session(Options options)
    {
        this.options = options;
        var wall = new FakeTimeProvider(options.Folder == null ? Machine.NewGame : TimeProvider.System.GetUtcNow());
        if (options.Folder != null)
            wall.SetLocalTimeZone(TimeZoneInfo.Local);
        machine = new Machine(options, wall);
        Start();
    }

    public static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>Everybody on the map.</summary>
    public static List<MapPersonControl> People => GameControl.It.Map_Layer_person.AllBelow<MapPersonControl>();

    public Ledger Ledger => ledger;

    public List<string> Errors => machine.Errors;

    /// <summary>Plays this many seconds with the player at work.</summary>
    public void Play(double seconds)
    {
        double frame = 1.0 / options.FramesPerSecond;
        for (long left = (long)Math.Round(seconds / frame); left > 0; left--)
        {
            Step();
            ledger.Seconds += frame;
            ledger.Shown += IncomeUtil.current_income / 60 * frame;
            if (ledger.Seconds >= nextGlance)
                nextGlance += Act() ? PurchaseSeconds : GlanceSeconds;
            if (ledger.Seconds >= nextAudit)
            {
                nextAudit += AuditSeconds;
                audit.Run(ledger.Seconds);
            }
        }
    }

    /// <summary>One frame in which the player does nothing.</summary>
    public void Step() => machine.Step(options.FramesPerSecond);

    /// <exception cref="TimeoutException">The condition does not become true within a minute.</exception>
    public void StepUntil(Func<bool> condition)
    {
        for (int frame = 0; !condition(); frame++)
        {
            if (frame > Patience * options.FramesPerSecond)
                throw new TimeoutException($"The game does not go on. {string.Join(" | ", Errors)}");
            Step();
        }
    }

    public void EnterNextEra()
    {
        GameControl.It.Debug_EnterNextEra();
        StepUntil(() => GameControl.S_updateEvolutionEnd);
    }

    /// <summary>Closes the game as the window does.</summary>
    public void Quit()
    {
        Application.Quit();
        StepUntil(() => Application.HasQuit);
    }

    /// <summary>Starts the program again on the same folder. A game that still runs is killed.</summary>
    public void Start()
    {
        var startup = machine.Launch(isAttended: false);
        StepUntil(() => startup.IsPlayable);
        GameApp.GetSystem<MapSystem>().Paid += coins => ledger.Brought += coins;
    }

    /// <summary>The longest stretch without a purchase among those that begin before a second of play.</summary>
    public (double From, double Seconds) LongestWait(double until) => purchases.Prepend(0)
        .Zip(purchases.Append(ledger.Seconds), (from, to) => (From: from, Seconds: to - from))
        .Where(wait => wait.From < until)
        .MaxBy(wait => wait.Seconds);

    public void Dispose() => machine.Dispose();

    /// <summary>Returns whether he bought something.</summary>
    private bool Act()
    {
        if (!GameControl.It.load_finished || MapParam.s_pause_person_action)
            return false;
        if (GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen())
        {
            Keyboard.Press(Key.Escape);
            Keyboard.Release(Key.Escape);
        }

        if (!Buyer.TryBuy())
            return false;
        purchases.Add(ledger.Seconds);
        ledger.Purchases++;
        return true;
    }
}

using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Habits;
using Kelvory.Play.Journey.Hands;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Journey;

/// <summary>One thing that the player does whenever it is due. It begins on the home screen.</summary>
internal abstract class Habit
{
    protected static readonly SoldierType[] Lines = [SoldierType.Warrior, SoldierType.Shooter, SoldierType.Knight];

    private readonly HashSet<string> doneBefore = [];
    private double nextLook;

    protected static FactoryData Base => Session.Home;

    protected static HomeContent Home => Screens.Home;

    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected static Table Tables => TableManager.It.table;

    /// <summary>The main tasks that are on show.</summary>
    protected static IEnumerable<Game.Config.Rows.TaskMainData> ShownTasks =>
        Enumerable.Range(0, TaskSystem.MostShown).Select(GameApp.GetSystem<TaskSystem>().GetTaskByIndex)
            .OfType<Game.Config.Rows.TaskMainData>();

    protected Hand Hand { get; private set; } = null!;

    protected WindowTally Windows { get; private set; } = null!;

    /// <summary>Seconds between two looks at whether it is due.</summary>
    protected virtual double Pause => 10;

    protected abstract bool IsDue { get; }

    /// <summary>The most urgent first.</summary>
    public static Habit[] CreateAll(Hand hand, WindowTally windows)
    {
        Habit[] all =
        [
            new DoubleIncome(), new MainTasks(), new Orders(), new Eras(), new Landmark(), new Gifts(), new Shopping(),
            new DailyGoals(), new HeroGrowth(), new HeroPosts(), new Statue(), new Building(), new Campaign(),
            new Challenges(), new Arena(), new Exploring(), new Sightseeing(),
        ];
        foreach (var habit in all)
            (habit.Hand, habit.Windows) = (hand, windows);
        return all;
    }

    public static bool IsOpen(E_unlock feature) => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);

    /// <summary>What a tutorial interrupts does not count as done before.</summary>
    public void TakeTurn()
    {
        string[] before = [.. doneBefore];
        try
        {
            Follow();
        }
        catch (InterruptedException)
        {
            doneBefore.IntersectWith(before);
        }
    }

    public virtual void BeginVisit() => nextLook = 0;

    public void RestUntilNextVisit() => nextLook = double.PositiveInfinity;

    /// <param name="now">Seconds of play.</param>
    public bool WantsTurn(double now)
    {
        if (now < nextLook)
            return false;
        if (IsDue)
            return true;
        nextLook = now + Pause;
        return false;
    }

    protected abstract void Follow();

    protected static int Held(int itemId) => SaveMgr.It.InventoryCtrl.GetCountByID(itemId);

    protected static bool IsShown(IPlaced button) => button.Object.IsActiveInTree;

    /// <summary>Whether this button of the home screen is open and wears a red point.</summary>
    protected static bool Beckons(Button button) =>
        Home.Buttons.First(one => one.Button == button) is { Look: HomeButtonLook.Open } open && IsShown(button)
        && (open.HasRedPoint || open.RedPointCount > 0);

    /// <summary>True once for each deed: the time at which it is done with the pointer, not by the rules.</summary>
    protected bool IsFirstTime(string deed) => doneBefore.Add(deed);

    protected bool HasDone(string deed) => doneBefore.Contains(deed);
}

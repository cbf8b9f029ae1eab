using System.Diagnostics.CodeAnalysis;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Managers.Exploration;

// A team's life: sent out, decided at its point, home again, and then received or dismissed by the player.
public sealed partial class ExplorationSystem
{
    private const int PointRewardKind = 34;
    private const int BossRewardKind = 35;

    /// <summary>How many teams may be out, besides the one in the advert slot.</summary>
    public int MaxWorkingCount() => GameApp.GetSystem<ExplorationVIPSystem>().IsVip() ? 3 : 2;

    /// <summary>The teams in regular slots, including those that are home and not yet received.</summary>
    public int HasWorkingCount() => Record.workings.Count(team => !team.useAD);

    public bool HasWorking_withAD() => Record.workings.Exists(team => team.useAD);

    /// <summary>Whether a team was sent to the point, and which.</summary>
    public bool HasWorking(int targetId, [NotNullWhen(true)] out Working? team) =>
        (team = Record.workings.Find(one => one.targetId == targetId)) != null;

    /// <summary>Whether the hero belongs to any team.</summary>
    public bool IsAway(int instructorId) => Record.workings.Exists(team => team.instructorIds.Contains(instructorId));

    /// <summary>Whether a team is home and waits for the player.</summary>
    public bool HasRedpoint() => Record.workings.Exists(static team => team.isMailed);

    public Point? FindPoint(int id) => Record.points.Find(point => point.id == id);

    public March MarchOf(Working team) => new(team, Time.Ticks);

    /// <summary>Sends a team for the point's price in energy. Refused if the point or a hero is not free.</summary>
    public bool Plan(int targetId, IReadOnlyList<int> instructorIds, bool useAd)
    {
        if (FindPoint(targetId) is not { } point || HasWorking(targetId, out _) || instructorIds.Any(IsAway))
            return false;
        if (!HasEnargyFor(point) || !GameApp.GetUtility<UIUtility>().UseCoin(EnargyID, point.Row().CostEnargy))
            return false;
        Record.workings.Add(new Working
        {
            id = ++Record.work_id_index,
            useAD = useAd,
            targetId = targetId,
            instructorIds = [.. instructorIds],
            startTime = Time.Ticks,
            onceTime = point.needTime,
        });
        Store();
        GameApp.SendCommand(new Command_task_addValue { type = Command_task_addValue.E_countType.tanxian, value = 1 });
        return true;
    }

    /// <summary>Whether the energy is enough for the point. If it is not, more is offered to the player.</summary>
    public bool HasEnargyFor(Point point)
    {
        bool isEnough = Enargy >= point.Row().CostEnargy;
        if (!isEnough)
            UIManager.It.Open<ExplorationEnargyBuyContent>();
        return isEnough;
    }

    public bool CanCanclePlan(Working working) => MarchOf(working).Stage == March.Phase.Out;

    /// <summary>Calls a team back that is still on its way out. It walks home for as long as it has walked.</summary>
    public void CanclePlan(Working working)
    {
        if (!CanCanclePlan(working))
            return;
        var march = MarchOf(working);
        working.startTime = march.Now + march.Elapsed - march.ArrivesAfter;
        working.isCancle = working.isBack = true;
        Store();
    }

    /// <summary>Ends the team's present walk for time cards.</summary>
    public bool SpeedUp(Working working)
    {
        var march = MarchOf(working);
        if (!march.IsWalking || !GameApp.GetUtility<UIUtility>().UseCoin(Const.TimeCardID, march.SkipPrice))
            return false;
        working.startTime -= march.SecondsLeft;
        if (working.isBack)
            Arrive(working);
        Store();
        return true;
    }

    /// <summary>Receives a team that is home with a win, and answers with what was granted.</summary>
    public List<RewardSystem.RewardData> Reward(Working working)
    {
        if (!working.isMailed || !working.isWin || !Record.workings.Contains(working))
            return [];
        var point = FindPoint(working.targetId);
        var rewards = point?.Rewards() ?? [];
        Record.workings.Remove(working);
        if (point != null)
            Map.Conquer(point);
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(rewards);
        Store();
        return granted;
    }

    /// <summary>Dismisses a team that is home without a win, or whose point is gone.</summary>
    public void Delete(Working working)
    {
        bool bringsNothing = working is { isMailed: true, isWin: false } || FindPoint(working.targetId) == null;
        if (bringsNothing && Record.workings.Remove(working))
            Store();
    }

    /// <summary>Decides the results and the arrivals that are due, and says whether there were any.</summary>
    private bool AdvanceTeams(long now)
    {
        bool hasChanged = false;
        foreach (var team in Record.workings)
        {
            var march = new March(team, now);
            // When the clock was set back, the wait is cut to the whole length of the present walk.
            team.startTime = Math.Min(team.startTime, now - (team.isBack ? march.TurnsAfter : 0));
            bool turns = !team.isBack && march.Elapsed > march.TurnsAfter;
            bool arrives = !team.isMailed && march.Elapsed > march.ArrivesAfter;
            if (turns)
                (team.isBack, team.isWin) = (true, Wins(team));
            if (arrives)
                Arrive(team);
            hasChanged |= turns || arrives;
        }

        return hasChanged;
    }

    private bool Wins(Working team) => FindPoint(team.targetId) is { } point && (point.Kind() == ExTy.NotBattle
        || WinChance.Roll(team.instructorIds.Sum(id => (long)InstructorUtil.GetPower(id)), point.needForce));

    private void Arrive(Working team)
    {
        team.isMailed = true;
        if (FindPoint(team.targetId)?.Row() is not { } row)
            return;
        if (row.MailID > 0)
            GameApp.SendCommand(new Command_mail_send { mailId = row.MailID });
        SDKManager.LogExploration(row.Type, Record.lv, row.Quality, team.isWin ? 1 : team.isCancle ? 3 : 2);
        if (team.isWin)
            SDKManager.LogRewardGet((ExTy)row.Type == ExTy.Boss ? BossRewardKind : PointRewardKind, row.ID);
    }
}

using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration;

/// <summary>Stocks the map with points. It changes the record and leaves saving it to the system.</summary>
public sealed class ExplorationMap(Data record)
{
    private const int FirstRow = 1;
    private const int FirstMarchSeconds = 10;
    private const int FirstBossRow = 1001;

    /// <summary>The longest march that the near, the middle and the far ring of stations take.</summary>
    private static readonly int[] LongestMarch = [85, 120, int.MaxValue];

    private readonly (int Ring, Vector2 Position)[] allPoints =
    [
        .. Enumerable.Range(0, LongestMarch.Length).SelectMany(ring =>
            ScenePoints.All("exploration_map", $"station_Lv{ring + 1}").Select(position => (ring, position))),
    ];

    private readonly List<Point> held = [];

    private ExplorationLevel Level => ExplorationRows.Level(record.lv)!;

    /// <summary>The position of a station, from the camp.</summary>
    public Vector2 GetPoint(int index) => allPoints[index].Position;

    /// <summary>Keeps a point on the map for as long as the life lasts: the player is looking at it.</summary>
    public void Hold(Point point, Life life)
    {
        held.Add(point);
        life.OnEnd(() => held.Remove(point));
    }

    /// <summary>Draws all points anew, except the boss and those that are in use.</summary>
    public void Restock()
    {
        record.points.RemoveAll(point => point.cfgId < FirstBossRow && !IsInUse(point));
        if (record.lastRefreshTime == 0)
            CreateNewTask(0, ExplorationRows.Task(FirstRow)!).needTime = FirstMarchSeconds;
        bool needsBoss = Level.BossWeight > 0 && !record.points.Exists(point => point.cfgId >= FirstBossRow);
        int missing = Level.MaxNum - record.points.Count;
        for (int i = 0; i < missing; i++)
            AddNewTask(isBoss: needsBoss && i == 0);
        record.lastRefreshTime = Time.Ticks;
    }

    /// <summary>Replaces the points whose time is up, and says whether there were any.</summary>
    public bool ReplaceExpired(long now)
    {
        bool hasChanged = false;
        for (int i = record.points.Count - 1; i >= 0; i--)
        {
            var point = record.points[i];
            if (point.limitTime <= 0 || now - point.createTime <= point.limitTime || IsInUse(point))
                continue;
            Replace(point);
            hasChanged = true;
        }

        return hasChanged;
    }

    /// <summary>A boss makes way for the next of the chain, any other point for a new one.</summary>
    public void Conquer(Point point)
    {
        if (point.Kind() == ExTy.Boss && ExplorationRows.Task(point.cfgId + 1) is { } next)
        {
            (point.cfgId, point.nameKey) = (next.ID, next.NameKey);
            (point.needForce, point.needTeamNum) = (Draw(next.NeedBattleForce), next.NeedTeamCount);
        }
        else
        {
            Replace(point);
        }
    }

    /// <summary>Adds a point, unless no row or no station fits.</summary>
    public void AddNewTask(bool isBoss = false)
    {
        if ((isBoss ? ExplorationRows.Task(FirstBossRow) : DrawRow()) is { } row && DrawStation(row) is int station)
            CreateNewTask(station, row);
    }

    /// <summary>Puts a point of this row on the station <paramref name="dir"/>.</summary>
    public Point CreateNewTask(int dir, ExplorationTask targetCfg)
    {
        bool isVip = GameApp.GetSystem<ExplorationVIPSystem>().IsVip();
        var point = new Point
        {
            id = ++record.point_id_index,
            cfgId = targetCfg.ID,
            nameKey = RandomUtil.RandomOne(targetCfg.NameKey.Split('|'))!,
            p_index = dir,
            x = GetPoint(dir).X,
            y = GetPoint(dir).Y,
            needTime = Draw(targetCfg.NeedTimeRange) / (isVip ? 2 : 1),
            needTeamNum = targetCfg.NeedTeamCount,
            needForce = Draw(targetCfg.NeedBattleForce),
            limitTime = targetCfg.TimeLimit,
            createTime = Time.Ticks,
        };
        record.points.Add(point);
        return point;
    }

    private static int Draw(string count) => count == "" ? 0 : new ConfigUtil.IntDesc(count).GetResult();

    private bool IsInUse(Point point)
    {
        foreach (var team in record.workings)
        {
            if (team.targetId == point.id)
                return true;
        }

        return held.Contains(point);
    }

    private void Replace(Point point)
    {
        record.points.Remove(point);
        AddNewTask();
    }

    private ExplorationTask? DrawRow()
    {
        int quality = RandomUtil.RandomIndex(ExplorationRows.Weights(Level.QualityWeights)) + 1;
        int type = RandomUtil.RandomIndex(ExplorationRows.Weights(Level.TypeWeights)) + 1;
        return RandomUtil.RandomOne(TableManager.It.table.ExplorationTask.FindAll(
            row => row.Lv == record.lv && row.Quality == quality && row.Type == type));
    }

    /// <summary>Short marches end near the camp. A full ring passes on to the next, and the last one inwards.</summary>
    private int? DrawStation(ExplorationTask row)
    {
        int longest = new ConfigUtil.IntDesc(row.NeedTimeRange).PossibleMax();
        int wanted = Array.FindIndex(LongestMarch, limit => longest <= limit);
        var free = Enumerable.Range(0, allPoints.Length).Except(record.points.Select(point => point.p_index))
            .GroupBy(station => allPoints[station].Ring)
            .MinBy(ring => (ring.Key < wanted, Math.Abs(ring.Key - wanted)));
        return free == null ? null : RandomUtil.RandomOne([.. free]);
    }
}

using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

// Where he goes when a path ends. To change clothes he goes back to the pool, and another figure takes his place.
public sealed partial class MapPersonControl
{
    /// <summary>The soldiers with whom a game opens appear within these seconds, and pay nothing.</summary>
    private const int UnpaidSeconds = 5;

    /// <summary>The line that got the last recruit.</summary>
    private static int s_lastType;

    static MapPersonControl() => Loop.Restarted += static () => s_lastType = 0;

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static int Era => Home.EvolutionLv.Value;

    /// <summary>Takes the status that follows the present one, or leaves the map.</summary>
    public void TryNextStatus()
    {
        if (s_forceEnd_whenShidaibianqian)
            return;
        var family = status.Family();
        var line = SoldierLine.Of(family);
        switch (family)
        {
            case Status.入口:
                path_zm_fp_ty_chooseZhaomu();
                break;
            case Status.招募处:
                path_zm_fp_ty_chooseFenpei();
                break;
            case Status.战士分配处 or Status.射手分配处 or Status.盾兵分配处:
                ExchangeFor(line!.Create(Status.none));
                break;
            case Status.战士兵营 or Status.射手兵营 or Status.盾兵兵营:
                CutSceneNum();
                BarrackNewUtil.Store(line!.Type);
                RecyclePerson();
                break;
            case Status.战士退伍 or Status.射手退伍 or Status.盾兵退伍 or Status.兵营满离开 or Status.喝酒后退伍:
                CutSceneNum();
                ExchangeFor(new Command_map_createPtPerson { mapStatus = Status.退伍离开 });
                break;
            case Status.兵营满离开喝酒:
                SetStatus(Status.喝酒后退伍, clearTarget: false);
                break;
            case Status.兵营出发登船:
                BarrackNewUtil.Boarded(Line);
                IndentCore.AddProgress(Line);
                RecyclePerson();
                break;
            case Status.分配满离开:
                CutSceneNum();
                SetStatus(Status.出口, clearTarget: false);
                break;
            case Status.退伍离开:
                SetStatus(Status.出口, clearTarget: false);
                break;
            case Status.出口:
                RecyclePerson();
                break;
            case var camp when line != null:
                var next = line.CampAfter(camp);
                bool isBuilt = next != null && Home.RankOf(next.AreaId) > 0;
                SetStatus(isBuilt ? next!.Entry : line.Barracks, clearTarget: false);
                break;
            default:
                Log.Error($"下一次状态缺失{status}");
                break;
        }
    }

    /// <summary>Starts a new person in the middle of the way, as if he had come from the step before.</summary>
    public void TryDirectEnter(Status status)
    {
        switch (status)
        {
            case Status.招募处_队列1 or Status.招募处_队列2:
                path_zm_fp_ty_chooseZhaomu();
                SkipToBookedPlace();
                break;
            case Status.盾兵分配处:
                path_zm_fp_ty_chooseFenpei();
                break;
            case Status.训练营战士1 or Status.训练营射手1 or Status.训练营盾兵1:
                SetStatus(status, clearTarget: false);
                if (GameApp.GetUtility<TimeUtility>().EnterGameTimeReach(UnpaidSeconds))
                    Pay(GetTrainingIncome("fp"));
                break;
            case Status.训练营战士2 or Status.训练营射手2 or Status.训练营盾兵2:
                this.status = SoldierLine.Of(status)!.Camps[0].Entry;
                TryNextStatus();
                break;
            case Status.兵营出发登船:
                SetStatus(status, clearTarget: false);
                break;
            case Status.退伍离开:
                SetStatus(status, clearTarget: false);
                Say(E_PersonTalks.tuiwu);
                break;
            default:
                Log.Error($"直接设置缺少上一次状态{status}");
                TryNextStatus();
                break;
        }
    }

    internal void Say(E_PersonTalks talks) =>
        GameApp.SendCommand(new Command_person_talk { person = this, talks = talks });

    internal void Pay(double coins) =>
        GameApp.SendCommand(new Command_show_studyGetMoney { mapPerson = this, income = coins });

    private void path_zm_fp_ty_chooseZhaomu()
    {
        var queue = GetMinNumLineAtZhaomuchu();
        if (queue == E_sequence.none)
        {
            Say(E_PersonTalks.zhaomu_full);
            SetStatus(Status.出口, clearTarget: false);
            return;
        }

        JoinQueue(queue);
        SetStatus(Status.招募处_队列1 + (queue - E_sequence.招募处1), clearTarget: false);
    }

    /// <summary>The lines that are open take turns.</summary>
    private void path_zm_fp_ty_chooseFenpei()
    {
        int open = SoldierLine.All.Count;
        while (open > 1 && Home.RankOf(SoldierLine.All[open - 1].Camps[0].AreaId) == 0)
            open--;
        s_lastType = (s_lastType + 1) % open;
        SetStatus(SoldierLine.All[s_lastType].Desk, clearTarget: false);
    }

    private void ExchangeFor(Command creation)
    {
        RecyclePerson();
        GameApp.SendCommand(creation);
    }

    /// <summary>People who appear together would otherwise all stand on the last spot of their queue.</summary>
    private void SkipToBookedPlace()
    {
        int booked = Array.FindIndex(path ?? [], one => one.IsInQueue && one.GetSequenceNum() == wait_stay_sequence);
        if (booked >= 0)
            (pathIndex, Object.Position) = (booked, path![booked].Position);
    }
}

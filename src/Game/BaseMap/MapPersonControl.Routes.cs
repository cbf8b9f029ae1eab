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

// How he enters the map, and what happens when a path ends.
public sealed partial class MapPersonControl
{
    /// <summary>The soldiers with whom a game opens appear within these seconds, and pay nothing.</summary>
    private const int UnpaidSeconds = 5;

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static int Era => Home.EvolutionLv.Value;

    /// <summary>Takes the status that follows the current one, or leaves the map.</summary>
    public void TryNextStatus()
    {
        if (s_forceEnd_whenShidaibianqian)
            return;
        if (Choices.TryGetValue(status.Family(), out var choose))
        {
            choose(this);
            return;
        }

        switch (status.Family())
        {
            case Status.战士兵营 or Status.射手兵营 or Status.盾兵兵营:
                CutSceneNum();
                BarrackNewUtil.Store(SoldierLine.Of(status)!.Type);
                RecyclePerson();
                break;
            case Status.兵营满离开喝酒:
                GoOnTo(Status.喝酒后退伍);
                break;
            case Status.兵营出发登船:
                BarrackNewUtil.Boarded(Line);
                // His order may have been given up while he walked.
                if (!IndentCore.AddProgress(Line))
                    BarrackNewUtil.Store(Line);
                RecyclePerson();
                break;
            case Status.分配满离开:
                CutSceneNum();
                GoOnTo(Status.出口);
                break;
            case Status.退伍离开:
                GoOnTo(Status.出口);
                break;
            case Status.出口:
                RecyclePerson();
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
                GoOnTo(status);
                if (GameApp.GetUtility<TimeUtility>().EnterGameTimeReach(UnpaidSeconds))
                    Pay(GetTrainingIncome("fp"));
                break;
            case Status.训练营战士2 or Status.训练营射手2 or Status.训练营盾兵2:
                this.status = SoldierLine.Of(status)!.Camps[0].Entry;
                TryNextStatus();
                break;
            case Status.兵营出发登船:
                GoOnTo(status);
                break;
            case Status.退伍离开:
                GoOnTo(status);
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

    /// <summary>Otherwise walkers who appear together would all stand on the last spot of their queue.</summary>
    private void SkipToBookedPlace()
    {
        int booked = Array.FindIndex(path ?? [], one => one.IsInQueue && one.GetSequenceNum() == wait_stay_sequence);
        if (booked >= 0)
            (pathIndex, Object.Position) = (booked, path![booked].Position);
    }
}

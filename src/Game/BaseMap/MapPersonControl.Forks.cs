using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

// The forks of his route. To change clothes he is recycled, and another figure replaces him.
public sealed partial class MapPersonControl
{
    /// <summary>The fork that follows the end of each status's path.</summary>
    private static readonly Dictionary<Status, Action<MapPersonControl>> Choices = new()
    {
        [Status.入口] = one => one.path_zm_fp_ty_chooseZhaomu(),
        [Status.招募处] = one => one.path_zm_fp_ty_chooseFenpei(),

        [Status.战士分配处] = one => one.path_zm_fp_ty__pt_Exchange_zs(),
        [Status.训练营战士1] = one => one.path_zs_chooseZs2(),
        [Status.训练营战士2] = one => one.path_zs_chooseZs3(),
        [Status.训练营战士3] = one => one.path_zs_chooseZs4(),
        [Status.训练营战士4] = one => one.path_zs_chooseZs5(),
        [Status.战士退伍] = one => one.path_zs_zsExchangePt(),

        [Status.射手分配处] = one => one.path_zm_fp_ty__pt_Exchange_ss(),
        [Status.训练营射手1] = one => one.path_ss_chooseSs2(),
        [Status.训练营射手2] = one => one.path_ss_chooseSs3(),
        [Status.训练营射手3] = one => one.path_ss_chooseSs4(),
        [Status.训练营射手4] = one => one.path_ss_chooseSs5(),
        [Status.射手退伍] = one => one.path_ss_ssExchangePt(),

        [Status.盾兵分配处] = one => one.path_zm_fp_ty__pt_Exchange_ds(),
        [Status.训练营盾兵1] = one => one.path_ds_chooseDs2(),
        [Status.训练营盾兵2] = one => one.path_ds_chooseDs3(),
        [Status.训练营盾兵3] = one => one.path_ds_chooseDs4(),
        [Status.训练营盾兵4] = one => one.path_ds_chooseDs5(),
        [Status.盾兵退伍] = one => one.path_ds_dsExchangePt(),

        [Status.兵营满离开] = one => one.path_zs_zsExchangePt(),
        [Status.喝酒后退伍] = one => one.path_zs_zsExchangePt(),
    };

    /// <summary>The line that got the last recruit.</summary>
    private static int s_lastType;

    static MapPersonControl() => Loop.Restarted += static () => s_lastType = 0;

    /// <summary>Joins the shortest queue of the recruitment office, or goes home when all are full.</summary>
    public void path_zm_fp_ty_chooseZhaomu()
    {
        if (s_forceEnd_whenShidaibianqian)
            return;
        var queue = GetMinNumLineAtZhaomuchu();
        if (queue == E_sequence.none)
        {
            Say(E_PersonTalks.zhaomu_full);
            GoOnTo(Status.出口);
            return;
        }

        SetTrainingSubRoad(queue, needReset: true);
        BookPlace();
    }

    /// <summary>The lines that are open take turns.</summary>
    public void path_zm_fp_ty_chooseFenpei()
    {
        int open = SoldierLine.All.Count;
        while (open > 1 && Home.RankOf(SoldierLine.All[open - 1].Camps[0].AreaId) == 0)
            open--;
        s_lastType = (s_lastType + 1) % open;
        GoOnTo(SoldierLine.All[s_lastType].Desk);
    }

    // The route of a warrior: desk, new clothes, four camps, barracks; or his discharge.
    public void path_zm_fp_ty_chooseFenpei_zs() => GoOnTo(Status.战士分配处);
    public void path_zm_fp_ty__pt_Exchange_zs() => ExchangeFor(new Command_map_createZs());
    public void path_zs_chooseZs1() => GoOnTo(Status.训练营战士1);
    public void path_zs_chooseZs2() => GoOnIfBuilt(E_study_pos.战士2);
    public void path_zs_chooseZs3() => GoOnIfBuilt(E_study_pos.战士3);
    public void path_zs_chooseZs4() => GoOnIfBuilt(E_study_pos.战士4);
    public void path_zs_chooseZs5() => GoOnTo(Status.战士兵营);
    public void path_zs_zsExchangePt() => Discharge();

    // The route of a shooter: desk, new clothes, four camps, barracks; or his discharge.
    public void path_zm_fp_ty_chooseFenpei_ss() => GoOnTo(Status.射手分配处);
    public void path_zm_fp_ty__pt_Exchange_ss() => ExchangeFor(new Command_map_createSs());
    public void path_ss_chooseSs1() => GoOnTo(Status.训练营射手1);
    public void path_ss_chooseSs2() => GoOnIfBuilt(E_study_pos.射手2);
    public void path_ss_chooseSs3() => GoOnIfBuilt(E_study_pos.射手3);
    public void path_ss_chooseSs4() => GoOnIfBuilt(E_study_pos.射手4);
    public void path_ss_chooseSs5() => GoOnTo(Status.射手兵营);
    public void path_ss_ssExchangePt() => Discharge();

    // The route of a shield bearer: desk, new clothes, four camps, barracks; or his discharge.
    public void path_zm_fp_ty_chooseFenpei_ds() => GoOnTo(Status.盾兵分配处);
    public void path_zm_fp_ty__pt_Exchange_ds() => ExchangeFor(new Command_map_createDs());
    public void path_ds_chooseDs1() => GoOnTo(Status.训练营盾兵1);
    public void path_ds_chooseDs2() => GoOnIfBuilt(E_study_pos.盾兵2);
    public void path_ds_chooseDs3() => GoOnIfBuilt(E_study_pos.盾兵3);
    public void path_ds_chooseDs4() => GoOnIfBuilt(E_study_pos.盾兵4);
    public void path_ds_chooseDs5() => GoOnTo(Status.盾兵兵营);
    public void path_ds_dsExchangePt() => Discharge();

    private void GoOnTo(Status next) => SetStatus(next, clearTarget: false);

    /// <summary>Where the next camp is missing, his training is over and he goes to the barracks.</summary>
    private void GoOnIfBuilt(E_study_pos position)
    {
        var camp = StudyPlace.At(position)!;
        GoOnTo(Home.RankOf(camp.AreaId) > 0 ? camp.Entry : SoldierLine.Of(camp.Entry)!.Barracks);
    }

    private void Discharge()
    {
        CutSceneNum();
        ExchangeFor(new Command_map_createPtPerson { mapStatus = Status.退伍离开 });
    }

    private void ExchangeFor(Command creation)
    {
        RecyclePerson();
        GameApp.SendCommand(creation);
    }
}

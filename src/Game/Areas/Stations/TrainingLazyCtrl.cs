using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Stations;

/// <summary>
/// Makes the soldiers of camps without a suitable hero stop working now and then, and counts them on a button that
/// takes the camera there. Its feature is permanently locked, so the game never creates one.
/// </summary>
public sealed class TrainingLazyCtrl
{
    private readonly Dictionary<int, LazeData> lazyDatas = [];
    private LazyButtonUI? ui;

    /// <summary>The camp with lazy soldiers that lies nearest to the camera.</summary>
    public int max_id { get; private set; }

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    public void Init(LazyButtonUI ui)
    {
        this.ui = ui;
        ui.btn.SetListener(() =>
        {
            GameApp.GetSystem<GuideSystem>().TryGetLazyPersonByAreaId(max_id);
            AreaCamera.Focus(max_id);
        });
    }

    /// <summary>Runs one frame.</summary>
    public void Excute()
    {
        if (!Unlocks.CheckForceOpen(E_unlock.士兵偷懒))
            return;
        int sum = 0;
        float nearest = float.MaxValue;
        foreach (int id in TrainingUtil.AllTrainingIDs)
        {
            CheckTrainingLaze(id);
            int lazy = GetLazyCount(id);
            if (lazy == 0)
                continue;
            sum += lazy;
            float distance = Vector2.Distance(Camp(id)!.center.Position, Camera.Main?.Object.Position ?? default);
            if (distance < nearest)
                (nearest, max_id) = (distance, id);
        }

        ui?.root.Active = sum > 0;
        ui?.countT.Text = $"{sum}";
    }

    public void CheckTrainingLaze(int areaID)
    {
        if (Camp(areaID) is not { } camp)
            return;
        if (!lazyDatas.TryGetValue(areaID, out var data))
            lazyDatas[areaID] = data = new LazeData { need_time = DrawInterval() };
        if (InstructorUtil.CanAutoTraining(areaID))
        {
            CancleLaze(areaID);
            return;
        }

        data.timer += Clocks.FrameTime;
        if (data.timer < data.need_time)
            return;
        (data.timer, data.need_time) = (0, DrawInterval());
        if (Chance.Value <= Const.GetFloatFromParamater("士兵偷懒_出现概率"))
            Switch(camp, MachineBase.State.Working, MachineBase.State.Lazying);
    }

    public int GetLazyCount(int areaID)
    {
        int count = Camp(areaID)?.Stations.Count(station => station.state.Value == MachineBase.State.Lazying) ?? 0;
        Unlocks.AnyLazyAppear |= count > 0;
        return count;
    }

    /// <summary>Sends a camp's lazy soldiers back to work.</summary>
    public void CancleLaze(int areaID)
    {
        if (Camp(areaID) is not { } camp || !lazyDatas.TryGetValue(areaID, out var data))
            return;
        Switch(camp, MachineBase.State.Lazying, MachineBase.State.Working);
        data.timer = 0;
    }

    /// <summary>Finds nobody: soldiers are sent back to work by the camp, not one by one.</summary>
    public (int Id, Vector2 Place) GetRandomLazyPersonOrInstructor(int areaID) => default;

    private static AreaTraining? Camp(int areaID) =>
        Factory.It?.machines.GetValueOrDefault(areaID) is AreaTraining { Rank: > 0 } camp ? camp : null;

    private static float DrawInterval() =>
        Chance.Range(Const.GetFloatFromParamater("士兵偷懒_时间间隔下限"), Const.GetFloatFromParamater("士兵偷懒_时间间隔上限"));

    private static void Switch(AreaTraining camp, MachineBase.State from, MachineBase.State to)
    {
        foreach (var station in camp.Stations.Where(station => station.state.Value == from))
            station.state.Value = to;
    }

    [Record]
    public sealed class LazyButtonUI
    {
        public SceneObject root = null!;
        public Button btn = null!;
        public Label countT = null!;
    }

    private sealed class LazeData
    {
        public float timer;
        public float need_time;
    }
}

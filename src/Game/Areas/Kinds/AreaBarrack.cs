using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>
/// The barracks. Walkers fill its stock; it sends soldiers to the ship of the running order, one at a time.
/// </summary>
public sealed partial class AreaBarrack : AreaMultiQueue
{
    private const float SecondsPerSoldier = .2f;

    public AreaBarrackHeadUIContent headUIPrefab = null!;

    private float timer;

    /// <summary>The requirement that was served last: they take turns.</summary>
    private int c_t_i = -1;

    /// <summary>
    /// Its own copy of what the order asks for, counting the soldiers sent; null while no order runs.
    /// </summary>
    public List<IndentCore.IndentRequire>? tasks { get; private set; }

    public AreaBarrackHeadUI headUI { get; } = new();

    /// <summary>The anchor of the stock label.</summary>
    public SceneObject headUIPoint => Places?.headUIPoint ?? center;

    private FactoryView.BarrackConfig? Places => View as FactoryView.BarrackConfig;

    public override void Init(Factory factory)
    {
        base.Init(factory);
        BarrackNewUtil.RecallSoldiersUnderWay();
        OpenStations(Stations.Count, workTime: 0, income: 0);
        foreach (int line in StorageIds.Where(id => Data.Storages[id].maxValue == 0))
            StorageUtil.SetMax(Data, line, AreaRows.Base(AreaID)?.QueueCapacity ?? 0);
        headUI.Init(headUIPrefab.Object);
        headUI.Hide();
        Life.OnEnd(headUI.Destroy);
    }

    public override void Refresh()
    {
        base.Refresh();
        // Tells the walkers the barracks' capacity.
        BarrackNewUtil.Max(out _, out _, out _);
        RefreshHeadUI();
    }

    public void RefreshHeadUI() => headUI.RefreshView(this);

    public override void OnClick() => UIManager.It.OpenWhenFree<AreaBarrackContent>();

    public void SetTask(List<IndentCore.IndentRequire>? requires) => (tasks, c_t_i) = (requires, -1);

    public override void UpdateFunc()
    {
        if (MapParam.s_pause_person_action)
            return;
        timer = Math.Max(0, timer - Clocks.FrameTime);
        if (timer <= 0 && tasks != null && !MapParam.s_forceEnd_whenShidaibianqian)
            Dispatch(tasks);
        Patrol();
    }

    /// <summary>Sends one soldier of the line to the ship, if one is in stock.</summary>
    public void ProductExit(SoldierType type)
    {
        if (BarrackNewUtil.SendOff(type))
            GameApp.SendCommand(SoldierLine.Of(type).Create(MapSystem.E_map_person_status.兵营出发登船));
        GameApp.SendEvent<AreaBarrackHeadUIContent.Event_flushNewValue>();
    }

    protected override void OnLateUpdate() => headUI.Follow(headUIPoint);

    private void Dispatch(List<IndentCore.IndentRequire> wanted)
    {
        for (int tried = 0; tried < wanted.Count; tried++)
        {
            c_t_i = (c_t_i + 1) % wanted.Count;
            var task = wanted[c_t_i];
            var line = task.require_product_type;
            if (task.completeNum >= task.require_num
                || !IndentCore.SoldierLevelIsAchieved(line, task.require_level)
                || !BarrackNewUtil.TryGet(line))
            {
                continue;
            }

            task.completeNum++;
            wanted[c_t_i] = task;
            timer = SecondsPerSoldier;
            ProductExit(line);
            if (task.completeNum == task.require_num)
                UpdateOuterPatrols();
            return;
        }
    }
}

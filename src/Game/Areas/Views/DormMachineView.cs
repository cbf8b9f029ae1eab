using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Shell.Culling;

namespace Kelvory.Game.Areas.Views;

/// <summary>A bed of a dormitory. The sleeper's bag lies on it when he has finished.</summary>
public sealed class DormMachineView : Component, IModelView
{
    [Optional] public SceneObject? 单床, 单床背包, 双床_下, 背包下, 双床_上, 背包上;

    private MachineBase? logic;

    public void OnShow()
    {
        logic = Object.GetAbove<MachineBase>();
        OnUpdate();
    }

    public void OnHide()
    {
    }

    protected override void OnStart()
    {
        foreach (var bunk in new[] { 双床_下, 背包下, 双床_上, 背包上 })
            bunk?.Active = false;
        OnShow();
    }

    protected override void OnUpdate()
    {
        if (logic.Exists())
            单床背包?.Active = logic.state.Value == MachineBase.State.Finish;
    }
}

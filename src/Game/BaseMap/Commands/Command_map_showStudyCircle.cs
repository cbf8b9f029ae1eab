using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Shows the ring that fills while a walker works.</summary>
public sealed class Command_map_showStudyCircle : Command
{
    public required MapPersonControl mapPersonControl;
    public float studyTotalTime;

    /// <summary>The object that the ring is shown over; by default the walker.</summary>
    public SceneObject? bindTransform_;

    protected override void OnExecute()
    {
        var ring = GameApp.GetUtility<PoolUtility>().Spawner(E_Pool.PB_work_circle, UIManager.It.headUIRoot0);
        ring.Get<PB_work_circle>()!.BindPersonCD(
            bindTransform_ ?? mapPersonControl.Object, mapPersonControl, studyTotalTime);
    }
}

using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>The row of the activity list that leads to exploration: the camp's level, and the energy.</summary>
public sealed class ActiveListItem_Exploration : UIBase
{
    [Node(".")] public Button btnFunc = null!;
    public Label lvT = null!;
    public Label enargyT = null!;
    public SceneObject dot = null!;

    public override void RefreshView()
    {
        var camp = GameApp.GetSystem<ExplorationSystem>();
        lvT.Text = $"Lv.{camp.GetData().lv}";
        enargyT.Text = $"{camp.Enargy}/{camp.MaxEnargy}";
        dot.Active = camp.HasRedpoint();
    }

    protected override void OnCreate() =>
        SaveMgr.It.InventoryCtrl.AddListener(ExplorationSystem.EnargyID, RefreshView, Life);
}

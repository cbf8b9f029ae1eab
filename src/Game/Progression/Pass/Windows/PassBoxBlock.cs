using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Pass.Windows;

/// <summary>The boxes that experience beyond the top level of the battle pass fills.</summary>
[Record]
public sealed class PassBoxBlock
{
    public Slider box_slider = null!;
    public Label box_slider_txt = null!;
    public Label box_getNum_txt = null!;
    public Button box_getBtn = null!;
    public SceneObject box_getEffect = null!;

    /// <summary>Shows in a tooltip what a box of the season holds.</summary>
    public void ShowContents(ActiveOpen season) =>
        UIManager.It.ShowRewardList(RewardSystem.ParseArray(season.Unknow), box_getBtn);

    public void _flushBoxInfo()
    {
        int opened = GameApp.GetModel<SaveModel>().passport_box_getNum;
        int perBox = BattlePass.ExpPerBox;
        int gathered = BattlePass.Info.BoxExp - perBox * opened;
        box_getNum_txt.Text = $"{opened}/{BattlePass.MostBoxes}";
        box_slider.Value = perBox > 0 ? new TaskProgress(gathered, perBox).Ratio : 0;
        box_slider_txt.Text = $"{gathered}/{perBox}";
        box_getEffect.Active = BattlePass.IsBoxDue;
    }
}

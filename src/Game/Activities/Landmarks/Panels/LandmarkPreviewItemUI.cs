using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>One step in the list of all steps.</summary>
public sealed class LandmarkPreviewItemUI : UIBase, LoopGridLayout.IListItem
{
    public Label scoreT = null!;
    public Image icon = null!;
    public Label nameT = null!;
    public Label descT = null!;
    public SceneObject finishedTag = null!;
    public SceneObject ageGo = null!;
    public Label ageT = null!;

    public void Init(SceneObject datacontent)
    {
    }

    public void UpdateData(int index, object? _target)
    {
        if (_target is not LandmarkStep step)
            return;
        finishedTag.Active = GameApp.GetSystem<LandmarkSystem>().GetTotalLevel() >= step.NeedTotalLevel;
        scoreT.Text = $"{step.NeedTotalLevel}";
        (icon.Sprite, nameT.Text, descT.Text) = StepReward.Of(step);
        ageGo.Active = step.AgeIsChange;
        ageT.Text = GameApp.GetUtility<UIUtility>().GetShidaiName(step.NeedAge);
    }
}

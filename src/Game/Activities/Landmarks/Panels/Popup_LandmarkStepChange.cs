/*
 * Fills the popup for one landmark step: SetData looks up the step's row, takes the large picture
 * from its model and lets StepReward supply icon, name and value.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>Celebrates a new step of the landmark.</summary>
public sealed class Popup_LandmarkStepChange : UIPanelModule, ISample
{
    private const int SampleStep = 3;

    public Image look = null!;
    public Image icon = null!;
    public Label nameT = null!;
    public Label valueT = null!;

    public override void OnOpen() => Sounds.Play("amb_building_complete");

    public void SetData(int step)
    {
        // With no row for the step, the fields keep what they showed before.
        if (GameApp.GetSystem<LandmarkSystem>().GetStepCfg(step) is not { } row)
            return;
        look.Sprite = SpriteHelper.GetSprite(row.Model);
        (icon.Sprite, nameT.Text, valueT.Text) = StepReward.Of(row);
    }

    void ISample.ShowSample() => SetData(SampleStep);
}

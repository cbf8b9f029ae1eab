namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>The tooltip of a step's card.</summary>
public sealed class LandmarkEffectDetailContent : UIBase
{
    public Label descT = null!;

    public void Show(StepReward reward) =>
        descT.Text = $"{reward.Name.TrimEnd()} {ColorHelper.SetColor(reward.Value, ColorHelper.text_green)}";
}

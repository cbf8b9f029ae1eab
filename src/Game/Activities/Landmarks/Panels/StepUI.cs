using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>The card of one step of the landmark, and under it the total level that reaches the step.</summary>
[Record]
public sealed class StepUI
{
    private const string ShorterOrders = "订单cd减少";

    public SceneObject root = null!;
    public Label scoreT = null!;
    [Node("upContent")] public Button btn = null!;
    [Node("upContent")] public Image bg = null!;
    public Image icon = null!;
    public Label descT = null!;

    /// <summary>Marks a step that changes the landmark's look.</summary>
    public SceneObject modelChangeShow = null!;

    /// <summary>Null hides it.</summary>
    public void Show(LandmarkStep? step)
    {
        root.Active = step != null;
        if (step == null)
            return;
        var reward = StepReward.Of(step);
        (scoreT.Text, icon.Sprite, descT.Text) = ($"{step.NeedTotalLevel}", reward.Icon, reward.Brief);
        bg.Sprite = SpriteHelper.GetSprite(step.EffectKey == ShorterOrders ? "地标奖励页签1" : "地标奖励页签2");
    }
}

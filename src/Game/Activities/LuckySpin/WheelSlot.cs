using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.LuckySpin;

/// <summary>One prize on the lucky wheel.</summary>
public sealed class WheelSlot : UIBase
{
    public Label countT = null!;
    public Image icon = null!;
    [Node("icon")] public Button btn = null!;

    /// <summary>Marks a prize that is left out of the draw.</summary>
    public SceneObject rewardTag = null!;

    /// <summary>Marks the rarest prize.</summary>
    public SceneObject jackpotTag = null!;

    public void Show(RewardSystem.RewardData reward, bool isTaken, bool isJackpot)
    {
        countT.Text = $"x{reward.CountToString()}";
        (icon.Sprite, icon.Look) = (ItemRows.Of(reward.ID).Icon(), isTaken ? Look.Grey : Look.Normal);
        (rewardTag.Active, jackpotTag.Active) = (isTaken, isJackpot);
    }
}

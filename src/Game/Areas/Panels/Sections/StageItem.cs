using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Areas.Panels.Sections;

/// <summary>One of the rewards along the bar of a rank.</summary>
public sealed class StageItem : UIBase
{
    public Image icon = null!;
    public Label countT = null!;

    /// <summary>The tick on a reward that has been paid.</summary>
    public SceneObject rewardFlag = null!;

    /// <param name="reward">A reward of nothing keeps its place unseen.</param>
    /// <param name="isPaid">Whether the player has it.</param>
    /// <param name="mayFly">Whether it stood for this same reward before: only then is a payment news.</param>
    public void Show(RewardSystem.RewardData reward, bool isPaid, bool mayFly)
    {
        bool isNothing = reward is { Count: 0, BigCount: 0 };
        CG.Alpha = isNothing ? 0 : 1;
        bool wasPaid = rewardFlag.Active;
        rewardFlag.Active = isPaid;
        if (isNothing)
            return;
        icon.Sprite = ItemRows.Of(reward.ID).Icon();
        countT.Text = "+" + reward.CountToString();
        if (!isPaid || wasPaid || !mayFly)
            return;
        FuncButton.DoClickAnim(this);
        GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(icon, reward);
    }
}

/*
 * Fills one card from its day's table row and from the rewards that Daily7DayCtrl gives for that
 * day. Show sets each tag anew and restarts or stops the pulse, so a card can be redrawn in any
 * state.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.SignIn;

/// <summary>One day of the sign-in. Today's card glows and pulses.</summary>
public sealed class SignInCard : UIBase
{
    private const float Swing = .05f;
    private const float PulseSeconds = .6f;

    [Node(".")] public Button button = null!;
    public SceneObject face = null!;
    public Label titleT = null!;
    public ItemListView itemList = null!;
    public SceneObject rewardedTag = null!;
    public SceneObject canRewardTag = null!;
    public SceneObject todayBg = null!;

    public void Show(int day, bool isClaimed, bool isToday)
    {
        titleT.Text = LL(isToday ? "领取" : TableManager.It.table.SignInDataByIndex[day].NameKey);
        var rewards = Daily7DayCtrl.RewardsOf(day);
        itemList.Show(isClaimed ? rewards.ConvertAll(reward => reward.AsTaken()) : rewards);
        rewardedTag.Active = isClaimed;
        todayBg.Active = canRewardTag.Active = isToday;
        Pulse(isToday);
    }

    /// <summary>
    /// The scale swings between 0.95 and 1.05, 0.6 s each way, without end. It must be switched off
    /// explicitly, which also restores the scale of 1.
    /// </summary>
    public void Pulse(bool on)
    {
        face.KillTweens();
        face.LocalScale = new Vector2(on ? 1 - Swing : 1);
        if (on)
            face.ScaleTo(1 + Swing, PulseSeconds).Ease(Ease.InOutSine).Forever(LoopKind.Yoyo).OnRealTime();
    }
}

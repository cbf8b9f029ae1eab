using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>A chest of the day's or the week's points. While it cannot be opened, a tap shows what it holds.</summary>
public sealed class TaskDaily_progress_box : ActivityBox
{
    public Image box = null!;
    public Button box_getBtn = null!;

    protected override void OnCreate() => box_getBtn.Clicked += Press;

    protected override void Draw(box_status status) =>
        box.Sprite = SpriteHelper.GetSprite(status == box_status.opened ? "task_daily_box_open" : "task_daily_box");

    private void Press()
    {
        if (!TryOpen())
        {
            EventManager.instance.Raise(new TaskDailyPanel.Event_showBoxInfo { box = box, awardStr = Row.Reward });
            return;
        }

        SDKManager.LogRewardGet(RewardKinds.ActivityBoxPressed, Row.Type);
        EventManager.instance.Raise(new TaskDailyPanel.Event_progress_change());
    }
}

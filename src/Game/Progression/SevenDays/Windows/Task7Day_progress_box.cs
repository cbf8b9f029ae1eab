/*
 * Shows a prize on the points bar as an award icon, which also serves as its button. The base
 * class supplies the row and the opening; Draw adds the claimed mark.
 */
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Progression.SevenDays.Windows;

/// <summary>A prize on the bar of the seven-day points.</summary>
public sealed class Task7Day_progress_box : ActivityBox
{
    public UI_award_icon awardIcon = null!;

    protected override void OnCreate() => awardIcon.SetClickHandle(Press);

    protected override void Draw(box_status status)
    {
        awardIcon.SetData(RewardSystem.Parse(Row.Reward), .85f);
        awardIcon.GetBeGetImg().Active = status == box_status.opened;
    }

    private void Press()
    {
        // A press that opens nothing shows what the prize is; only a successful one is logged and
        // redraws the window.
        if (!TryOpen())
        {
            awardIcon.ShowItemInfo();
            return;
        }

        SDKManager.LogRewardGet(RewardKinds.SevenDayBoxPressed, Row.Type);
        EventManager.instance.Raise(new Task7DayBtn.Event_flushDayShow());
    }
}

using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>A box on a bar of points. It stands where the bar reaches the points that open it.</summary>
public abstract class ActivityBox : UIBase
{
    /// <summary>Its row of the table TaskDailyRewardData.</summary>
    public int box_id;

    public Label box_progress_txt = null!;
    public SceneObject box_get_effect_circle = null!;
    public SceneObject red = null!;

    protected TaskDailyRewardData Row => TableManager.It.table.TaskDailyRewardDataByID[box_id];

    public void _flushBoxShow()
    {
        var status = ActivityBoxes.StatusOf(Row);
        float share = new TaskProgress(Row.Progress, ActivityBoxes.FullBar(Row.Type)).Ratio;
        (RT.AnchorMin, RT.AnchorMax) = (RT.AnchorMin with { X = share }, RT.AnchorMax with { X = share });
        box_progress_txt.Text = $"{Row.Progress}";
        box_get_effect_circle.Active = red.Active = status == box_status.canOpen;
        Draw(status);
    }

    protected abstract void Draw(box_status status);

    /// <summary>Opens this box and all others of its bar that are due; false if this one is not.</summary>
    protected bool TryOpen()
    {
        if (ActivityBoxes.StatusOf(Row) != box_status.canOpen)
            return false;
        GameApp.SendCommand(new Command_taskDaily_get_tasksBox { type = Row.Type });
        return true;
    }
}

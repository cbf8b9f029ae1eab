using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>What the rows of main, daily and seven-day tasks share: a description, a bar and a ground.</summary>
public abstract class TaskRow : UIBase
{
    public Label task_list_des_txt = null!;
    public Slider task_list_progressBar = null!;
    public Label task_list_progress_txt = null!;
    public RowSlide need_move = null!;

    [Node("need_move")] private Image ground = null!;
    [Node("fill")] private Image barFill = null!;

    private readonly Shown<(int Template, int Value, int Parameter, TaskProgress Progress, E_taskState State)> shown =
        new();

    /// <summary>Makes the one button of a row say "claim" or "go", or hides it if there is nowhere to go.</summary>
    protected static void DrawButton(FuncButton button, int template, E_taskState state)
    {
        bool claims = state == E_taskState.Claimable;
        button.Object.Active = claims || state == E_taskState.Open && Command_task_track.LeadsSomewhere(template);
        button.SetBg(claims ? SpriteHelper.btn_green : SpriteHelper.btn_blue);
        button.SetMainText(claims ? LL("领取") : LL("前往"));
    }

    /// <summary>Draws a task's target and progress, and says whether that differs from what was shown.</summary>
    protected bool DrawTarget(int template, int value, int parameter, TaskProgress progress, E_taskState state)
    {
        if (!shown.Changes((template, value, parameter, progress, state)))
            return false;
        task_list_des_txt.Text = GameApp.GetSystem<TaskSystem>().GetTaskDes(template, value, parameter);
        task_list_progressBar.Value = progress.Ratio;
        task_list_progress_txt.Text = progress.Text;
        barFill.Sprite = SpriteHelper.GetSprite(progress.Done ? "bar_green" : "bar_yellow");
        ground.Sprite = SpriteHelper.GetSprite(state switch
        {
            E_taskState.Claimable => "row_claim",
            E_taskState.Claimed => "row_done",
            _ => "row",
        });
        return true;
    }
}

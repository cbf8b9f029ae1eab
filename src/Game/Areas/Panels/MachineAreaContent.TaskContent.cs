/*
 * Follows one task from the event that names it until the panel closes. Follow stores the task and
 * its present ratio, each Refresh evaluates it again, and a changed ratio fades the strip in and
 * out. A taskID of 0 switches this off, and Close, called from RankedAreaContent.OnClose, returns
 * to that state.
 */
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>A strip that briefly shows each step of the main task that sent the player to this panel.</summary>
    public sealed class TaskContent : AreaSection
    {
        private const float FadeInSeconds = .2f;
        private const float StaySeconds = 2;
        private const float FadeOutSeconds = .3f;

        public Slider progressingShow = null!;
        public SceneObject completedShow = null!;
        public Label descT = null!;

        private float progress;

        /// <summary>0 when no task has sent the player here.</summary>
        public int taskID { get; private set; }

        /// <summary>The text pattern for the progress of a kind of task.</summary>
        public static string GetTaskDesc(int taskType) => taskType switch
        {
            1 or 4 => LL("简洁任务描述收入升级"),
            2 => LL("简洁任务描述位置升级"),
            3 => LL("简洁任务描述效率升级"),
            5 => LL("简洁任务描述人数升级"),
            _ => "{0}",
        };

        public override void Init(RankedAreaContent context)
        {
            base.Init(context);
            GameApp.RegisterEvent<Event_ClickTaskJumpAreaUI>(Follow, Life);
        }

        public override void Refresh()
        {
            if (taskID == 0)
                return;
            var now = Evaluate(out int type);
            var (isDone, ratio) = (now.Done, now.Ratio);
            // Without this check, every redraw of the panel would start the fade again.
            if (ratio == progress)
                return;
            progress = ratio;
            Object.Active = true;
            progressingShow.Object.Active = !isDone;
            completedShow.Active = isDone;
            MoveBar(progressingShow, ratio);
            descT.Text = isDone
                ? "<sprite name=task_finish>" + LL("主线任务已完成")
                : "<sprite name=task>" + LanguageConfig.Fill(GetTaskDesc(type), [now.Text]);
            // A step that comes during an earlier fade replaces it. The stay includes the fade-in:
            // 0.2 s in, 1.8 s held and 0.3 s out make 2.3 s.
            this.KillTweens();
            this.Sequence()
                .Append(CG.FadeTo(1, FadeInSeconds))
                .Interval(StaySeconds - FadeInSeconds)
                .Append(CG.FadeTo(0, FadeOutSeconds));
        }

        public void Close()
        {
            // Stopped first, or a running fade would go on changing the alpha that is set to 0
            // here. The old progress may stay, since Follow overwrites it together with taskID.
            this.KillTweens();
            (taskID, CG.Alpha, Object.Active) = (0, 0, false);
        }

        private void Follow(Event_ClickTaskJumpAreaUI e)
        {
            if (!context.Object.Active)
                return;
            taskID = e.taskID;
            // Evaluate reads taskID, so that is set first. Starting from the present ratio keeps
            // the strip hidden until the task moves on.
            progress = Evaluate(out _).Ratio;
        }

        private TaskProgress Evaluate(out int type)
        {
            var task = TableManager.It.table.TaskMainDataByTaskID[taskID];
            type = task.TargetType;
            return GameApp.GetSystem<TaskSystem>().CheckTaskFinish(task);
        }
    }
}

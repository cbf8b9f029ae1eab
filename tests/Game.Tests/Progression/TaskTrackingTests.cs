using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Progression;

public class TaskTrackingTests : TaskTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_panel_opens_after_the_ride_unless_the_player_has_opened_another_window(bool opensAnother)
    {
        Camera.Main!.Object.Position += new Vector2(15, 0);
        GameApp.SendCommand(new Command_task_track { taskType = (int)E_taskTemplate.CampIncome, targetParameter = 21 });
        Frames(1);
        if (opensAnother)
            UI.Open<TaskSelectPanel>();
        Play(2.5, framesPerSecond: 10);

        Assert.Equal((!opensAnother, opensAnother), (UI.IsOpen<MachineAreaContent>(), UI.IsOpen<TaskSelectPanel>()));
    }

    [Fact]
    public void The_circle_stands_over_its_button_and_goes_by_itself()
    {
        new TaskDebugEntries().ShowTrackCircle();
        Play(1.5, framesPerSecond: 20);
        Picture("track_circle");
        var circle = UI.Find<task_track_circle>()!.track_circle;
        var button = UI.Find<MachineAreaContent>()!.incomeContent.btnFuncUpgrade;
        Assert.True(circle.IsActiveInTree);
        Assert.Equal(button.RT.Bounds().Center, circle.Position);

        Play(3.5, framesPerSecond: 10);
        Assert.False(UI.IsOpen<task_track_circle>());
    }
}

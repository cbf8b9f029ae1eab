using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>Announces the order event with its time and its next milestone, and leads into it.</summary>
public sealed class IndentActiveBeginContent : UIPanelModule, ISample
{
    public Label leftTimeT = null!;
    public IndentActiveProgressContent progress = null!;
    public FuncButton btnFunc = null!;

    public override void OnInit() => btnFunc.AddListener(() =>
    {
        UIManager.It.Open<Panel_IndentAcive>();
        Panel.Close();
    });

    public override void RefreshView()
    {
        leftTimeT.Text = $"{LL("结束时间")} {Time.TimeString(GameApp.GetSystem<IndentActiveSystem>().SecondsLeft)}";
        progress.UpdateScore(anim: false);
    }

    void ISample.ShowSample() => RefreshView();
}

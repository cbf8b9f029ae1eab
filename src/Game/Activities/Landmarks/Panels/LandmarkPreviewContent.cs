using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>All steps of the landmark, the highest at the top.</summary>
public sealed class LandmarkPreviewContent : UIPanelModule, ISample
{
    /// <summary>How many of the steps to come are in view when the list opens.</summary>
    private const int StepsAhead = 4;

    private static readonly Color PresentEra = Color.Parse("#fafc86");
    private static readonly Color OtherEra = Color.Parse("#a9a4c4");

    /// <summary>The name of era 1 first.</summary>
    public List<Label> ageNames = [];
    public Slider progressSli = null!;
    public Label progressT = null!;
    public LoopGridLayout LoopGrid = null!;

    private List<LandmarkStep> steps = [];

    private static LandmarkSystem system => GameApp.GetSystem<LandmarkSystem>();

    public override void OnOpen()
    {
        steps = [.. TableManager.It.table.LandmarkStep.OrderByDescending(static row => row.Step)];
        LoopGrid.InitDatas(steps);
        LoopGrid.ShowIndexInScreen(Math.Max(0, steps.Count - system.GetCurrentStep() - StepsAhead));
    }

    public override void RefreshView()
    {
        LoopGrid.UpdateAllShow();
        progressSli.Value = (float)system.GetTotalLevel() / Math.Max(1, steps[0].NeedTotalLevel);
        progressT.Text = $"{LL("地标_总等级")} {system.GetTotalLevel()}/{steps[0].NeedTotalLevel}";
        for (int i = 0; i < ageNames.Count; i++)
            ageNames[i].Color = EraProgress.Era == i + 1 ? PresentEra : OtherEra;
    }

    void ISample.ShowSample()
    {
        OnOpen();
        RefreshView();
    }
}

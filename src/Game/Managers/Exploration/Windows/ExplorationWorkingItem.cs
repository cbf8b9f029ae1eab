/*
 * Binds one team's record to a row of the list. SetData draws the whole row, and OnUpdate then
 * redraws the slider and its text when the clock's value changes, until the result is mailed.
 * Stage, progress and time left come from ExplorationSystem.MarchOf, so the row does no timing of
 * its own.
 */
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Shell;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>The row of a team below the map: where it goes, and how far it has come.</summary>
public sealed class ExplorationWorkingItem : UIBase
{
    [Node(".")] public Button btnFunc = null!;
    [Node(".")] public Image background = null!;
    public InstructorIconTable leader = null!;
    public Label titleT = null!;
    public Slider slider = null!;
    public Label sliderT = null!;
    public ResultTags result = new();

    private Working? working;
    private Point? point;
    private readonly Shown<long> second = new();

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    /// <summary>The point is null only in a saved game that has lost it.</summary>
    public void SetData(Working working, Point? point)
    {
        (this.working, this.point) = (working, point);
        leader.Show(working.instructorIds[0]);
        titleT.Text = point == null ? "" : LL(point.nameKey);
        background.Sprite = working.isMailed ? Sprites.Get("row_claim") : Sprites.Get("row");
        result.Show(working);
        btnFunc.SetListener(Open);
        Draw(Camp.MarchOf(working));
    }

    protected override void OnUpdate()
    {
        // The claim background and result marks are set only in SetData, so a team mailed while
        // its row is shown needs another SetData to get them.
        if (working is { isMailed: false } && second.Changes(Time.Ticks))
            Draw(Camp.MarchOf(working));
    }

    private void Open()
    {
        // SetData stores the team before it sets this listener, so working is not null here.
        if (point == null)
            Camp.Delete(working!);
        else
            ExplorationPointDetailContent.Open(point);
    }

    private void Draw(March march)
    {
        slider.Value = march.Progress;
        // The way back shows at least one second: a SecondsLeft of 0 reads as 1 while the stage is
        // still Returning.
        sliderT.Text = march.Stage switch
        {
            March.Phase.Out => $"{LL("前进")} {Time.TimeStringWithIcon(march.SecondsLeft)}",
            March.Phase.AtPoint => point?.Kind() == ExTy.NotBattle ? LL("采集") : LL("战斗中"),
            March.Phase.Returning => $"{LL("返回")} {Time.TimeStringWithIcon(Math.Max(1, march.SecondsLeft))}",
            _ => ResultTags.Text(march.Team),
        };
    }
}

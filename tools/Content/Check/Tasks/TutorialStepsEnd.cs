namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>
/// The tutorial has all its segments, each with one point at which it is saved, and no step that never ends.
/// </summary>
public sealed class TutorialStepsEnd : IRule
{
    private const int OnButton = 2;
    private const int NoClick = 4;

    /// <summary>A saved game that has not come this far starts over.</summary>
    private const int EndOfFirstSegment = 2025;

    private static readonly int[] Segments = [20, 22, 23, 26, 28, 30, 32, 34, 36, 37, 38, 39];
    private static readonly int[] Waits = [0, -1, -2, -4, -7, -9, -11, 1, 21, 22, 31, 201, 211];
    private static readonly int[] Routines = [300, 301];
    private static readonly int[] RoutinesThatEndTheStep = [-5, -6, -8, -10, 302, 303];
    private static readonly int[] StepsThatEndByThemselves = [2007, 2008, 2010, 2206];
    private static readonly int[] ActionsWithoutButton = [0, 12, 16, 17, 18, 42, 50, 52];

    public void Check(ContentSources content, Faults faults)
    {
        var sheet = content.TutorialSteps;
        var segments = sheet.Rows.ToLookup(step => step.Int("Step") / 100);
        foreach (int segment in Segments.Where(segment => !segments.Contains(segment)))
            faults.Add(sheet.File, 1, $"the segment from {segment}01 is missing");
        if (!sheet.Rows.Exists(step => step.Int("Step") == EndOfFirstSegment))
            faults.Add(sheet.File, 1, $"the first segment must reach step {EndOfFirstSegment}");
        foreach (var steps in segments)
        {
            faults.RequireCounting(steps, "Step", from: steps.Key * 100 + 1);
            faults.Require(steps.Sum(step => step.Int("saveKey")) == 1, steps.First(), "a segment has one saveKey");
        }

        foreach (var step in sheet.Rows)
        {
            int phase = step.Int("beforeOpenGuide"), click = step.Int("ClickType"), action = step.Int("clickAction");
            bool ends = RoutinesThatEndTheStep.Contains(phase), isRoutine = ends || Routines.Contains(phase);
            faults.Require((isRoutine || Waits.Contains(phase)) && click is >= -1 and <= 4 && action is >= 0 and <= 96,
                step, "an unknown code");
            faults.Require(click != OnButton || !ActionsWithoutButton.Contains(action), step,
                "no button has this action");
            faults.Require(!isRoutine || click == NoClick, step, "a routine needs a step without clicks");
            ends |= StepsThatEndByThemselves.Contains(step.Int("Step")) || step["fingerPos"] != "";
            faults.Require(click != NoClick || ends, step, "the step never ends");
        }
    }
}

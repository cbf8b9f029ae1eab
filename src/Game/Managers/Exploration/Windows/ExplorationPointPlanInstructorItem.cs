using Kelvory.Game.Managers.Widgets;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>A hero in a team or on offer for one; or an empty slot.</summary>
public sealed class ExplorationPointPlanInstructorItem : Component
{
    [Node(".")] public Button btnFunc = null!;
    public SceneObject nullContent = null!;
    public InstructorHeadItemUI instructorContent = null!;
    public SceneObject workingTag = null!;
    public SceneObject selectedTag = null!;

    public int instructorId { get; private set; }

    /// <param name="instructorId">0 for an empty slot.</param>
    /// <param name="selected">Marks the hero as chosen.</param>
    /// <param name="otherUsed">Marks the hero as away with another team.</param>
    public void Show(int instructorId, bool selected, bool otherUsed)
    {
        this.instructorId = instructorId;
        (nullContent.Active, instructorContent.Object.Active) = (instructorId == 0, instructorId != 0);
        (selectedTag.Active, workingTag.Active) = (selected, otherUsed);
        if (instructorId != 0)
            instructorContent.SetData(instructorId, InstructorUtil.GetPower(instructorId));
    }

    public void SetClick(Action action) => btnFunc.SetListener(action);
}

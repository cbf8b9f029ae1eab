using Kelvory.Game.Areas;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Managers.Figures;

/// <summary>Keeps the factory in step with the assignments: each hero's effect on their camp, and figure.</summary>
public sealed class InstructorFigureConfig : Component
{
    public InstructorBase figurePrefab = null!;

    /// <summary>The figures by hero id. One is made when its hero is first assigned.</summary>
    public Dictionary<int, InstructorBase> managers { get; } = [];

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>Applies the saved assignments and follows all changes. Call it once the era's view is set.</summary>
    public void InitFromViewAfter()
    {
        EventManager.instance.AddListener<InstructorPlanEvent>(OnInstructorPlanChange, Life);
        EventManager.instance.AddListener<EventInstructorUpdate>(OnInstructorUpgrade, Life);
        EventManager.instance.AddListener<EventAreaUpdate>(OnAreaUnlock, Life);
        foreach (var plan in Home.managerPlanDatas)
            Place(plan.managerId, plan.areaId);
    }

    private void OnInstructorPlanChange(InstructorPlanEvent e) => Place(e.instructorId, e.areaId);

    private void OnInstructorUpgrade(EventInstructorUpdate e)
    {
        if (InstructorUtil.InstructorIsPlaned(e.Id, out int area))
            InstructorUtil.Apply(Home, e.Id, area);
    }

    private void OnAreaUnlock(EventAreaUpdate e)
    {
        if (e.type == UpdateAreaType.unlock && InstructorUtil.AreaHasPlan(e.id, out int hero))
            Place(hero, e.id);
    }

    private void Place(int instructorId, int areaId)
    {
        InstructorUtil.Apply(Home, instructorId, areaId);
        var camp = Factory.It?.view?.Get(areaId) as FactoryView.TrainingAreaConfigBase;
        if (camp?.instructorStandPoint is { } stand && Home.RankOf(areaId) > 0)
            FigureOf(instructorId).StandAt(stand.Position);
        else
            managers.GetValueOrDefault(instructorId)?.Object.Active = false;
    }

    private InstructorBase FigureOf(int instructorId)
    {
        if (managers.TryGetValue(instructorId, out var figure))
            return figure;
        managers[instructorId] = figure = figurePrefab.Copy(Object);
        figure.Init(instructorId);
        return figure;
    }
}

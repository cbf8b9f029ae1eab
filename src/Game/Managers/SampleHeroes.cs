using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Managers;

/// <summary>Heroes for the samples of windows, which would otherwise show only zeros.</summary>
public static class SampleHeroes
{
    /// <summary>Gives a game without heroes three in four of them, at different ranks.</summary>
    public static void Own()
    {
        if (InstructorUtil.GetOnwerCount() > 0)
            return;
        foreach (int id in InstructorUtil.All().Where(id => id % 4 != 0))
        {
            int rank = Math.Min(id, 15);
            SaveMgr.It.mainFactory.ManagerDatas[id] = new(rank, InstructorRows.Rank(id, rank)!.MaxLevel - 1);
        }
    }
}

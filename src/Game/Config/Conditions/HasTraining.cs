/*
 * Reads the area's rank from the main factory at each check; rank 0 counts as not built.
 */
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Config.Conditions;

/// <summary>An area has been built.</summary>
public sealed class HasTraining(int trainingId) : ConditionBase
{
    public override bool IsAchieved() => SaveMgr.It.mainFactory.RankOf(trainingId) > 0;
}

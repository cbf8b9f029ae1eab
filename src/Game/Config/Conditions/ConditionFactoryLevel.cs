using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Config.Conditions;

/// <summary>Holds when the home level is at least the given one.</summary>
public sealed class ConditionFactoryLevel : ConditionCanFromConfig
{
    public int level { get; private set; }

    public override void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds) => level = ccd.GetInt(0);

    public override bool IsAchieved() => SaveMgr.It.mainFactory.FactoryLevel.Value >= level;
}

namespace Kelvory.Game.Config.Conditions;

/// <summary>A condition that the tables can name by a keyword of <see cref="ConditionConfigFactory"/>.</summary>
public abstract class ConditionCanFromConfig : ConditionBase, IParseFromConfigClassData
{
    public virtual void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds)
    {
    }
}

namespace Kelvory.Game.Config.Conditions;

/// <summary>Base class of conditions, which can be evaluated at any time.</summary>
public abstract class ConditionBase
{
    public abstract bool IsAchieved();

    public virtual string GetDesc() => "没写描述";
}

namespace Kelvory.Game.Config.Conditions;

/// <summary>Something that can be asked whether it holds now.</summary>
public abstract class ConditionBase
{
    public abstract bool IsAchieved();

    public virtual string GetDesc() => "没写描述";
}

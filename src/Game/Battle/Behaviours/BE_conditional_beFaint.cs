namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Whether the unit is stunned.</summary>
public sealed class BE_conditional_beFaint : FighterCondition
{
    public override bool Holds => Unit.data!.inFaint;
}

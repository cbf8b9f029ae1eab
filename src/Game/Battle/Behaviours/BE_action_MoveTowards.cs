using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Walks until the target is within reach. Fails when the target dies.</summary>
public sealed class BE_action_MoveTowards : FighterTask
{
    /// <summary>The field is seen at an angle, so distances up and down count for more.</summary>
    private const float DepthWeight = 1.5f;

    /// <summary>A unit makes for the point so far beside its target, to strike from the side.</summary>
    private const float SideStep = 40;

    private const float SecondsBetweenChoices = .5f;

    /// <summary>A hero who covers less than this share of his usual way between two choices is stuck.</summary>
    private const float LeastProgress = .4f;

    // The reach in the boat show, in map units.
    private const float ShowMeleeReach = 1.6f;
    private const float ShowRangedReach = 3.8f;

    private double moveStartTime;
    private Vector2 lastChoicePosition;

    public static float CalculateWeightedDistance(Vector2 position1, Vector2 position2, float yWeight) =>
        ((position1 - position2) * new Vector2(1, yWeight)).Length();

    /// <summary>The weighted distance below which a unit stops and attacks.</summary>
    public static float Reach(Fighter_data unit, Fighter_data target)
    {
        if (unit.isIdle)
            return unit.IsRanged ? ShowRangedReach : ShowMeleeReach;
        float metres = unit.Attack.CheckRange - (unit.IsRanged || target.isHero ? 0 : 1);
        return (metres + target.bigOffset + unit.bigOffset) * BattleModel.s_pix_per_m;
    }

    protected override void OnStart()
    {
        (moveStartTime, lastChoicePosition) = (Clocks.Now, Object.Position);
        if (myData.attackId != 0)
            return;
        myData.attackId = 1;
        Log.Error("有技能ID0出现");
    }

    protected override Outcome OnTick()
    {
        if (!myData.CheckTargetAlive())
            return Outcome.Failure;
        if (!myData.isIdle && Clocks.Now - moveStartTime > SecondsBetweenChoices / BattleModel.s_fight_speed)
            ChooseAgain();

        var target = myData.attackTarget!;
        var (here, there) = (Object.Position, target.fighter.Position);
        Unit.FaceToTarget();
        if (CalculateWeightedDistance(here, there, DepthWeight) < Reach(myData, target))
        {
            Unit.Play(FighterMotions.Idle, loop: true);
            return Outcome.Success;
        }

        var way = there - here;
        if (Math.Abs(way.X) > SideStep)
            way.X -= MathF.CopySign(SideStep, way.X);
        float step = myData.speed * BattleModel.s_fight_speed * Clocks.FrameTime;
        Object.Position = here + (way.Length() > step ? Vector2.Normalize(way) * step : way);
        Unit.Play(FighterMotions.Walk, loop: true);
        Unit.ChangeMassStatus(isStatic: false);
        return Outcome.Running;
    }

    protected override void OnEnd() => Unit.Body.SetSolid(true);

    /// <summary>Turns to the nearest opponent. A hero whom the crowd holds up walks through it from now on.</summary>
    private void ChooseAgain()
    {
        float progress = Vector2.Distance(lastChoicePosition, Object.Position) / (myData.speed * SecondsBetweenChoices);
        if (myData.isHero && progress < LeastProgress)
            Unit.Body.SetSolid(false);
        (moveStartTime, lastChoicePosition) = (Clocks.Now, Object.Position);
        myData.attackTarget = Rules.GetAttackTarget(myData) ?? myData.attackTarget;
    }
}

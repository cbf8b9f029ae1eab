using Kelvory.Engine.Animation;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Tries out a blow at close quarters, with up to three effects and a series of hits.</summary>
public sealed class AnimationTestTool_CloseCombat : Preview
{
    private const float Scatter = .25f;

    public Figure player = null!;
    public List<SceneObject> targets = [];
    public List<SceneObject> attackEffects = [];
    public SceneObject hitEffect = null!;
    public string animationName = "Attack";
    public List<bool> canHit = [true, true, true];
    public bool effectNeedDelete;
    public float attackEffectLifeTime = 1;
    public float hitEffectLifeTime = 1;
    public float hitDelay;
    public float hitsInterval = .15f;
    public int maxHits = 1;

    public void Play() => player.Play(animationName, loop: false);

    public void Attack01() => Attack(0);

    public void Attack02() => Attack(1);

    public void Attack03() => Attack(2);

    protected override void OnStart() => KeepIdle(player);

    private void Attack(int index)
    {
        attackEffects[index].Active = true;
        if (effectNeedDelete)
            ShowFor(attackEffects[index], attackEffectLifeTime);
        for (int hit = 0; canHit[index] && hit < maxHits; hit++)
            After(hitDelay + hit * hitsInterval, Hit);
    }

    private void Hit()
    {
        hitEffect.Active = true;
        foreach (var target in targets)
        {
            var spark = hitEffect.Copy(Object);
            spark.Position = target.Position
                + new Vector2(Chance.Range(-Scatter, Scatter), Chance.Range(-Scatter, Scatter));
            After(hitEffectLifeTime, spark.Destroy);
            Punch(target);
        }
    }
}

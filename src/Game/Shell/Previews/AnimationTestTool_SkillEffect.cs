namespace Kelvory.Game.Shell.Previews;

/// <summary>Tries out a beam that strikes again and again.</summary>
public sealed class AnimationTestTool_SkillEffect : Preview
{
    private const float BeamSeconds = .12f;
    private const float HitSeconds = .15f;

    public Beam laser = null!;
    public SceneObject startPoint = null!;
    public SceneObject endPoint = null!;
    public SceneObject hitEffect = null!;
    public SceneObject target = null!;
    public float hitsInterval = 1;

    protected override void OnStart() => After(1, Strike);

    private void Strike()
    {
        (laser.From, laser.To, hitEffect.Position) = (startPoint.Position, endPoint.Position, endPoint.Position);
        ShowFor(laser.Object, BeamSeconds);
        ShowFor(hitEffect, HitSeconds);
        Punch(target);
        After(hitsInterval, Strike);
    }
}

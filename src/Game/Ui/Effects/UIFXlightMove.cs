using Kelvory.Engine.Animation;

namespace Kelvory.Game.Ui.Effects;

/// <summary>Two lights that run round a path, such as the edge of a button, from a second after its start.</summary>
public sealed class UIFXlightMove : Component
{
    private const float StartDelay = 1;
    private const float Near = .01f;

    public Particles particleA = null!;
    public Particles particleB = null!;
    public SceneObject _lightA = null!;
    public SceneObject _lightB = null!;

    /// <summary>The corners of the path.</summary>
    public SceneObject[] _targetPoint = [];

    public int A_startPoint;
    public int B_startPoint;

    /// <summary>Units a second.</summary>
    public float _speed = 100;

    private int a;
    private int b;

    public bool playing { get; private set; }

    public void FindNextPointA() => a = (a + 1) % _targetPoint.Length;

    public void FindNextPointB() => b = (b + 1) % _targetPoint.Length;

    protected override void OnStart() => Begin().Forget();

    protected override void OnUpdate()
    {
        if (!playing)
            return;
        if (Approach(_lightA, a))
            FindNextPointA();
        if (Approach(_lightB, b))
            FindNextPointB();
    }

    private async Task Begin()
    {
        await Wait.Seconds(StartDelay, Clock.Scaled, Life);
        (a, b) = (A_startPoint, B_startPoint);
        (_lightA.Position, _lightB.Position) = (_targetPoint[a].Position, _targetPoint[b].Position);
        FindNextPointA();
        FindNextPointB();
        // Also whenever they are shown again, since hiding stops them.
        particleA.PlaysWhenShown = particleB.PlaysWhenShown = playing = true;
        particleA.Play();
        particleB.Play();
    }

    /// <summary>Moves the light towards a corner, and returns whether it has arrived.</summary>
    private bool Approach(SceneObject light, int corner)
    {
        var way = _targetPoint[corner].Position - light.Position;
        float left = way.Length(), step = _speed * Clocks.FrameTimeOf(Clock.Scaled);
        light.Position += left <= step ? way : way * (step / left);
        return left <= step + Near;
    }
}

using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;

namespace Kelvory.Engine.Animation;

/// <summary>Emits particles from its object's position, on the map or in a canvas. Hiding it clears them.</summary>
public sealed class Particles : Drawable
{
    private readonly List<Particle> particles = [];
    private Emitter? kind;
    private double now;
    private double owed;
    private uint seed;
    private int sent;
    private bool burstIsDue;

    /// <summary>A particle has reached the attractor. Raised once in a frame, however many have.</summary>
    public event Action? Arrived;

    /// <summary>The name of the <see cref="Animation.Emitter"/>.</summary>
    public string Emitter
    {
        get;
        set => (field, kind) = (value, null);
    } = "";

    /// <summary>Whether it plays by itself each time it is shown.</summary>
    public bool PlaysWhenShown { get; set; } = true;

    /// <summary>A picture in place of the emitter's own.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>How many pixels the longer side of <see cref="Sprite"/> measures.</summary>
    public float SpriteSize { get; set; } = 72;

    /// <summary>Particles a second in place of the emitter's own number.</summary>
    public float? PerSecond { get; set; }

    /// <summary>Seconds that each new particle lives, in place of the emitter's own.</summary>
    public float? Lifetime { get; set; }

    /// <summary>It stops by itself when it has sent this many particles.</summary>
    public int Limit { get; set; } = int.MaxValue;

    /// <summary>A factor on the distance that the emitter's particles travel.</summary>
    public float Reach { get; set; } = 1;

    /// <summary>Slows particles down: in 1 / Drag seconds they lose some two thirds of their speed.</summary>
    public float Drag { get; set; }

    /// <summary>How fast its time runs.</summary>
    public float Speed { get; set; } = 1;

    public Clock Clock { get; set; }

    /// <summary>Whether particles stay where they were born when the object moves on, and so make a trail.</summary>
    public bool StayBehind { get; set; }

    /// <summary>Each particle is drawn to this object and reaches it as its life ends.</summary>
    public SceneObject? Attractor { get; set; }

    /// <summary>Switches the attractor off and on.</summary>
    public bool Attracts { get; set; } = true;

    /// <summary>True from <see cref="Play"/> until the last particle is born, or <see cref="Stop"/>.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>How many particles live.</summary>
    public int Count
    {
        get
        {
            int living = 0;
            foreach (var particle in particles)
                living += IsOver(particle) ? 0 : 1;
            return living;
        }
    }

    private Emitter? Kind => kind ??= Animation.Emitter.All.GetValueOrDefault(Emitter);

    /// <summary>Begins with the burst; does nothing while it plays or is hidden.</summary>
    public void Play()
    {
        if (IsPlaying || !Object.IsActiveInTree)
            return;
        (IsPlaying, burstIsDue, owed, sent) = (true, true, 0, 0);
        seed = (uint)Chance.Range(0, int.MaxValue);
    }

    /// <summary>Stops emitting; existing particles live on unless they are cleared.</summary>
    public void Stop(bool clear = false)
    {
        IsPlaying = false;
        if (clear)
            particles.Clear();
    }

    public void Restart()
    {
        Stop(clear: true);
        Play();
    }

    public override void Draw(Painter painter)
    {
        var pixels = Matrix3x2.CreateScale(PixelSize);
        if (Kind is not { } emitter)
        {
            if (Emitter.Length > 0)
                painter.Draw(Sprites.StandIn, pixels, Color.White);
            return;
        }

        if (particles.Count == 0 || !Matrix3x2.Invert(pixels * Object.World, out var inwards))
            return;
        Vector2? goal = Attracts && Attractor.Exists() ? Vector2.Transform(Attractor.Position, inwards) : null;
        foreach (var particle in particles)
        {
            if (IsOver(particle))
                continue;
            var origin = StayBehind ? Vector2.Transform(particle.Origin, inwards) : Vector2.Zero;
            var (place, opacity) = Show(emitter, particle, origin, goal);
            painter.Draw(Sprite ?? Sprites.Get(particle.Picture(emitter)), place * pixels, Color.White.Faded(opacity));
        }
    }

    protected internal override void OnEnable()
    {
        if (PlaysWhenShown)
            Play();
    }

    /// <summary>Late, so that particles are born where the object is seen in this frame.</summary>
    protected internal override void OnLateUpdate()
    {
        float seconds = Clocks.FrameTimeOf(Clock) * Math.Max(0, Speed);
        int living = Arrived == null ? 0 : Count;
        now += seconds;
        if (Arrived != null && Attracts && Attractor.Exists() && Count < living)
            Failures.Raise(Arrived);
        if (!IsPlaying || Emitter.Length == 0)
            return;
        if (Kind is not { } emitter)
        {
            Missing.Report($"There are no particles \"{Emitter}\".");
            IsPlaying = false;
            return;
        }

        for (int i = 0; burstIsDue && i < emitter.Burst; i++)
            Emit(emitter, 0);
        burstIsDue = false;
        float rate = PerSecond ?? emitter.PerSecond;
        // An emitter that only bursts has finished, and the next Play is a new burst.
        IsPlaying &= rate > 0;
        for (owed += rate * seconds; owed >= 1 && rate > 0; owed--)
            Emit(emitter, (owed - 1) / rate);
    }

    protected internal override void OnDisable() => Stop(clear: true);

    private void Emit(Emitter emitter, double age)
    {
        if (!IsPlaying)
            return;
        IsPlaying = ++sent < Limit;
        while (particles.Count > 0 && IsOver(particles[0]))
            particles.RemoveAt(0);
        seed++;
        particles.Add(new Particle(seed, now - age, Lifetime ?? Particle.LifeOf(seed, emitter), Object.Position));
    }

    private bool IsOver(Particle particle) => now - particle.Birth >= particle.Life;

    private (Matrix3x2 Place, float Opacity) Show(Emitter emitter, Particle particle, Vector2 origin, Vector2? goal)
    {
        float age = (float)(now - particle.Birth), share = age / particle.Life;
        var place = origin + particle.Flight(emitter, Drag > 0 ? (1 - MathF.Exp(-Drag * age)) / Drag : age) * Reach;
        float size = float.Lerp(emitter.Size.X, emitter.Size.Y, share), opacity = 1;
        // Particles that fly to an attractor are kept until they arrive.
        if (goal is { } there)
            place = Vector2.Lerp(place, there, Ease.InCubic.At(share));
        else if (share > 1 - emitter.Fade)
            opacity = (1 - share) / emitter.Fade;
        if (Sprite != null)
            size *= SpriteSize / Math.Max(Sprite.Size.X, Sprite.Size.Y);
        var matrix = Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Turn(emitter, age))) * size;
        matrix.Translation = place;
        return (matrix, opacity);
    }
}

/*
 * Checks when particles are born, on which clock, and where they go. Emit hangs an emitter below a
 * new canvas; the tests then run the loop and look at the number alive or at the pixels they leave
 * on the screen.
 */
using System.Numerics;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Tests.Animation;

public class ParticleTests : LoopTest
{
    [Theory]
    [InlineData(1, Clock.Scaled, 1, 10)]
    [InlineData(1, Clock.Scaled, 2, 20)]
    [InlineData(0, Clock.Scaled, 1, 0)]
    [InlineData(0, Clock.Real, 1, 10)]
    public void They_come_at_their_rate_on_their_clock(float timeScale, Clock clock, float speed, int count)
    {
        var particles = Emit("coin_trail");
        (Clocks.Scale, particles.Clock, particles.Speed) = (timeScale, clock, speed);
        // Half a second brings ten at speed 1; the extra hundredth keeps the tenth from hanging on
        // rounding.
        Play(.51);
        Assert.Equal(count, particles.Count);
    }

    [Fact]
    public void A_burst_comes_each_time_it_is_shown_or_played_and_dies_out()
    {
        var particles = Emit("sparks");
        // The second round begins with particles still alive from the last burst when the object
        // was hidden. The exact count proves that hiding cleared them.
        for (int showing = 0; showing < 2; showing++)
        {
            particles.Object.Active = true;
            Frames(2);
            Assert.Equal(Emitter.All["sparks"].Burst, particles.Count);
            Play(1);
            Assert.Empty(Coverage.OfScreen());
            particles.Play();
            Frames(2);
            Assert.Equal(Emitter.All["sparks"].Burst, particles.Count);
            particles.Object.Active = false;
        }
    }

    [Fact]
    public void A_burst_played_while_hidden_does_not_come_late()
    {
        var particles = Emit("sparks");
        (particles.PlaysWhenShown, particles.Object.Active) = (false, false);
        particles.Play();
        particles.Object.Active = true;
        Frames(2);
        Assert.Equal(0, particles.Count);
    }

    [Theory]
    [InlineData(true, 235, 90)]
    [InlineData(false, 135, 240)]
    public void They_end_at_their_attractor_while_it_attracts(bool attracts, float x, float y)
    {
        var particles = Emit("coin_trail");
        particles.Attractor = new SceneObject("purse", particles.Object.Parent) { LocalPosition = new(400, 600) };
        (particles.Attracts, particles.Lifetime) = (attracts, 1);
        Play(.06);
        particles.Stop();
        // Those born in the first .06 seconds are now at least .96 seconds old, out of a life of
        // 1, so they are seen near the end of their way.
        Play(.96);
        var pixels = Coverage.OfScreen();
        var middle = new Vector2((float)pixels.Average(pixel => pixel.X), (float)pixels.Average(pixel => pixel.Y));
        // The picture is a quarter of the screen with its middle at (135, 240) and y down. The
        // purse at (400, 600) therefore lies at 135 + 100 and 240 - 150, which is (235, 90).
        Assert.InRange(Vector2.Distance(new(x, y), middle), 0, 25);
    }

    private static Particles Emit(string emitter)
    {
        var canvas = Stage.Add(new SceneObject("canvas")).Add<Canvas>();
        var particles = new SceneObject("effect", canvas.Object).Add<Particles>();
        particles.Emitter = emitter;
        return particles;
    }
}

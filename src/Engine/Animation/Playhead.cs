namespace Kelvory.Engine.Animation;

/// <summary>
/// The time within an animation. It reports every cue and every end that it passes, in order and however long the
/// step; between them a step costs one addition and one comparison.
/// </summary>
internal sealed class Playhead(Action<string> cued, Action completed)
{
    /// <summary>Allows for the rounding errors of summed frame times.</summary>
    private const double Tolerance = 1e-6;

    private IReadOnlyList<Cue> cues = [];
    private float length;
    private bool loops;
    private int nextCue;
    private double lapStart;
    private double nextStop = double.PositiveInfinity;

    /// <summary>Seconds since the start, over all loops.</summary>
    public double Age { get; private set; }

    /// <summary>Seconds into the current loop.</summary>
    public float Time => (float)Math.Clamp(Age - lapStart, 0, length);

    /// <summary>False once an animation that does not loop has reached its end.</summary>
    public bool IsMoving => double.IsFinite(nextStop);

    /// <summary>Begins another animation; a listener may do so too. The cues are in the order of their times.</summary>
    public void Start(float length, IReadOnlyList<Cue> cues, bool loops)
    {
        (this.length, this.cues, this.loops) = (length, cues, loops && length > 0);
        (Age, lapStart, nextCue) = (0, 0, 0);
        Aim();
    }

    public void Stop() => nextStop = double.PositiveInfinity;

    public void Advance(float seconds)
    {
        Age += seconds;
        while (Age > nextStop && Age > 0)
            Pass();
    }

    /// <summary>Listeners are called last, so that an animation that they start is not disturbed.</summary>
    private void Pass()
    {
        if (nextCue < cues.Count)
        {
            string name = cues[nextCue++].Name;
            Aim();
            cued(name);
            return;
        }

        Stop();
        if (loops)
        {
            (lapStart, nextCue) = (lapStart + length, 0);
            Aim();
        }

        completed();
    }

    private void Aim() =>
        nextStop = lapStart + (nextCue < cues.Count ? Math.Min(cues[nextCue].Time, length) : length) - Tolerance;
}

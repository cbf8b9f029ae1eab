/*
 * Sums up the work of drawn frames and writes the means to a label twice a second. Toggle adds or
 * removes the overlay, Count is called once for each drawn frame, and both start a new period
 * through BeginPeriod. They must run on the same thread, as the allocation counter belongs to the
 * calling thread.
 */
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Time;

namespace Kelvory.Desktop.Diagnostics;

/// <summary>The overlay on F3: frame time, draw batches and allocations, as means over half a second.</summary>
internal sealed class FrameMeter
{
    private const double Period = .5;

    private SceneObject? overlay;
    private TimeSpan busy;
    private int frames;
    private double since;
    private long allocated;

    public void Toggle()
    {
        overlay?.Destroy();
        overlay = overlay == null ? Stage.Add(Templates.Load("Debug/FrameMeter").Copy()) : null;
        // Drops what Count summed up while the overlay was hidden.
        BeginPeriod();
    }

    /// <param name="work">How long the frame took without resting.</param>
    public void Count(TimeSpan work)
    {
        busy += work;
        frames++;
        double seconds = Clocks.RealNow - since;
        if (overlay == null || seconds < Period)
            return;
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - allocated) / frames;
        overlay.GetBelow<Label>()!.Text = $"{frames / seconds:0} fps   {busy.TotalMilliseconds / frames:0.0} ms   "
            + $"{Screen.Batches} batches   {Screen.Quads} quads   {bytes} B";
        // Comes after the text is built, so that its strings stay out of the next mean.
        BeginPeriod();
    }

    private void BeginPeriod() =>
        (busy, frames, since, allocated) = (default, 0, Clocks.RealNow, GC.GetAllocatedBytesForCurrentThread());
}

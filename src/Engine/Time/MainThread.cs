using System.Collections.Concurrent;

namespace Kelvory.Engine.Time;

/// <summary>
/// Brings work that finished elsewhere (files, requests) back to the frame loop: an async method that awaits such a
/// task goes on in the wait phase of the next frame.
/// </summary>
internal sealed class MainThread : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> queue = new();

    public override void Post(SendOrPostCallback d, object? state) => queue.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state) => Post(d, state);

    public void RunPosted()
    {
        for (int left = queue.Count; left > 0 && queue.TryDequeue(out var item); left--)
        {
            try
            {
                item.Work(item.State);
            }
            catch (Exception failure)
            {
                Failures.Report(failure);
            }
        }
    }
}

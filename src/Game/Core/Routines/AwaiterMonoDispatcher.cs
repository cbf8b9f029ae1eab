using System.Collections;

namespace Kelvory.Game.Core.Routines;

/// <summary>Runs routines, written as iterators, on the frame loop.</summary>
public sealed class AwaiterMonoDispatcher : SingleTonMono<AwaiterMonoDispatcher>
{
    /// <summary>Steps the routine now and then once a frame. A routine that it yields runs to its end first.</summary>
    public async Task Run(IEnumerator routine)
    {
        while (routine.MoveNext())
        {
            if (routine.Current is IEnumerator nested)
                await Run(nested);
            else
                await Wait.Frame(Life);
        }
    }

    public async Task WaitTime(float time, bool isRealtime) =>
        await Wait.Seconds(time, isRealtime ? Clock.Real : Clock.Scaled, Life);

    public IEnumerator WaitTimeIE(float time, bool isRealtime)
    {
        yield return new WaitTime(time, isRealtime);
    }
}

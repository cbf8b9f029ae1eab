/*
 * Runs a routine that waits one second while game time stands still, and records how far it and
 * the task awaiting it get.
 */
using System.Collections;
using Kelvory.Engine;
using Kelvory.Engine.Time;
using Kelvory.Game.Core.Routines;

namespace Kelvory.Game.Tests.Core.Routines;

public class RoutineTests : LoopTest
{
    [Theory]
    [InlineData(true, "began rang ended awaited")]
    [InlineData(false, "began")]
    public void While_time_stands_only_a_routine_that_waits_on_real_time_ends(bool isRealtime, string expected)
    {
        var steps = new List<string>();
        // Time is stopped before the routine starts, so even its first step sees a scale of 0.
        Clocks.Scale = 0;
        Await().Forget();
        Play(1.1);
        Assert.Equal(expected, string.Join(' ', steps));

        async Task Await()
        {
            await Routine();
            steps.Add("awaited");
        }

        IEnumerator Routine()
        {
            steps.Add("began");
            // The callback runs when the wait is over, before the routine goes on, hence "rang"
            // before "ended".
            yield return new WaitTime(1, isRealtime, () => steps.Add("rang"));
            steps.Add("ended");
        }
    }
}

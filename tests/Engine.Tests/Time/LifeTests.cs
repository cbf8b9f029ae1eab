/*
 * Adds a thousand handles that end at once to a life beside one that lasts, and counts disposals
 * to see which of them it still held.
 */
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tests.Time;

public class LifeTests
{
    [Fact]
    public void A_long_life_lets_go_of_handles_that_have_ended_and_keeps_the_others()
    {
        var life = new Life();
        var lasting = life.Add(new Handle());
        List<Handle> brief = [.. Enumerable.Range(0, 1000).Select(_ => new Handle())];
        brief.ForEach(handle => life.Add(handle).Dispose());

        life.End();
        Assert.Equal(1, lasting.Disposals);
        // A second disposal means that the life still held an ended handle; a few may remain, but
        // not a number that grows with the thousand.
        Assert.InRange(brief.Count(handle => handle.Disposals > 1), 0, 8);
    }

    private sealed class Handle : IHandle
    {
        public int Disposals { get; private set; }

        public bool IsOver => Disposals > 0;

        public void Dispose() => Disposals++;
    }
}

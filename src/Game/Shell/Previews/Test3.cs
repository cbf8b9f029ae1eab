using Kelvory.Game.Core.Routines;

namespace Kelvory.Game.Shell.Previews;

/// <summary>Shows two ways to wait: a timer, and an awaited routine.</summary>
public sealed class Test3 : Preview
{
    private const float Seconds = 5;

    public bool tv { get; private set; }

    protected override void OnStart()
    {
        After(Seconds, () => tv = true);
        Await().Forget();
    }

    private static async Task Await()
    {
        await AwaiterMonoDispatcher.It.Run(new WaitTime(Seconds, isRealtime: true));
        Log.Info("成功了");
    }
}

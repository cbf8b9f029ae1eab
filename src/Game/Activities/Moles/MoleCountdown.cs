namespace Kelvory.Game.Activities.Moles;

/// <summary>Lets the label beside it show how long the mole game still runs.</summary>
public sealed class MoleCountdown : UIBase, ISample
{
    [Node(".")] public Label leftTimeT = null!;

    private readonly Shown<long> shownSeconds = new();

    void ISample.ShowSample() => Draw(TimeSpan.SecondsPerDay - 1);

    protected override void OnUpdate()
    {
        long left = Math.Max(0, MoleCtrl.EndTime - Time.Ticks);
        if (MoleCtrl.IsOpen && shownSeconds.Changes(left))
            Draw(left);
    }

    private void Draw(long seconds) => leftTimeT.Text = $"{LL("剩余时间")} {Time.TimeString(seconds)}";
}

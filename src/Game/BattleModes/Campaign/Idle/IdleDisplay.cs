namespace Kelvory.Game.BattleModes.Campaign.Idle;

/// <summary>
/// Base of what shows the idle income. It is drawn anew only when the time or the income has changed.
/// </summary>
public abstract class IdleDisplay : UIBase
{
    private const int FramesBetweenLooks = 10;

    private (long Seconds, long Waiting) shown;

    protected override void OnUpdate()
    {
        if (Clocks.Frame % FramesBetweenLooks != 0 || shown == (IdleClaims.Seconds, IdleClaims.Waiting))
            return;
        shown = (IdleClaims.Seconds, IdleClaims.Waiting);
        RefreshView();
    }
}

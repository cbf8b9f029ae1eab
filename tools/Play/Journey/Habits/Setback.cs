namespace Kelvory.Play.Journey.Habits;

/// <summary>A lost fight, which the player tries again in the next visit or with a clearly stronger army.</summary>
internal sealed class Setback
{
    private const double Growth = 1.05;

    private int lostWith;

    public bool IsOver => lostWith == 0 || Standing.Power >= lostWith * Growth;

    public void Suffer() => lostWith = Standing.Power;

    public void Forget() => lostWith = 0;
}

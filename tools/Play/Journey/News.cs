namespace Kelvory.Play.Journey;

/// <summary>
/// Notes when the first battle comes, and how long nothing new happens: no home level, won stage, claimed main task or
/// hero. There is nearly always a level to buy, but that alone keeps no new player.
/// </summary>
internal sealed class News
{
    public const int Minutes = 90;

    private double? firstBattle;
    private double last, longestPause, until;
    private int count;

    /// <param name="played">Seconds of play since the new game. Only the first minutes count.</param>
    public void Note(double played)
    {
        if (played > Minutes * 60)
            return;
        if (Standing.StagesWon > 0)
            firstBattle ??= played;
        if (played - last > longestPause)
            (longestPause, until) = (played - last, played);
        int now = Standing.Level + Standing.StagesWon + Standing.TasksDone + Standing.Heroes;
        if (now != count)
            (count, last) = (now, played);
    }

    public override string ToString() =>
        (firstBattle is { } battle ? $"first battle in minute {battle / 60:0.0}" : "no battle")
        + $"; at most {longestPause / 60:0.0} minutes without anything new, until minute {until / 60:0.0}";
}

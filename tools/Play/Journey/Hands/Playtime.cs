using Kelvory.Engine.Drawing;
using Kelvory.Engine.Time;
using Kelvory.Game.BaseMap;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Journey.Hands;

/// <summary>Steps the game, at the lowest frame rate that the screen allows, and takes the pictures.</summary>
public sealed class Playtime(Machine machine, Options options)
{
    /// <summary>The base alone runs on the longest frames that the engine counts in full.</summary>
    private const int IdleRate = (int)(1 / Clocks.LongestFrame);

    private const int WindowRate = 10;
    private const int BattleRate = 30;

    /// <summary>Seconds after which a player believes that nothing will happen.</summary>
    public const double Patience = 15;

    private readonly Queue<(double Minute, string File)> pictures = new(options.Pictures.OrderBy(one => one.Minute));

    /// <summary>Seconds of play since the new game.</summary>
    public double Seconds { get; private set; }

    public void Frame() => Step(WindowRate);

    /// <summary>Lets the base run.</summary>
    public void Idle(double seconds)
    {
        for (double end = Seconds + seconds; Seconds < end;)
            Step(IdleRate);
    }

    /// <summary>Watches a window for a while.</summary>
    public void Watch(double seconds) => TryUntil(() => false, seconds);

    /// <summary>Steps until the condition holds, and returns false if the time is up first.</summary>
    public bool TryUntil(Func<bool> condition, double seconds = Patience)
    {
        for (double end = Seconds + seconds; !condition(); Frame())
        {
            if (Seconds >= end)
                return false;
        }

        return true;
    }

    /// <exception cref="StuckException">The time is up first.</exception>
    public void Until(Func<bool> condition, string complaint, double seconds = Patience)
    {
        if (!TryUntil(condition, seconds))
            throw new StuckException(complaint);
    }

    private void Step(int rate)
    {
        if (MapParam.s_pause_person_action)
            rate = BattleRate;
        machine.Step(rate);
        Seconds += 1.0 / rate;
        while (pictures.TryPeek(out var picture) && picture.Minute * 60 <= Seconds)
            Screen.Save(pictures.Dequeue().File, options.PictureWidth);
    }
}

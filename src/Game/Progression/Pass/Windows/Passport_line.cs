namespace Kelvory.Game.Progression.Pass.Windows;

/// <summary>One level of the battle pass.</summary>
public sealed class Passport_line
{
    public const int flag_free = 1;
    public const int flag_gold = 2;

    /// <summary>Rewards of the pass have been claimed.</summary>
    public sealed class Event_flushAfterGetAward : BaseEvent;
}

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>The numbers by which the analytics tell the claims of tasks and of the pass apart.</summary>
internal static class RewardKinds
{
    public const int MainTask = 1;
    public const int DailyTask = 2;
    public const int DailyBox = 3;
    public const int WeeklyBox = 4;
    public const int PassFree = 5;
    public const int PassGold = 6;
    public const int ActivityBoxPressed = 37;
    public const int SevenDayTask = 38;
    public const int SevenDayBoxPressed = 39;
    public const int SevenDayGift = 40;
}

namespace Kelvory.Game.Home;

/// <summary>Which counters a window wants in the dynamic half of the status bar.</summary>
[Flags]
public enum E_status_dynamic
{
    none = 0,
    managerCoin = 1,
    managerRankCoin = 2,
    scenePersonNum = 32,
    income = 64,
    battleForce = 128,
    hideHomeStar = 256,
}

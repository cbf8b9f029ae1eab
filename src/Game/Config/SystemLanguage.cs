namespace Kelvory.Game.Config;

/// <summary>The languages that have texts of their own. The numbers are stored in the player's preferences.</summary>
public enum SystemLanguage
{
    Chinese = 6,
    English = 10,
    Korean = 23,
    ChineseSimplified = 40,
    ChineseTraditional = 41,
}

namespace Kelvory.Game.Config;

/// <summary>The game cannot start because its own data is unreadable. The message is for the player.</summary>
public sealed class DamagedContentException(Exception cause) : Exception(ForPlayer(), cause)
{
    // The text table may be damaged too.
    private static string ForPlayer() => LanguageConfig.CurrentLanguage switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => "游戏文件已损坏，请重新安装游戏。你的存档不受影响。",
        SystemLanguage.ChineseTraditional => "遊戲檔案已損壞，請重新安裝遊戲。你的存檔不受影響。",
        SystemLanguage.Korean => "게임 파일이 손상되었습니다. 게임을 다시 설치해 주세요. 저장된 게임은 안전합니다.",
        _ => "The game's files are damaged. Please install the game again. Your saved game is safe.",
    };
}

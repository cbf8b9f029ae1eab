using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Home.Profile;

/// <summary>The player's name.</summary>
public static class PlayerName
{
    /// <summary>The maximum width of a name: a Chinese character counts 2, any other 1.</summary>
    public const int MostWeight = 12;

    /// <summary>What the save holds until the player chooses a name. It is also the key of its translation.</summary>
    private const string Unchosen = "我";

    /// <summary>The name for a label: translated while none is chosen, and never read as tags.</summary>
    public static string Shown => ShownOr(Unchosen);

    /// <summary>As <see cref="Shown"/>, with the text of this key while no name is chosen.</summary>
    public static string ShownOr([LanguageKey] string key)
    {
        string name = Trim(SaveMgr.It.playerName.Value).Trim();
        return name is "" or Unchosen ? LanguageConfig.Get(key) : RichText.Escape(name);
    }

    /// <summary>The longest prefix of the text that is short enough for a name.</summary>
    public static string Trim(string text)
    {
        int weight = 0, length = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            weight += letter.Value is >= 0x4E00 and <= 0x9FA5 ? 2 : 1;
            if (weight > MostWeight)
                break;
            length += letter.Utf16SequenceLength;
        }

        return text[..length];
    }
}

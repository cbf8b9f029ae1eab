using Kelvory.Game.BattleModes.Arena.Rules;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>The head, name, power and score of an entry, as every arena window shows them.</summary>
[Record]
public sealed class ArenaEntryUI
{
    public Image head = null!;
    public Label nameT = null!;
    public Label powerT = null!;
    public Label scoreT = null!;

    public void Show(ArenaSystem.ItemData entry)
    {
        head.Sprite = Rivals.HeadOf(entry);
        nameT.Text = Rivals.NameOf(entry);
        powerT.Text = NumberSuffix.GetDoubleString(ArenaPower.Of(entry));
        scoreT.Text = $"{entry.score}";
    }
}

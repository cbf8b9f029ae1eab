/*
 * Writes the cell's data into its label through the format: "No. {0}" with 7 gives "No. 7".
 */
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Ui.Gallery;

/// <summary>A cell that shows its number.</summary>
public sealed class NumberedCell : ClickableListItem
{
    public Label numberT = null!;
    public string format = "{0}";

    public override void RefreshView() => numberT.Text = StringUtility.Format(format, Data!);
}

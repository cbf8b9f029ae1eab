/*
 * Gathers sprite names from table cells and from the texts in each language, then looks up all of
 * them in one pass.
 */
using Kelvory.ContentTool.Tables;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>Every sprite that a table or a text names has been drawn.</summary>
public sealed class SpritesExist : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var named = content.Tables.Holding("sprite").Select(cell => (cell.Row, Name: cell.Value))
            .Concat(
                from row in content.Tables[SourceTables.Texts]
                from language in SourceTables.Languages
                from name in RichText.SpritesIn(row[language])
                select (row, name));
        // An empty cell names no sprite and passes. A missing sprite is reported at each place
        // that names it.
        foreach (var (row, name) in named)
            faults.Require(name == "" || Sprites.Find(name) != null, row, $"there is no sprite {name}");
    }
}

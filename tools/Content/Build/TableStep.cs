using Kelvory.ContentTool.Check;
using Kelvory.ContentTool.Check.Tables;
using Kelvory.ContentTool.Tables;
using Kelvory.Game.Config;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Build;

/// <summary>Compiles all tables and texts into the one file that the game loads.</summary>
public sealed class TableStep : IStep
{
    public string Name => "tables";

    public IEnumerable<string> Sources => [Schema.File, "content/tables", "content/texts", "tools/Content/Tables"];

    public void Run(string root, string output)
    {
        var content = new ContentSources(root);
        var faults = Checker.Run(content, [new SheetsFitTheSchema()]);
        if (faults.Count > 0)
            throw new InvalidDataException(string.Join(Environment.NewLine, faults));
        File.WriteAllBytes(Path.Combine(output, TableManager.Address), TableWriter.Write(content.Tables));
    }
}

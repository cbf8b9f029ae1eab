using Kelvory.ContentTool.Check.Code;
using Kelvory.ContentTool.Tables;
using Kelvory.Engine.Content;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check;

/// <summary>The sources that rules check. For built content, rules use the engine as the game does.</summary>
/// <param name="root">The root of a checkout, or of a copy of its sources.</param>
public sealed class ContentSources(string root)
{
    public string Root => root;

    public SourceTables Tables => field ??= new SourceTables(root);

    public Sheet SkillRecords => field ??= Sheet.Read(root, "content/skills/SkillRecords.tsv");

    public Sheet TutorialSteps => field ??= Sheet.Read(root, "content/tutorial/TutorialSteps.tsv");

    public GameCode Code => field ??= new GameCode(this);

    /// <summary>The files at any depth below a folder such as "content/templates", from the root, sorted.</summary>
    public IEnumerable<string> List(string folder, string pattern = "*") =>
        Files.Below(PathOf(folder), pattern).Select(file => $"{folder}/{file}");

    public string PathOf(string file) => Path.Combine(root, file);
}

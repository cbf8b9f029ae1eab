using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Texts;

/// <summary>Every language key that a table names, or that the game puts together from one, has a text.</summary>
public sealed class NamedTextsExist : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (row, _, keys) in tables.Holding("text", "texts"))
            Require(row, keys.Split('|', '&'));
        foreach (var row in content.TutorialSteps.Rows)
            Require(row, row["talk"]);
        foreach (var row in tables["BuildingBaseData"])
            Require(row, $"{row["NameKey"]}名称");
        foreach (var row in tables["MapStageData"].DistinctBy(row => row["Chapter"]))
            Require(row, $"大陆{row.Int("Chapter") + 1}");
        foreach (var row in tables["LandmarkStep"].DistinctBy(row => row["NeedAge"]))
            Require(row, $"时代地标名字{row["NeedAge"]}", $"时代地标描述{row["NeedAge"]}");

        void Require(SheetRow row, params string[] keys)
        {
            foreach (string key in keys)
                faults.Require(tables.HasText(key), row, $"there is no text {key}");
        }
    }
}

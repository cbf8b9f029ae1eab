using Kelvory.ContentTool.Tables;

namespace Kelvory.ContentTool.Check.Texts;

/// <summary>A hero's card uses the same name as the list of heroes.</summary>
public sealed class CardsNameTheirHeroes : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var hero in tables["InstructorBaseData"])
        {
            if (tables.Find("ItemData", 1100 + hero.Int("ID")) is not { } card
                || tables.Find(SourceTables.Texts, card["NameKey"]) is not { } cardName
                || tables.Find(SourceTables.Texts, hero["NameKey"]) is not { } name)
                continue;
            foreach (string language in SourceTables.Languages)
                faults.Require(cardName[language].Contains(name[language]), cardName, $"the hero is {name[language]}");
        }
    }
}

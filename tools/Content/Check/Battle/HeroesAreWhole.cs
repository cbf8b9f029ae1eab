namespace Kelvory.ContentTool.Check.Battle;

/// <summary>Every hero has all the rows that windows and battles look up by the hero's id.</summary>
public sealed class HeroesAreWhole : IRule
{
    // What the windows preview.
    private const int TopLevel = 160;
    private const int TopRank = 15;
    private const int TopSkillLevel = 6;

    private const int MostSoldiers = 6;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var hero in tables["InstructorBaseData"])
        {
            int id = hero.Int("ID");
            var ranks = tables.Where("InstructorRankData", "ID", id).ToList();
            faults.Require(id <= 18, hero, "the windows have 18 cards");
            faults.Require(tables.Where("InstructorLevelData", "ID", id).Count() == TopLevel, hero,
                $"not {TopLevel} levels");
            faults.Require(ranks.Count == TopRank + 1 && ranks[^1].Int("MaxLevel") == TopLevel, hero,
                $"the ranks must run to {TopRank}, which opens level {TopLevel}");
            faults.Require(ranks.Sum(rank => rank.Number("Data6_Value")) <= MostSoldiers, hero,
                "leads too many soldiers");
            faults.Require(tables.Where("InstructorSkillData", "ManagerID", id).Count() == TopSkillLevel, hero,
                $"not {TopSkillLevel} skill levels");
            faults.Require(1.To(3).All(effect => hero[$"Data{effect}_EffectKey"] != ""), hero,
                "effects 1 to 3 are needed");
            faults.Require(tables.Find("ItemData", 1100 + id) != null, hero, $"the card, item {1100 + id}, is missing");
            faults.Require(tables.Find("MonsterData", id)?.Int("Model") == id, hero,
                $"monster {id} must have model {id}");
            faults.Require(tables.Find("Arena_RobotInstructor", id) != null, hero, "no row in Arena_RobotInstructor");
        }
    }
}

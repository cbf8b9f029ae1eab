namespace Kelvory.ContentTool.Check.Battle;

/// <summary>The arena has complete line-ups, prizes for each era and a good for each shelf.</summary>
public sealed class ArenaIsStocked : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        faults.RequirePositive(tables["Arena_RobotInstructor"], "Power");
        foreach (var lineUp in tables["Arena_Robot"])
        {
            var heroes = lineUp.List("Instructors").Where(hero => hero != "0").ToList();
            faults.Require(lineUp.List("Instructors").Length == 5 && lineUp.List("SoldierIDs").Length == 5, lineUp,
                "five places, each with a hero and a soldier");
            faults.Require(heroes.Distinct().Count() == heroes.Count, lineUp, "a hero stands twice");
            faults.Require(lineUp.Int("SoldierCount") <= 6, lineUp, "more than 6 soldiers");
        }

        foreach (int shelf in 1.To(9))
            faults.Require(tables.Where("Arena_Shop", "Index", shelf).Any(), "Arena_Shop", $"shelf {shelf} is empty");
        foreach (int era in 2.To(4))
            faults.Require(tables.Where("Arena_RankReward", "Group", era).Any(), "Arena_RankReward", $"no era {era}");
    }
}

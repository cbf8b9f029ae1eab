namespace Kelvory.ContentTool.Check.Battle;

/// <summary>Stages and challenges grow in order, and show the rewards that they pay.</summary>
public sealed class StagesPayWhatTheyShow : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var stages = content.Tables["MapStageData"];
        faults.RequireNotFalling(stages, "Chapter");
        faults.RequireNotFalling(stages, "IdleInstructorCoin");
        foreach (var stage in stages)
        {
            faults.Require(stage.Int("LevelType") != 2 || stage["level_nodeReward"] != "", stage,
                "a special stage shows its prize on the map");
            faults.Require(stage["Award_ad"] == "" || stage["Award_ad"] == stage["Award_rate_ad"], stage,
                "the advert would pay something else than it shows");
            faults.Require((stage["Award_rate"] == "") == (stage["Award_rate_ad"] == ""), stage,
                "Award_rate and Award_rate_ad come together");
            faults.Require(stage.List("Award", '|').Length <= 5 && stage.List("Award_rate", '|').Length <= 7
                           && stage.List("Award_rate_ad", '|').Length <= 8, stage,
                "more rewards than the window shows");
        }

        foreach (var challenge in content.Tables["Active_ChallegeLevel"].GroupBy(level => level["Type"]))
            faults.RequireNotFalling(challenge, "NeedFactoryLevel");
    }
}

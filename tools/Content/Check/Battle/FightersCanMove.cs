using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Battle;

/// <summary>Every fighter has a figure with the motions that a battle plays and the cues that it waits for.</summary>
public sealed class FightersCanMove : IRule
{
    private static readonly string[] Motions = ["Idle", "Walk", "Attack", "Dead"];

    public void Check(ContentSources content, Faults faults)
    {
        foreach (var model in content.Tables["BattleModelData"])
        {
            var figure = SkeletonBook.Find(model["Model"]);
            if ((model["Skin"] == "" ? figure?.Skins[0] : figure?.FindSkin(model["Skin"])) is { } skin)
                CheckMotions(content, faults, model, skin);
            else
                faults.Add(model, $"there is no figure {model["Model"]} {model["Skin"]}".TrimEnd());
        }

        foreach (var record in content.SkillRecords.Rows.Where(record => SkeletonBook.Find(record["动画预制件"]) == null))
            faults.Add(record, $"there is no figure {record["动画预制件"]}");
    }

    private static void CheckMotions(ContentSources content, Faults faults, SheetRow model, Skin skin)
    {
        foreach (string name in Motions)
            faults.Require(skin.Motions.ContainsKey(name), model, $"the figure has no motion {name}");
        if (skin.Motions.TryGetValue("Attack", out var attack))
        {
            double? interval = content.Tables.Find("BattleAttackData", model["AttackType"])?.Number("AtkSpeed");
            faults.Require(attack.Cues.Any(cue => cue.Name == "Atk"), model, "its Attack has no cue Atk");
            faults.Require(!(attack.Length >= interval), model, "its Attack outlasts the time between two attacks");
        }

        if (FightersCanFight.RecordOf(content, model.Int("Skill")) is not { } record)
            return;
        var hits = Enumerable.Range(0, Math.Max(1, record.List("伤害序列", '|').Length)).Select(hit => $"Hit{hit}");
        var cues = skin.Motions.GetValueOrDefault("Attack_Skill")?.Cues.Select(cue => cue.Name) ?? [];
        faults.Require(cues.Where(cue => cue.StartsWith("Hit")).SequenceEqual(hits), model,
            $"its Attack_Skill needs the cues {string.Join(", ", hits)}");
    }
}

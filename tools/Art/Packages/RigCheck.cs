using System.Text.Json;

namespace Kelvory.Art.Packages;

/// <summary>
/// What the game relies on in figures.json. It runs after every build, because a missing animation or event does not
/// crash the game: the figure just stands there, or a skill never ends.
/// </summary>
public static class RigCheck
{
    private const string Camp =
        "Idle Idle_noArmed Attack Push Walk_Back Jump_Base Jump_Base_1 PaoBu Idle_noAemed JuZhong Rest";

    /// <summary>Which animations a figure must have, by the beginning of its name.</summary>
    private static readonly (string Name, string Motions)[] needs =
    [
        ("age", "Idle Walk Run Jump Drink ReadBook Idle_noAemed JuZhong Hited Cheer"),
        ("camp_zs", Camp), ("camp_ss", Camp), ("camp_ds", Camp),
        ("fight_", "Idle Walk Attack Dead"), ("enemy_", "Idle Walk Attack Dead"),
        ("instructor_", "Idle Walk Attack Attack_Skill Dead"),
        ("camp_rider", "Idle"), ("recruit_officer", "Idle Working"), ("gear_block", "Idle Working_B Working_F"),
        ("gear_treadmill", "Idle Working"), ("gear_target", "Idle Hited"), ("gear_post", "Idle Working"),
        ("gear_dummy", "Idle Walk Attack Dead Charge"),
    ];

    /// <summary>Blows of the skills that have more than one.</summary>
    private static readonly Dictionary<string, int> hits = new()
    {
        ["instructor_1"] = 3,
        ["instructor_3"] = 3,
        ["instructor_5"] = 2,
        ["instructor_12"] = 4,
        ["instructor_13"] = 3,
        ["instructor_14"] = 2,
        ["instructor_17"] = 2,
    };

    public static IEnumerable<string> Faults(string folder)
    {
        var book = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "figures.json"))).RootElement;
        foreach (string fault in UnknownLooks(book))
            yield return fault;
        foreach (var figure in book.GetProperty("figures").EnumerateObject())
        {
            foreach (var skin in figure.Value.GetProperty("skins").EnumerateObject())
            {
                var motions = book.GetProperty("holds").GetProperty(skin.Value.GetProperty("hold").GetString()!)
                    .GetProperty("motions");
                foreach (string fault in Faults(figure.Name, motions, book.GetProperty("motions")))
                    yield return $"{figure.Name}/{skin.Name}: {fault}";
            }
        }
    }

    /// <summary>Looks that motions ask for and nobody has: most likely a typo.</summary>
    private static IEnumerable<string> UnknownLooks(JsonElement book)
    {
        var known = book.GetProperty("figures").EnumerateObject()
            .SelectMany(f => f.Value.GetProperty("skins").EnumerateObject())
            .SelectMany(s => s.Value.GetProperty("pictures").EnumerateObject())
            .Concat(book.GetProperty("common").EnumerateObject()).Select(p => p.Name).ToHashSet();
        return
            from motion in book.GetProperty("motions").EnumerateObject()
            from target in motion.Value.GetProperty("tracks").EnumerateObject()
            where target.Value.TryGetProperty("look", out _)
            from key in target.Value.GetProperty("look").EnumerateArray()
            let look = key[1].GetString()
            where look != "" && !known.Contains($"{target.Name}.{look}")
            select $"{motion.Name}: nobody has {target.Name}.{look}";
    }

    private static IEnumerable<string> Faults(string figure, JsonElement names, JsonElement motions)
    {
        foreach (string name in needs.Where(n => figure.StartsWith(n.Name, StringComparison.Ordinal))
            .SelectMany(n => n.Motions.Split(' ')))
        {
            if (!names.TryGetProperty(name, out _))
                yield return $"no animation {name}";
        }

        if (figure.StartsWith("instructor_", StringComparison.Ordinal) && !Events("Attack").Contains("Atk"))
            yield return "its attack never says Atk";
        if (names.TryGetProperty("Attack_Skill", out _))
        {
            string[] wanted = [.. Enumerable.Range(0, hits.GetValueOrDefault(figure, 1)).Select(i => $"Hit{i}")];
            if (!Events("Attack_Skill").Where(e => e.StartsWith("Hit", StringComparison.Ordinal))
                .SequenceEqual(wanted))
                yield return $"its skill does not say {string.Join(", ", wanted)}";
        }

        IEnumerable<string> Events(string motion) => motions.GetProperty(names.GetProperty(motion).GetString()!)
            .GetProperty("events").EnumerateArray().OrderBy(e => e[0].GetDouble()).Select(e => e[1].GetString()!);
    }
}

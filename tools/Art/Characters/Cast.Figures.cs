using Kelvory.Art.Costumes;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Costumes.Wardrobe;

namespace Kelvory.Art.Characters;

/// <summary>The names under which the game creates figures, and the skins it asks of them.</summary>
public static partial class Cast
{
    /// <summary>
    /// The clothes that people wear in the game's eras 1 to 4 (ice age, stone age, castles, today): the numbers in the
    /// names of <see cref="All"/>. Change them here when an era's town changes its style.
    /// </summary>
    private static readonly int[] wardrobe = [1, 1, 2, 4];

    /// <summary>Pictures that any figure may hold or leave behind in a motion.</summary>
    public static readonly Part[] Common = [Props(), Barbell(), Swooshes()];

    private static readonly (string Short, string Long)[] lines =
        [("zs", "warrior"), ("ss", "shooter"), ("ds", "guard")];

    /// <summary>The scale of the drawings on a screen of 1080 x 1920; a man is 200 units tall.</summary>
    private const double OnMap = .5, Soldier = .62, Hero = .95;

    private static readonly (string Game, string Name, double Size)[] monsterNames =
    [
        ("enemy_baozi", "leopard", .7), ("fight_yezhu", "boar", .75), ("fight_lang", "wolf", .65),
        ("fight_mengma", "mammoth", Hero), ("shilaimu", "slime", .7), ("shijuren", "stone_giant", Hero),
        ("feilong", "wyvern", .85), ("kulou", "skeleton", Soldier), ("kulou_yuancheng", "skeleton_archer", Soldier),
        ("fashi", "dark_mage", .75), ("gebulin_zs", "goblin", Soldier), ("gebulin_ss", "goblin_archer", Soldier),
        ("gebulin_cm", "goblin_spearman", Soldier), ("gebulin_tds", "catapult", .8), ("shouren_zs", "orc", Soldier),
        ("shouren_cm", "orc_spearman", Soldier), ("shouren_ss", "orc_archer", Soldier),
        ("kulou_boss", "skeleton_king", Hero), ("shouren_boss", "orc_warlord", Hero),
        ("gebulin_boss", "goblin_king", Hero), ("rongyan_boss", "lava_giant", Hero),
        ("fight_xd_zs", "trooper_warrior", Soldier), ("fight_xd_ss", "trooper_shooter", Soldier),
        ("fight_xd_ds", "trooper_guard", Soldier),
    ];

    public static IEnumerable<Figure> Figures() =>
        [.. Walkers(), .. Trainees(), .. Soldiers(), .. Managers(), .. Enemies(), .. People(), .. Gear(), Rider()];

    /// <summary>Training gear is drawn like figures, and at their size it would be small beside them.</summary>
    public static double GearSize(string machine) => machine == "dummy" ? .55 : .8;

    /// <summary>Who walks on the home map. Skins Lv_01 to Lv_03 belong to eras 2 to 4, each in three kinds.</summary>
    private static IEnumerable<Figure> Walkers()
    {
        yield return Walker("age2_pt", "recruit", 2, 3, 4);
        foreach (var (name, line) in lines)
        {
            yield return Walker("age2_" + name, line, 2, 3);
            yield return Walker("age4_" + name, line, 4);
        }
    }

    private static Figure Walker(string name, string who, params int[] eras)
    {
        var skins = new List<(string, Actor)>();
        foreach (int era in eras)
        {
            var one = Carrying(Dressed(who, era));
            foreach (var (ending, look) in new[] { ("", one), ("_2", Sister(one)), ("_3", Cousin(one)) })
                skins.AddRange([($"Lv_0{era - 1}{ending}", look), ($"Lv_0{era - 1}{ending}_b", Behind(look))]);
        }

        return new(name, "walker", OnMap, [.. skins]);
    }

    /// <summary>Figures that belong to the gear of a camp. Their skins carry the number of the era.</summary>
    private static IEnumerable<Figure> Trainees() => lines.Select(l =>
        new Figure($"camp_{l.Short}", "camp", OnMap, [.. Eras().Select(era => ($"Lv_0{era}", Dressed(l.Long, era)))]));

    private static IEnumerable<Figure> Soldiers() => lines.Select(l =>
        new Figure($"fight_{l.Short}", "fighter", Soldier, [.. Eras().SelectMany(era => BothSides(l.Long, era))]));

    private static (string, Actor)[] BothSides(string line, int era) =>
        [($"Lv_0{era}", Dressed(line, era)), ($"Lv_0{era}_e", Enemy(Dressed(line, era)))];

    private static IEnumerable<Figure> Managers() => Heroes.Select((hero, i) =>
        new Figure($"instructor_{i + 1}", "hero", Hero, [("default", hero), (Figure.LargeSkin, hero)]));

    private static IEnumerable<Figure> Enemies() =>
        monsterNames.Select(m => new Figure(m.Game, "hero", m.Size, [("default", Find(m.Name))]));

    private static IEnumerable<Figure> People()
    {
        yield return new("recruit_officer", "officer", OnMap,
            [("Lv_01", Find("officer_1")), ("Lv_02", Find("officer_1")), ("Lv_03", Find("officer_2")),
                ("Lv_04", Find("officer_4"))]);
        foreach (var person in Townsfolk.Where(p => !p.Name.StartsWith("officer", StringComparison.Ordinal)))
            yield return new(person.Name, "walker", OnMap, [("default", person), ("default_b", Behind(person))]);
    }

    /// <summary>The same people with the slots of the swing, empty-handed.</summary>
    private static Figure Rider() => new("camp_rider", "rider", OnMap, [.. Eras()
        .Select(era => ($"Lv_0{era}", OnSwing(Dressed("guard", era))))]);

    private static Actor OnSwing(Actor a) => new(a.Name + "_rider", "",
        [.. a.Parts.Where(p => Skeleton.RiderSlots.ContainsKey(p.Slot))
            .Select(p => p with { Slot = Skeleton.RiderSlots[p.Slot] })]);

    private static IEnumerable<Figure> Gear() =>
        Machines.Where(m => m.Name != "catapult")
            .Select(m => new Figure("gear_" + m.Name, "gear", GearSize(m.Name),
            [
                ("default", m), ("Lv_03", Refitted(m, LaterGear.MiddleAges(m.Name))),
                ("Lv_04", Refitted(m, LaterGear.Today(m.Name))),
            ]));

    private static Actor Refitted(Actor machine, Part[] parts) =>
        machine with { Parts = [.. parts.Concat(machine.Parts).DistinctBy(part => part.Slot)] };

    private static IEnumerable<int> Eras() => Enumerable.Range(1, wardrobe.Length);

    private static Actor Dressed(string who, int era) => Find($"{who}_{wardrobe[era - 1]}");

    /// <summary>Arms down, weapon at the side: nobody fights on the home map.</summary>
    private static Actor Carrying(Actor a) => a with { Hold = a.Hold == "" ? "" : "carry_" + a.Hold };
}

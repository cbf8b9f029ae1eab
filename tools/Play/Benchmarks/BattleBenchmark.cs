using Kelvory.Desktop.Sdl;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// What a frame of the fullest battle costs: five heroes with six soldiers each on both sides, automatic skills, and
/// so much life that nobody falls.
/// </summary>
internal static class BattleBenchmark
{
    private const int FullField = 70;
    private const int HomeLevel = 20, HeroRank = 15, HeroLevel = 160;
    private const int Life = 50_000_000;
    private const int MostBytes = 4096;

    /// <summary>Until the two sides have met and the first skills are charged.</summary>
    private const double ApproachSeconds = 4;

    /// <summary>Three bosses and a mage, all with skills, and a plain leader.</summary>
    private const string Enemies = "65454,61454,6|55450,63454,6|45368,62454,6|43230,62454,6|68454,61454,6";

    /// <summary>Those whose skills hit the most fighters most often.</summary>
    private static readonly int[] Heroes = [12, 14, 13, 7, 16];

    /// <summary>Prints the results; false after too much allocation, a field that was not full, or an error.</summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        using var session = new Session(new Options { FramesPerSecond = 60 });
        var fighters = StartFight(session);
        foreach (var fighter in fighters)
            fighter.life = fighter.maxLife = Life;
        for (int frame = 0; frame < ApproachSeconds * 60; frame++)
            session.Step();
        return FrameTiming.Measure(session, surface, $"{fighters.Count} fighters", MostBytes)
            && fighters.Count(fighter => !fighter.isDead) == FullField;
    }

    private static List<Fighter_data> StartFight(Session session)
    {
        var (save, model, rules) =
            (GameApp.GetModel<SaveModel>(), GameApp.GetModel<BattleModel>(), GameApp.GetSystem<FightSystem>());
        Sponsor.BuildUpTo(session, HomeLevel);
        foreach (int hero in Heroes)
            Session.Home.ManagerDatas[hero] = new(HeroRank, HeroLevel);
        (save.battle_drag_pos, save.battle_skill_auto, model.autoNext) = ([.. Heroes], true, true);

        var stage = TableManager.It.table.MapStageData[^1];
        var battle = new Battle_map_data
        {
            type = Battle_map_data.E_battleMapType.guanqia,
            levelDes = rules.translateLevelDes(stage.ID),
            bgId = stage.Picture,
            enemySkillLevel = stage.EnemySkillLevel,
            buzhen = rules.translateBuzhen(Enemies, stage.EnemySkillLevel),
        };
        GameApp.SendCommand(new Command_battle_start { data = battle });
        session.StepUntil(() => model.battle_run);
        return rules.fighters;
    }
}

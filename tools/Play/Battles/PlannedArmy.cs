using System.Globalization;
using Kelvory.Game.Battle;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Battles;

/// <summary>What a simulated player of the balance brings to a stage of the campaign.</summary>
/// <param name="Stage">The stage's id.</param>
/// <param name="Era">It decides which soldiers the heroes lead.</param>
/// <param name="Statue">The level of the statue's battle blessing.</param>
/// <param name="Heroes">In the order of their slots.</param>
internal sealed record PlannedArmy(int Stage, int Era, int Statue, (int Id, int Level, int Rank)[] Heroes)
{
    /// <summary>The armies of content/balance/battle/armies.tsv, by stage.</summary>
    public static ILookup<int, PlannedArmy> ReadAll()
    {
        using var reader = new StreamReader(typeof(PlannedArmy).Assembly.GetManifestResourceStream("armies.tsv")!);
        return reader.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1)
            .Select(Parse).ToLookup(army => army.Stage);
    }

    /// <summary>Makes this the player's army. Eras only go forward, so the stages must too.</summary>
    public void Raise(Session session)
    {
        while (Session.Home.EvolutionLv.Value < Era)
            session.EnterNextEra();
        var formation = GameApp.GetModel<SaveModel>().battle_drag_pos;
        for (int slot = 0; slot < formation.Count; slot++)
            formation[slot] = slot < Heroes.Length ? Heroes[slot].Id : FightSystem.EmptySlot;
        foreach (var (id, level, rank) in Heroes)
            Session.Home.ManagerDatas[id] = new(rank, level);
        GameApp.GetSystem<InstructorBlessSystem>().SetLevel(InstructorBlessSystem.BlessType.battle, Statue);
    }

    private static PlannedArmy Parse(string line)
    {
        string[] cells = line.Split('\t');
        var heroes = cells[3].Split(' ').Select(hero => Array.ConvertAll(hero.Split(':'), Number));
        return new(Number(cells[0]), Number(cells[1]), Number(cells[2]), [.. heroes.Select(n => (n[0], n[1], n[2]))]);
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

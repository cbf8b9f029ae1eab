using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers.Exploration;

/// <summary>The team that the player is putting together for a point.</summary>
public sealed class TeamDraft(ExplorationSystem.Point point)
{
    private readonly int[] slots = new int[point.needTeamNum];

    public enum Choice
    {
        Changed,
        Away,
        NoRoom,
    }

    /// <summary>The hero in each slot; 0 in an empty one.</summary>
    public IReadOnlyList<int> Slots => slots;

    /// <summary>All owned heroes, the strongest first and those on other teams last.</summary>
    public IReadOnlyList<int> Candidates { get; } =
        [.. InstructorUtil.AllUnlocked().OrderBy(IsAway).ThenByDescending(InstructorUtil.GetPower)];

    public int Filled => slots.Count(id => id != 0);

    public bool IsComplete => Filled == slots.Length;

    public long Power => slots.Where(id => id != 0).Sum(id => (long)InstructorUtil.GetPower(id));

    public int WinPercent => WinChance.Percent(Power, point.needForce);

    /// <summary>Takes a hero out of the team, or puts them into its first empty slot.</summary>
    public Choice Toggle(int instructorId)
    {
        if (IsAway(instructorId))
            return Choice.Away;
        bool isMember = slots.Contains(instructorId);
        int slot = Array.IndexOf(slots, isMember ? instructorId : 0);
        if (slot < 0)
            return Choice.NoRoom;
        slots[slot] = isMember ? 0 : instructorId;
        return Choice.Changed;
    }

    /// <summary>Fills the empty slots with the strongest heroes who are free.</summary>
    public void FillUp()
    {
        foreach (int candidate in Candidates.Except(slots))
            Toggle(candidate);
    }

    private static bool IsAway(int instructorId) => GameApp.GetSystem<ExplorationSystem>().IsAway(instructorId);
}

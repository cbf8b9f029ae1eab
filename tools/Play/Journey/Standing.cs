/*
 * Reads progress figures afresh from the running game's live state at each access, so a game must
 * have been started first; Line joins five of them into one text and leaves Power out.
 */
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Journey;

/// <summary>How far the running game has come.</summary>
internal static class Standing
{
    public static int Level => Session.Home.FactoryLevel.Value;

    public static int Era => Session.Home.EvolutionLv.Value;

    /// <summary>
    /// Counts the stages before the next one: a NextId of 1 gives 0.
    /// </summary>
    public static int StagesWon => Stages.NextId - 1;

    public static int Heroes => InstructorUtil.AllUnlocked().Count;

    public static int TasksDone => GameApp.GetModel<SaveModel>().task_getAwardId.Count;

    /// <summary>Of the strongest heroes that the formation has room for.</summary>
    public static int Power => InstructorUtil.AllUnlocked().Select(InstructorUtil.GetPower).OrderDescending()
        .Take(FormationSlots.OpenCount).Sum();

    public static string Line => $"level={Level} era={Era} stage={StagesWon} heroes={Heroes} tasks={TasksDone}";
}

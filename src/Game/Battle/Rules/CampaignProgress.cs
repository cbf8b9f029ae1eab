using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Rules;

/// <summary>How far the player has come in the campaign, and the start of its idle income.</summary>
internal static class CampaignProgress
{
    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static Table Tables => TableManager.It.table;

    /// <summary>Chapter and level of a stage, as in "2-14".</summary>
    public static string Title(int stageId) =>
        Tables.MapStageDataByID.TryGetValue(stageId, out var stage) ? $"{stage.Chapter}-{stage.Level}" : "";

    /// <summary>The stage to fight next; the last one once all are won.</summary>
    public static (int Chapter, int StageId, bool AllCleared) Next() =>
        Tables.MapStageDataByID.TryGetValue(Save.battle_map_index, out var stage)
            ? (stage.Chapter, stage.ID, false)
            : (Tables.MapStageData[^1].Chapter, Tables.MapStageData[^1].ID, true);

    /// <summary>Whoever has won more stages than the table now has, has won them all.</summary>
    public static void StayInTable() =>
        Save.battle_map_index = Math.Min(Save.battle_map_index, Tables.MapStageData[^1].ID + 1);

    public static void Advance()
    {
        if (++Save.battle_map_index == 2 && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.战斗idle))
            RestartIdleIncome();
        PublishIdleRate();
        Save.RequestSave();
    }

    /// <summary>Lets the idle income gather from now on, from nothing.</summary>
    public static void RestartIdleIncome()
    {
        Save.battle_idle_startTime = Save.battle_idle_incomeTime = GameApp.GetUtility<TimeUtility>().GetNow();
        Save.battle_idle_income = Save.battle_idle_income_rank = 0;
    }

    /// <summary>Tells the rewards, some of which are minutes of idle income.</summary>
    public static void PublishIdleRate() => RewardSystem.perMinManagerIncoming = IdleIncome.Rate(Save);
}

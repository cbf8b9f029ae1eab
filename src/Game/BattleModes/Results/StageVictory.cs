using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using static Kelvory.Game.BattleModes.Results.Play_Result_Victory_Common;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>A won stage of the campaign that has been paid.</summary>
/// <param name="Rewards">What was granted.</param>
/// <param name="RateBefore">The idle income a minute before the victory.</param>
/// <param name="RateAfter">The idle income a minute from now on.</param>
public sealed record StageVictory(List<RewardSystem.RewardData> Rewards, int RateBefore, int RateAfter)
{
    private const int Report = 30;

    /// <summary>
    /// Whether the last battle was for the next stage. Paying advances the campaign, which ends this.
    /// </summary>
    public static bool IsDue => Battle.currentBattleMapData?.tempMapStageData?.ID == Save.battle_map_index;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static BattleModel Battle => GameApp.GetModel<BattleModel>();

    /// <summary>Grants the reward of the stage just won and advances the campaign; null if that was done.</summary>
    public static StageVictory? Settle(E_openType type)
    {
        if (!IsDue)
            return null;
        var stage = Stages.Next!;
        int rateBefore = Stages.Find(stage.ID - 1)?.IdleInstructorCoin ?? 0;
        SDKManager.LogRewardGet(Report, stage.ID);
        var granted = GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray(RewardText(stage, type)));
        GameApp.GetSystem<FightSystem>().GetCurrentBattleAward();
        CloudSave.SaveAndUpload().Forget();
        return new StageVictory(granted, rateBefore, stage.IdleInstructorCoin);
    }

    /// <summary>Saves that the stage is won while the player still chooses its reward.</summary>
    public static void NoteUnclaimed()
    {
        if (!IsDue)
            return;
        Save.battle_won_stage = Save.battle_map_index;
        CloudSave.SaveAndUpload().Forget();
    }

    /// <summary>
    /// Pays the plain reward of a won stage whose choice was cut short; null if there is no such stage.
    /// </summary>
    public static StageVictory? SettleUnclaimed()
    {
        if (Save.battle_won_stage != Save.battle_map_index)
            return null;
        Battle.SetData(new Battle_map_data
        {
            type = Battle_map_data.E_battleMapType.guanqia,
            tempMapStageData = Stages.Next,
        });
        return Settle(E_openType.rate);
    }

    private static string RewardText(MapStageData stage, E_openType type)
    {
        if (type == E_openType.normal)
            return stage.Award;
        string text = type == E_openType.rate ? stage.Award_rate : stage.Award_ad;
        if (type == E_openType.rate_ad && text == "")
        {
            Log.Error("【没有配真实奖励】");
            text = stage.Award_rate_ad;
        }

        return GameApp.SendCommand(new Command_battle_rate_check { baseStr = text });
    }
}

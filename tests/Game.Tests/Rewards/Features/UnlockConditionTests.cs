/*
 * Checks when UnlockUtility counts a feature as open, by writing rows into the unlock table and
 * then changing the game values that their conditions read. Rows go in before the start-up, values
 * are set through one switch, and CheckForceOpen gives the verdict. Other cases cover an unlock
 * that outlasts its conditions, missing rows, a preview dropped at start-up and features that stay
 * locked whatever the save says.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.Rewards.Features.ECondition;

namespace Kelvory.Game.Tests.Rewards.Features;

public class UnlockConditionTests : UnlockTest
{
    [Theory]
    [InlineData(初级战士收入等级, 3)]
    [InlineData(初级战士时间等级, 3)]
    [InlineData(战士训练营2收入等级, 3)]
    [InlineData(初级战士rank, 3)]
    [InlineData(家园星级, 3)]
    [InlineData(到达时代, 3)]
    [InlineData(引导步骤超过, 3)]
    [InlineData(通过战斗, 4)]
    [InlineData(通过挑战, 4)]
    [InlineData(强制引导结束或跳过, 1013)]
    [InlineData(初级射手解锁, 1)]
    [InlineData(初级盾兵解锁, 1)]
    [InlineData(中级战士解锁, 1)]
    [InlineData(完成订单, 1)]
    [InlineData(收到邮件, 1)]
    public void With_the_parameter_3_a_condition_holds_from_this_value_on(ECondition kind, int least)
    {
        Row(Feature, kind, 3);
        GameApp.GetSystem<LandmarkSystem>().Deinit();
        GameApp.GetSystem<ChallegeSystem>().Deinit();
        Begin();
        // Tests both sides of the threshold: with parameter 3, 家园星级 is closed at 2 and open at 3,
        // while 通过战斗 still refuses 3 and needs 4. No frame is played between Set and the check, so
        // the answer has to follow the value at once.
        Set(kind, least - 1);
        Assert.False(Unlocks.CheckForceOpen(Feature));
        Set(kind, least);
        Assert.True(Unlocks.CheckForceOpen(Feature));
    }

    [Fact]
    public void Both_conditions_must_hold_until_the_feature_is_open_for_good()
    {
        Row(Feature, 家园星级, 1);
        // The second condition needs received mail, which this test does not set, so reaching
        // level 1 is not enough. SetForceUnlock then opens the feature with that condition still
        // unmet.
        TableManager.It.table.UnlockDataByKey[$"{Feature}"].condition2 = $"{收到邮件}";
        Begin();
        Assert.False(Unlocks.CheckForceOpen(Feature));
        Unlocks.SetForceUnlock(Feature);
        Assert.True(Unlocks.CheckForceOpen(Feature));
    }

    [Fact]
    public void Without_a_factory_or_a_row_a_feature_is_closed()
    {
        TableManager.It.table.UnlockDataByKey.Remove($"{Other}");
        Row(Feature, none);
        Unlocks.SetScriptable();
        // Even a row with condition none stays closed until a factory exists. Other has no row, so
        // it remains closed afterwards and its check reports an error.
        Assert.False(Unlocks.CheckForceOpen(Feature));
        EnterFactory();
        Assert.Equal((true, false), (Unlocks.CheckForceOpen(Feature), Unlocks.CheckForceOpen(Other)));
        ExpectError($"检查解锁参数异常  不存在{Other} 设为未解锁");
    }

    [Theory]
    [InlineData(1300, false)]
    [InlineData(1301, true)]
    public void The_preview_of_the_next_era_is_forgotten_early_in_the_tutorial(int step, bool kept)
    {
        // The step must be set before SetScriptable, which drops the saved preview at step 1300
        // and keeps it from 1301 on.
        Save.guide_index = step;
        Save.unlock_hash.Add(E_unlock.时代变迁预告);
        Unlocks.SetScriptable();
        Assert.Equal(kept, Unlocks.CheckForceOpen(E_unlock.时代变迁预告));
    }

    [Fact]
    public void Not_even_a_tester_opens_the_locked_features()
    {
        // Gives the locked features every advantage: already saved as unlocked, tutorial far
        // advanced, home at its highest level.
        Save.unlock_hash.UnionWith(UnlockUtility.LockForce);
        (Save.guide_index, Home.FactoryLevel.Value) = (2026, Const.FactoryMaxLevel);
        Begin();
        // CanOpen acts as the predicate here, so it must be false for each feature in LockForce.
        Assert.DoesNotContain(UnlockUtility.LockForce, Unlocks.CanOpen);
        Unlocks.debug_openAll();
        // Enum.GetValues returns the values in ascending order, so the expected numbers must be
        // listed that way too.
        Assert.Equal(
            [41, 60, 67, 70], Enum.GetValues<E_unlock>().Where(one => !Unlocks.CheckForceOpen(one)).Cast<int>());
    }

    /// <summary>
    /// The cast in the first arm gives the arms, which yield records, numbers and bools, the common
    /// type object. Conditions that are plain flags turn 0 into false and 1 into true, and both
    /// tutorial conditions fall through to guide_index.
    /// </summary>
    private static void Set(ECondition kind, int value) => _ = kind switch
    {
        初级战士收入等级 => (object)(Home.MachineDatas[21] = new() { incomeLevel = value }),
        初级战士时间等级 => Home.MachineDatas[21] = new() { speedLevel = value },
        战士训练营2收入等级 => Home.MachineDatas[31] = new() { incomeLevel = value },
        初级战士rank => Home.RankDatas[21] = new() { rank = value },
        初级射手解锁 => Home.RankDatas[22] = new() { rank = value },
        初级盾兵解锁 => Home.RankDatas[23] = new() { rank = value },
        中级战士解锁 => Home.RankDatas[31] = new() { rank = value },
        家园星级 => Home.FactoryLevel.Value = value,
        到达时代 => Home.EvolutionLv.Value = value,
        通过战斗 => Save.battle_map_index = value,
        通过挑战 => GameApp.GetSystem<ChallegeSystem>().GetData(ChallegeSystem.ChallegeType.Type1).CurrentLv = value,
        完成订单 => Save.finishAnyOrder = value > 0,
        收到邮件 => Save.ReceiveMail = value > 0,
        _ => Save.guide_index = value,
    };
}

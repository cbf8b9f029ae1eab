/*
 * Checks how InstructorBlessSystem turns stones into levels, what its last level does and when its
 * red point lights. The tests put stones into the inventory, call the system and read back its
 * data, its stone count or the effect values from InstructorUtil. Stones are looked up per track,
 * so a test must add the item that belongs to the track it uses.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Areas;
using static Kelvory.Game.Managers.Statues.InstructorBlessSystem;

namespace Kelvory.Game.Tests.Managers;

public class StatueTests : AreaTest
{
    private static InstructorBlessSystem Statue => GameApp.GetSystem<InstructorBlessSystem>();

    // The first level takes 20 experience, the second 24.
    [Theory]
    [InlineData(19, 19, 0, 19, 1)]
    [InlineData(20, 20, 1, 0, 24)]
    [InlineData(50, 50, 1, 30, 0)]
    [InlineData(5, 6, 0, 0, 20)]
    public void A_feed_gives_one_level_at_most(int held, int fed, int level, int exp, int missing)
    {
        // With 50 fed, 20 pay for level 1 and 30 stay as experience. That already covers the 24 of
        // level 2, so 0 are missing, yet the level stays at 1.
        Inventory.AppendByID(Const.BlessID1, held);

        Assert.Equal(held >= fed, Statue.Upgrade(BlessType.battle, fed));

        Assert.Equal(new Data(level, exp), Statue.GetData(BlessType.battle));
        Assert.Equal(missing, Statue.UpgradeToNextLvNeedBlessStoneCount(BlessType.battle));
        Assert.Equal(held >= fed ? 0 : held, Statue.GetStoneCount(BlessType.battle));
    }

    [Fact]
    public void The_last_level_takes_no_stones_and_raises_only_attack_and_life()
    {
        float[] Values() => [.. Enumerable.Range(1, 6).Select(index => InstructorUtil.GetEffectValue(1, 3, 30, index))];
        // Taken before the level is set, as the baseline the later values are divided by; of the
        // six positions only the second and third, attack and life, may differ from 1.
        float[] plain = Values();
        var last = Tables.InstructorBlessData[^1];
        Statue.SetLevel(BlessType.battle, last.Level);
        Inventory.AppendByID(Const.BlessID1, 9);

        Assert.False(Statue.Upgrade(BlessType.battle, 9));

        Assert.Equal(9, Statue.GetStoneCount(BlessType.battle));
        Assert.Equal(
            [1, 1 + last.ATK_Append, 1 + last.HP_Append, 1, 1, 1], Values().Zip(plain, (now, before) => now / before),
            (a, b) => Math.Abs(a - b) < .001);
    }

    [Theory]
    [InlineData(BlessType.factory, 20, false)]
    [InlineData(BlessType.factory, 21, true)]
    [InlineData(BlessType.type3, 99, false)]
    public void The_red_point_asks_for_spare_stones_that_can_be_used(BlessType track, int stones, bool isLit)
    {
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(E_unlock.雕像);
        Inventory.AppendByID(Statue.GetCostID(track), stones);
        Assert.Equal(isLit, Statue.HasRedPoint());
    }
}

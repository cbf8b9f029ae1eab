/*
 * Plays the same crowded fight at a fine and a coarse frame rate and demands exactly equal damage
 * on both sides. Each run rebuilds the game from the same seed, so the frame length is the one
 * difference between them.
 */
using Kelvory.Engine;
using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Battle;

public sealed class FightPaceTests : BattleScreenTest
{
    private const double BattleSeconds = 10;

    [Theory]
    [InlineData(1, 60, 20)]
    [InlineData(2.5f, 150, 10)]
    public void A_crowded_fight_runs_alike_at_any_frame_rate(float speed, int fine, int coarse) =>
        Assert.Equal(DamageOfBothSides(fine, speed), DamageOfBothSides(coarse, speed));

    private (int Own, int Enemy) DamageOfBothSides(int framesPerSecond, float speed)
    {
        // A new game, because the pools' order decides which of two units acts first.
        Loop.Reset();
        // Reset comes first, then clock, seed and game, so both runs start from the same state.
        Clocks.Wall = Wall;
        Chance.Seed(1);
        GameHost.Prepare();
        GameApp.GetUtility<UnlockUtility>().SetScriptable();
        int[] heroes = [12, 14, 13, 10, 3];
        Own(homeLevel: 20, heroes);
        // Replaces the rank 0 and id-based level that Own gave.
        foreach (int hero in heroes)
            SaveMgr.It.mainFactory.ManagerDatas[hero] = new(rank: 15, level: 10);
        Enter(string.Join('|', Enumerable.Repeat("23137,22137,6", 5)));
        StartEndlessFight();
        BattleModel.s_fight_speed = speed;
        Frames(1);
        // At speed 2.5 the ten battle seconds take 4 clock seconds: 600 frames at 150 per second,
        // 40 at 10. The small margin keeps rounding in the summed time from adding a frame.
        for (double end = Clocks.Now + BattleSeconds / speed; Clocks.Now < end - .001;)
            Frames(1, 1f / framesPerSecond);

        return (LostBy(enemies: true), LostBy(enemies: false));

        static int LostBy(bool enemies) =>
            Rules.fighters.Where(one => one.isEnemy == enemies).Sum(one => one.maxLife - one.life);
    }
}

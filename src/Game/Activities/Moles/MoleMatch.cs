using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The rules of a match: ten seconds in which moles come ever faster, and each hit scores.</summary>
public sealed class MoleMatch
{
    public const int HighStake = 5;

    private const float Seconds = 10;

    /// <summary>Seconds until the next mole. It carries over into the next match.</summary>
    private float gap_timer;
    private int stake = 1;

    public bool gaming { get; private set; }

    /// <summary>Seconds left.</summary>
    public float game_timer { get; private set; }

    public int score { get; private set; }

    /// <summary>Takes the stake and begins; false if a match runs or the coins are short.</summary>
    public bool TryStart(int stake)
    {
        if (gaming || !SaveMgr.It.InventoryCtrl.TryReduceByID(MoleCtrl.CoinID, stake))
            return false;
        (gaming, game_timer, this.stake) = (true, Seconds, stake);
        return true;
    }

    /// <summary>Lets time pass, and answers with the hole in which a mole is to show, if any.</summary>
    public T? Step<T>(float seconds, List<T> holes, Predicate<T> isFree)
        where T : class
    {
        game_timer -= seconds;
        if (game_timer <= 0 || (gap_timer -= seconds) > 0)
            return null;
        gap_timer += game_timer > Seconds / 2 ? Chance.Range(.5f, 1) : Chance.Range(.3f, .6f);
        int nth = Chance.Range(0, holes.Count);
        var free = holes.FindAll(isFree);
        return nth == 0 || free.Count == 0 ? null : free[(nth - 1) % free.Count];
    }

    /// <summary>Scores a mole, times the stake that was paid. One that is hit late counts for the next match.</summary>
    public void Hit(int type) => score += stake * type switch { 1 => 10, 2 => 50, 3 => -20, _ => 0 };

    /// <summary>Ends the match and pays its points.</summary>
    public RewardSystem.RewardData Over()
    {
        var reward = new RewardSystem.RewardData(MoleCtrl.ScoreID, Math.Max(0, score));
        (gaming, score) = (false, 0);
        GameApp.GetSystem<RewardSystem>().AddReward(reward);
        return reward;
    }
}

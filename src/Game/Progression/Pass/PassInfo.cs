using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Where the player stands in the battle pass.</summary>
/// <param name="Level">The highest level reached, at least 1.</param>
/// <param name="Exp">The experience beyond it.</param>
/// <param name="Need">The experience of the next step; 0 at the top.</param>
/// <param name="Price">The jewels for the whole next step; 0 at the top.</param>
public readonly record struct PassInfo(int Level, int Exp, int Need, int Price)
{
    private const int PriceStep = 10;

    public bool IsAtTop => Need == 0;

    /// <summary>The experience beyond the top level, which fills boxes.</summary>
    public int BoxExp => IsAtTop ? Exp : 0;

    /// <summary>The jewels for what is missing of the next step: its share of the price, up to a full ten.</summary>
    public int PriceOfRest => IsAtTop ? 0 : (Price * (Need - Exp) / Need + PriceStep - 1) / PriceStep * PriceStep;

    public static PassInfo Of(int experience, List<PassportUpgradeData> steps)
    {
        int passed = 0;
        foreach (var step in steps)
        {
            if (experience < step.exp)
                return new PassInfo(Math.Max(1, passed), experience, step.exp, step.price);
            experience -= step.exp;
            passed++;
        }

        return new PassInfo(Math.Max(1, passed), experience, 0, 0);
    }
}

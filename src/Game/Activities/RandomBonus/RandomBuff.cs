namespace Kelvory.Game.Activities.RandomBonus;

/// <summary>The bonus that is offered now and then at the edge of the home screen.</summary>
public sealed class RandomBuff
{
    public enum E_randombuff
    {
        none = 0,
        add_speed = 1,
        money = 2,
        add_income_percent = 3,
        carnival = 4,
    }
}

namespace Kelvory.Game.Activities.RandomBonus;

/// <summary>The offer of a random bonus for an advert.</summary>
public sealed class RandomBuffPanel
{
    /// <summary>The bonus was given.</summary>
    public sealed class Event_randomBuff_seeAd_end : BaseEvent
    {
        public RandomBuff.E_randombuff buff;
    }
}

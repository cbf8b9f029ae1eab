namespace Kelvory.Game.Rewards.Online;

/// <summary>Gifts for time spent in the game.</summary>
public sealed class OnlineRewardSystem : GameSystem;

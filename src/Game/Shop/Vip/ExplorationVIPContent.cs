using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Vip;

/// <summary>The state, the rewards and the buttons of the explorers' subscription.</summary>
public sealed class ExplorationVIPContent : SubscriptionContent
{
    public void Init() => Init(GameApp.GetSystem<ExplorationVIPSystem>());
}

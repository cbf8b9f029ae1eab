namespace Kelvory.Game.Shop;

/// <summary>Shows the shop alone, scrolled to the chests. The other windows come back when it closes.</summary>
public sealed class JumpToShopCommand : Command
{
    protected override void OnExecute() => Panel_Shop.JumpTo(shop => shop.chestContent);
}

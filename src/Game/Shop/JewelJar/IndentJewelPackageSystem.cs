namespace Kelvory.Game.Shop.JewelJar;

/// <summary>The jewel jar, which orders fill.</summary>
public sealed class IndentJewelPackageSystem : GameSystem;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The packs that are sold while the mole game runs.</summary>
public sealed class MolePackageContent : UIPanelModule
{
}

using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>Opens the first chain of packs, once one is open.</summary>
public sealed class ChainHomeButton() : HomeButton(E_unlock.商城)
{
    public override Button Button => Home.btnChainPackage;

    public override bool HasRedPoint => ChainPackageCtrl.CheckRedpoint();

    protected override bool IsOffered => ChainPackageCtrl.chainDatas.Count > 0;

    public override void OnStarted() => ChainPackageCtrl.Init();

    protected override void Enter() =>
        UIManager.It.Open<ChainPackageContent>()?.SetData(ChainPackageCtrl.chainDatas[0]);
}

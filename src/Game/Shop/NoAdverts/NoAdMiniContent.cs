using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Purchases;

namespace Kelvory.Game.Shop.NoAdverts;

/// <summary>The same offer as a strip, for windows with an advert button. It shows only while it is on offer.</summary>
public sealed class NoAdMiniContent : UIBase
{
    public SceneObject content = null!;
    public BuyButton btnIap = null!;

    public override void RefreshView() => content.Active = Startup.Inited && NoAdGoods.IsOnOffer;

    protected override void OnCreate() => btnIap.Completed = RefreshView;

    protected override void OnEnable() => RefreshView();
}

using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.Offers;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.NewcomerPacks;

/// <summary>The popup of the newcomer pack on offer. It closes when the offer ends.</summary>
public sealed class Popup_LevelPackageContent : PopupPackageContent, ISample
{
    private const int FeaturedHero = 11;

    public Label titleT = null!;
    public Button btnDetail = null!;
    public Countdown timerT = null!;

    /// <summary>Opens it on the pack on offer, if there is one.</summary>
    public static void OpenCurrent()
    {
        if (LevelPackageCtrl.GetCurrentPackage(out int pack, out _))
            UIManager.It.Open<Popup_LevelPackageContent>(UILayer.front)?.SetData(pack);
    }

    public void SetData(int packageID) => shopID = packageID;

    public override void OnInit() =>
        btnDetail.Clicked += () => UIManager.It.ShowInstructorDetail(FeaturedHero, btnDetail, new Vector2(0, 50));

    public override void RefreshView()
    {
        base.RefreshView();
        titleT.Text = LL(ShopGoods.Row(shopID).Name);
        timerT.Run(static () => LevelPackageCtrl.SecondsLeft, Panel.Close);
    }

    public void ShowSample()
    {
        SetData(LevelPackageCtrl.packageIds[1]);
        RefreshView();
        timerT.Run(Time.GetSecondsToTomorrow);
    }
}

using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>The landmark's level for one line of soldiers: what it adds, and what the next one costs.</summary>
public sealed class LandmarkUpgradeItemUI : UIBase
{
    private static readonly Color Affordable = Color.Parse("#fcfa86");
    private static readonly Color Rising = Color.Parse("#d5f752");
    private static readonly Color FinishedName = Color.Parse("#3c1371");

    public SoldierType st;
    public Label lvT = null!;
    public Label valueT = null!;
    public Label nameT = null!;
    public FuncButton btnUpgrade = null!;
    public SceneObject finishTag = null!;
    [Node(".")] public Image bgImg = null!;

    public override void RefreshView()
    {
        var system = GameApp.GetSystem<LandmarkSystem>();
        var (level, max, ratio) = system.GetLevel(st);
        bool canRise = system.GetUpgradeCost(st, out int cost) && level < max && system.IsEnoughAge();
        lvT.Text = canRise ? $"Lv.{level}" : LL("Max");
        (valueT.Text, valueT.Color) = ($"+{ratio * 100:f1}%", canRise ? Rising : Color.White);
        nameT.Color = canRise ? ColorHelper.text_context : FinishedName;
        bgImg.Sprite = SpriteHelper.GetSprite(canRise ? "地标升级底板" : "地标升级底板满级");
        finishTag.Active = !canRise;
        btnUpgrade.SetGray(!canRise);
        if (!canRise)
        {
            btnUpgrade.HideSubContent();
            return;
        }

        bool canPay = SaveMgr.It.InventoryCtrl.HasCountByID(Const.MineID, cost);
        btnUpgrade.SetSubIcon(ItemRows.Of(Const.MineID).Icon());
        btnUpgrade.SetSubText(NumberSuffix.GetDoubleString(cost), ColorHelper.CurrencyIsEnough(canPay, Affordable));
    }
}

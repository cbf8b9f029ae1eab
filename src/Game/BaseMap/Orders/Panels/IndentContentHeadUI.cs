using Kelvory.Game.Config;
using Kelvory.Game.Home;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

/// <summary>The portrait of the customer who makes an offer, on the plate of its quality.</summary>
public sealed class IndentContentHeadUI : Component
{
    public IndentQuality quality;
    [Node(".")] public Toggle toggle = null!;
    public Image icon = null!;
    public SceneObject refuseFlag = null!;

    /// <summary>Each era has three customers: one who pays ore, one who pays other extras, one for the rest.</summary>
    public static Sprite? Portrait(Indent offer)
    {
        string era = UIUtility.GetAge() switch { 4 => "现代头像", 3 => "中世纪头像", 2 => "石器时代头像", _ => "冰河世纪头像" };
        int kind = offer switch
        {
            { diff: IndentQuality.Diff } or { rewards.Count: <= 1 } => 3,
            { rewards: [_, { ID: Const.MineID }, ..] } => 1,
            _ => 2,
        };
        return SpriteHelper.GetSprite($"{era}{kind}", SpriteHelper.AtlasType.Indent);
    }

    public void Show(Indent offer) => (icon.Sprite, refuseFlag.Active) = (Portrait(offer), offer.refused);
}

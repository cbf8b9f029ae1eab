/*
 * Fills the header from the point's table row and the looks that PointLooks derives from its kind
 * and quality.
 */
namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>A point's mark, name, quality and kind, at the top of its windows.</summary>
public sealed class PointHeader : UIBase
{
    public Image icon2QualityImg = null!;
    public Image icon2 = null!;
    public Image icon1 = null!;
    public Label titleT = null!;
    public Label qualityT = null!;
    public Label typeT = null!;

    public void Show(ExplorationSystem.Point point)
    {
        // Only the colour is clamped to 1 to 5: quality 7 takes the colour of 5, but still asks
        // for mark 7.
        int quality = point.Row().Quality;
        icon2QualityImg.Sprite = PointLooks.QualityMark(quality);
        (icon2.Sprite, icon1.Sprite) = (PointLooks.Sign(point), PointLooks.Picture(point));
        (titleT.Text, typeT.Text) = (LL(point.nameKey), PointLooks.KindName(point));
        (qualityT.Text, qualityT.Color) = (LL($"探险品质{quality}"), PointLooks.QualityColor(quality));
    }
}

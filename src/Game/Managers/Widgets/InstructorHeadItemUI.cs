/*
 * Fills a small head tile from a hero id and a power that the caller supplies, then makes it
 * visible; the quality background is drawn only where one is set.
 */
namespace Kelvory.Game.Managers.Widgets;

/// <summary>A hero's head with a battle power below it.</summary>
public sealed class InstructorHeadItemUI : UIBase
{
    public Image icon = null!;
    public Label powerT = null!;

    [Optional] private Image? qualityBg;

    public void SetData(int instructorId, int power)
    {
        var hero = InstructorRows.Base(instructorId);
        icon.Sprite = SpriteHelper.GetSprite(hero.HeadIcon);
        qualityBg?.Sprite = SpriteHelper.GetItemQualityBG(hero.Quality);
        powerT.Text = HeroLooks.PowerText(power);
        Object.Active = true;
    }
}

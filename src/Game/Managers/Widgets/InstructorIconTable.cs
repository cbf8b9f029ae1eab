using Kelvory.Engine.Animation;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>
/// The portrait of any hero: the elements <c>HeroHead</c>, <c>HeroPortrait</c> (standing) and <c>HeroFigure</c>
/// (animated).
/// </summary>
public sealed class InstructorIconTable : UIBase
{
    private const string LargeSkin = "large";

    /// <summary>Whether an image shows the whole hero, or the head.</summary>
    public bool standing;

    /// <summary>Shows this hero and returns the portrait. For no hero it hides, and returns null.</summary>
    public SceneObject? Show(int ID)
    {
        Object.Active = InstructorRows.Exists(ID);
        if (!Object.Active)
            return null;
        if (Object.Get<Figure>() is { } figure)
            (figure.Skeleton, figure.Skin) = (HeroLooks.Skeleton(ID), LargeSkin);
        Object.Get<Image>()?.Sprite =
            SpriteHelper.GetSprite(standing ? $"hero_preview_{ID}" : InstructorRows.Base(ID).HeadIcon);
        return Object;
    }

    /// <summary>Lets an animated portrait show off its skill once.</summary>
    public void Perform()
    {
        if (Object.Get<Figure>() is not { } figure)
            return;
        figure.Completed -= Rest;
        figure.Completed += Rest;
        figure.Play("Attack_Skill", loop: false);
    }

    private void Rest(string finished)
    {
        if (Object.Get<Figure>() is { Loops: false } figure)
            figure.Play("Idle");
    }
}

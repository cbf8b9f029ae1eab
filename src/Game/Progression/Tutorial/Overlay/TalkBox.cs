using Kelvory.Game.Config;
using Kelvory.Game.Home;

namespace Kelvory.Game.Progression.Tutorial.Overlay;

/// <summary>
/// The quartermaster with her text. She stands low on the screen, or high when the target is low. Where she would hide
/// part of the target's window, she stands at the foot of the screen if that is free.
/// </summary>
public sealed class TalkBox : Component
{
    private const float FootY = 180, LowY = 540, HighY = 1490;

    /// <summary>A target whose middle is above this leaves room for finger and box below it.</summary>
    private const float HighTargetY = 1040;

    private const float PopScale = .92f, PopSeconds = .18f;

    public Label msg = null!;
    public Image person_image = null!;

    /// <summary>Her name, shown while she introduces herself.</summary>
    public SceneObject start_once_show = null!;

    /// <param name="key">The key of the text.</param>
    /// <param name="target">What must stay visible, if anything.</param>
    /// <param name="window">What should stay visible around the target.</param>
    public void Say(string key, Rect? target, Rect? window)
    {
        if (UIUtility.GetAge() != 1)
            person_image.Sprite = SpriteHelper.GetSprite("mission_pic_role_2", SpriteHelper.AtlasType.Indent);
        msg.Text = LanguageConfig.Get(key);
        start_once_show.Active = key is "LanguageGuide2001" or "LanguageGuide2002";
        Object.Active = true;
        Object.Position = new Vector2(Screen.Size.X / 2, HeightFor(target, window ?? target));
        Object.KillTweens();
        Object.LocalScale = new Vector2(PopScale);
        Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).OnRealTime();
    }

    private float HeightFor(Rect? target, Rect? window)
    {
        if (target is not { Center.Y: < HighTargetY })
            return LowY;
        float half = Object.Box!.Size.Y / 2;
        return window?.Max.Y > HighY - half && window?.Min.Y >= FootY + half ? FootY : HighY;
    }
}

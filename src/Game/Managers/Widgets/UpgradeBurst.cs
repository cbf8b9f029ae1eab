using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>The sparks and the sound of something that has just been raised.</summary>
public static class UpgradeBurst
{
    private const float Seconds = 2;

    /// <summary>Shows a copy of the hidden template beside it for a moment.</summary>
    public static void Play(SceneObject template, bool isNewStar)
    {
        audio_controller.Instance.Play(isNewStar ? "ui_card_upgrade_star" : "ui_card_upgrade");
        var burst = template.Copy(template.Parent);
        burst.Active = true;
        burst.Sequence().Interval(Seconds).OnRealTime().OnComplete(burst.Destroy);
    }
}

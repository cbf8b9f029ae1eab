using Kelvory.Game.Home.Labels;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Bubbles;

/// <summary>
/// The pooled bubble on the map: a line, a face or an arrow over a walker, or the badge of a camp's hero. Over a walker
/// it recycles itself when its time is up or the walker has left.
/// </summary>
public sealed partial class PersonTalkContent : Component, IPooled
{
    private const float WidestText = 400;

    /// <summary>A text lower than this is less than a line, and counts as empty.</summary>
    private const float LeastTextHeight = 30;

    private const float FadeSeconds = .2f;

    private static readonly Vector2 OverHead = new(0, 1.1f);
    private static readonly Vector2 IconSize = new(80);

    public Label QTxt_talkDescT = null!;
    public Image Icon = null!;

    /// <summary>The text's rectangle; the bubble is drawn around it.</summary>
    public Box changeSizeRoot = null!;

    /// <summary>The small bubble behind the icon.</summary>
    public SceneObject bg = null!;

    [Node(".")] private CanvasGroup group = null!;
    private SceneObject? _follow;
    private Life? followedUse;

    /// <param name="during">Seconds, rounded down.</param>
    public async Task SetData(string str, SceneObject person, float during)
    {
        Follow(person);
        if (await FadeInText(str))
            await Stay(during, FadeSeconds, .1);
        GoBack();
    }

    /// <param name="key">What follows "face_" in the name of its sprite.</param>
    public async Task SetFaceData(string key, SceneObject person, float during)
    {
        Follow(person);
        ShowIcon(Sprites.Find("face_" + key));
        await Stay(during, FadeSeconds, .1);
        GoBack();
    }

    public async Task SetGuideArrow(SceneObject person, float during)
    {
        Follow(person);
        ShowIcon(Sprites.Get("ty_pic_jiantou"));
        (bg.Active, Icon.Object.LocalRotation) = (false, -90);
        Icon.SetNativeSize();
        await Stay(during, .3f, .35);
        GoBack();
    }

    public void OnSpawned()
    {
        GameControl.It.RegistorFixedWorldUI(this);
        Object.LocalScale = new Vector2(HeadUIBase.MapScale);
        (group.Alpha, group.BlocksPointer, group.Interactable) = (1, false, false);
        (Icon.Object.LocalRotation, Icon.Object.Box!.Size) = (0, IconSize);
        ShowIcon(null);
    }

    // The waits and tweens of this use end with it, so none of them reaches the next.
    public void OnDespawned()
    {
        GameControl.It.UnregistorFixedWorldUI(this);
        (_follow, followedUse) = (null, null);
        ClearBadge();
    }

    protected override void OnLateUpdate()
    {
        // A walker that was recycled is reused as another one, who must not inherit this bubble.
        if (followedUse is { IsOver: true })
            GoBack();
        else if (_follow != null)
            Object.Position = _follow.Position + OverHead;
        else if (_areaId != 0)
            UpdateBadge();
    }

    private void Follow(SceneObject person) => (_follow, followedUse) = (person, person.Use);

    /// <summary>Hides the text and shows the icon; without a sprite nothing is visible.</summary>
    private void ShowIcon(Sprite? sprite)
    {
        Icon.Sprite = sprite;
        Icon.Object.Active = bg.Active = sprite != null;
        changeSizeRoot.Object.Active = false;
    }

    /// <returns>False for a text that shows nothing.</returns>
    private async Task<bool> FadeInText(string text)
    {
        ShowIcon(null);
        (group.Alpha, QTxt_talkDescT.Text, changeSizeRoot.Object.Active) = (0, text, true);
        await Wait.Frame(Use);
        var size = Vector2.Round(QTxt_talkDescT.Measure(WidestText), MidpointRounding.ToPositiveInfinity);
        if (size.X <= 0 || size.Y < LeastTextHeight)
            return false;
        changeSizeRoot.Size = size;
        _ = group.FadeTo(1, FadeSeconds);
        return true;
    }

    private async Task Stay(float seconds, float fadeSeconds, double secondsToVanish)
    {
        await Wait.Seconds((int)seconds, life: Use);
        _ = group.FadeTo(0, fadeSeconds);
        await Wait.Seconds(secondsToVanish, life: Use);
    }

    private void GoBack() => GameApp.GetUtility<PoolUtility>().Despawner(this);
}

namespace Kelvory.Game.Ui.Modules;

/// <summary>
/// Opens and closes a window with one of four animations, on real time, because a battle may have stopped game time.
/// </summary>
public sealed class Panel_QuickAnim : UIPanelModule
{
    private const float SlideLength = 1000;
    private const float StartScale = .7f;
    private const float Overshoot = 2;

    /// <summary>What moves or grows; the module's own object if there is none.</summary>
    [Optional] public SceneObject? anim_content;

    public AnimType open_anim_type;
    public float open_anim_duration = .2f;
    public AnimType close_anim_type;
    public float close_anim_duration = .2f;

    /// <summary>
    /// Real seconds in which the whole window also fades in and out, its backdrop too; 0 for not at all.
    /// </summary>
    public float veil_duration;

    private Vector2 restPosition;
    private Vector2 restScale;

    public enum AnimType
    {
        None,
        MoveFromBottom,
        MoveFromTop,
        Scale,

        /// <summary>Fades the module's own object from its current alpha; the template starts it at 0.</summary>
        Fade,
    }

    private SceneObject Content => anim_content ?? Object;

    public override void OnInit()
    {
        (restPosition, restScale) = (Content.LocalPosition, Content.LocalScale);
        Panel.OnOpenAct += UndoClosing;
    }

    public override Task OnOpenSync() => Task.WhenAll(FadeVeil(0, 1), Come());

    public override Task OnCloseSync() => Task.WhenAll(FadeVeil(1, 0), Go());

    private static async Task Play(Tween tween) => await tween.OnRealTime();

    private Task FadeVeil(float from, float to)
    {
        if (veil_duration <= 0)
            return Task.CompletedTask;
        Panel.CG.Alpha = from;
        return Play(Panel.CG.FadeTo(to, veil_duration));
    }

    private Task Come()
    {
        float seconds = open_anim_duration;
        switch (open_anim_type)
        {
            case AnimType.MoveFromBottom or AnimType.MoveFromTop:
                Content.LocalPosition = restPosition with { Y = Outside(open_anim_type) };
                return Play(Content.LocalMoveYTo(restPosition.Y, seconds));
            case AnimType.Scale:
                Content.LocalScale = restScale * StartScale;
                return Play(Content.ScaleTo(restScale, seconds).Ease(Ease.OutBack, Overshoot));
            case AnimType.Fade:
                return Play(CG.FadeTo(1, seconds));
            default:
                return Task.CompletedTask;
        }
    }

    private Task Go()
    {
        float seconds = close_anim_duration;
        switch (close_anim_type)
        {
            case AnimType.MoveFromBottom or AnimType.MoveFromTop:
                Content.LocalPosition = restPosition;
                return Play(Content.LocalMoveYTo(Outside(close_anim_type), seconds));
            case AnimType.Scale:
                return Play(Content.ScaleTo(0, seconds));
            case AnimType.Fade:
                return Play(CG.FadeTo(0, seconds));
            default:
                return Task.CompletedTask;
        }
    }

    private float Outside(AnimType type) =>
        restPosition.Y + (type == AnimType.MoveFromTop ? SlideLength : -SlideLength);

    /// <summary>
    /// Otherwise a window whose opening and closing animations differ would stay flat, transparent or off-screen. Runs
    /// before <see cref="OnOpenSync"/>, because the opener may scroll to a row: at scale 0 nothing can be measured.
    /// </summary>
    private void UndoClosing()
    {
        if (close_anim_type is AnimType.MoveFromBottom or AnimType.MoveFromTop)
            Content.LocalPosition = restPosition;
        else if (close_anim_type == AnimType.Scale)
            Content.LocalScale = restScale;
        else if (close_anim_type == AnimType.Fade && open_anim_type != AnimType.Fade)
            CG.Alpha = 1;
    }
}

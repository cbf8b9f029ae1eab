namespace Kelvory.Game.Ui.Modules;

/// <summary>Lets a window come and go in one of four ways, on real time: a battle may have stopped the other.</summary>
public sealed class Panel_QuickAnim : UIPanelModule, ISample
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

    private Vector2 restPosition;
    private Vector2 restScale;
    private Tween? playing;

    public enum AnimType
    {
        None,
        MoveFromBottom,
        MoveFromTop,
        Scale,

        /// <summary>Of the module's own object, from the alpha that it has: the template starts it at 0.</summary>
        Fade,
    }

    private SceneObject Content => anim_content ?? Object;

    public override void OnInit() => (restPosition, restScale) = (Content.LocalPosition, Content.LocalScale);

    public override Task OnOpenSync()
    {
        UndoClosing();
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

    public override Task OnCloseSync()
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

    public void ShowSample() => Object.Get<CanvasGroup>()?.Alpha = 1;

    private float Outside(AnimType type) =>
        restPosition.Y + (type == AnimType.MoveFromTop ? SlideLength : -SlideLength);

    /// <summary>A window that comes in another way than it went would else stay flat, clear or out of sight.</summary>
    private void UndoClosing()
    {
        playing?.Kill();
        if (close_anim_type is AnimType.MoveFromBottom or AnimType.MoveFromTop)
            Content.LocalPosition = restPosition;
        else if (close_anim_type == AnimType.Scale)
            Content.LocalScale = restScale;
        else if (close_anim_type == AnimType.Fade && open_anim_type != AnimType.Fade)
            CG.Alpha = 1;
    }

    private async Task Play(Tween tween) => await (playing = tween.OnRealTime());
}

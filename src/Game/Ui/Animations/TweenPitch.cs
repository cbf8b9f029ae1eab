namespace Kelvory.Game.Ui.Animations;

/// <summary>One animation as a template writes it down. <see cref="TweenAnims"/> plays lists of them.</summary>
[Record]
public sealed class TweenPitch
{
    private const string Upper = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const string Lower = "abcdefghijklmnopqrstuvwxyz";
    private const string Digits = "0123456789";

    public AnimationType animationType;
    public bool isActive = true;
    public float delay;
    public float duration = .1f;
    public Ease easeType = Ease.OutQuad;

    /// <summary>Counts for <see cref="Ease.Custom"/>.</summary>
    public Curve easeCurve = Curve.Straight;

    public LoopKind loopType;

    /// <summary>-1 for ever.</summary>
    public int loops = 1;

    /// <summary>The end value counts from where it starts. Colours and fades never do.</summary>
    public bool isRelative;

    /// <summary>Plays from the end value to the present one.</summary>
    public bool isFrom;

    public float endValueFloat;

    /// <summary>A place, a scale or a strength in x and y; an angle in z.</summary>
    public Vector3 endValueV3;

    public Vector2 endValueV2;
    public Color endValueColor = Color.White;
    public string endValueString = "";

    /// <summary>A scale or size takes <see cref="endValueFloat"/> for both axes.</summary>
    public bool optionalBool0;

    /// <summary>A shake fades out.</summary>
    public bool optionalBool1;

    /// <summary>The elasticity of a punch, the randomness of a shake.</summary>
    public float optionalFloat0;

    /// <summary>The vibrato of a punch or shake.</summary>
    public int optionalInt0;

    public RotationMode optionalRotationMode;
    public ScrambleMode optionalScrambleMode;

    /// <summary>The signs for <see cref="ScrambleMode.Custom"/>.</summary>
    public string optionalString = "";

    /// <summary>Raised when an animation of the custom kind starts.</summary>
    public event Action? customEvent;

    public enum AnimationType
    {
        None,

        /// <summary>From the anchors for a rectangle, in the scene for anything else.</summary>
        Move,
        LocalMove,
        Rotate,
        LocalRotate,
        Scale,
        Color,

        /// <summary>The canvas group if there is one, else the picture or text.</summary>
        Fade,
        Text,
        PunchPosition,
        PunchRotation,
        PunchScale,
        ShakePosition,
        ShakeRotation,
        ShakeScale,
        CameraBackgroundColor = 16,
        CameraOrthoSize = 18,
        UIWidthHeight = 21,
        Custom,
    }

    public enum RotationMode
    {
        /// <summary>The short way round.</summary>
        Fast,
        FastBeyond360,
        WorldAxisAdd,
        LocalAxisAdd,
    }

    public enum ScrambleMode
    {
        None,
        All,
        Uppercase,
        Lowercase,
        Numerals,
        Custom,
    }

    /// <summary>What is animated: the object, or the component of it that the kind needs.</summary>
    public SceneObject? targetGO { get; set; }

    private Vector2 EndXY => endValueV3.AsVector2();

    private string Scramble => optionalScrambleMode switch
    {
        ScrambleMode.All => Upper + Lower + Digits,
        ScrambleMode.Uppercase => Upper,
        ScrambleMode.Lowercase => Lower,
        ScrambleMode.Numerals => Digits,
        ScrambleMode.Custom => optionalString,
        _ => "",
    };

    /// <summary>A new tween that outlives its end; none if the target is missing or has nothing of this kind.</summary>
    public Tween? CreateTween(SceneObject context)
    {
        if (!targetGO.Exists())
        {
            Log.Warning($"{context}: an animation has no target and is left out.");
            return null;
        }

        var tween = Build(targetGO)?.For(targetGO).Delay(delay).Loops(loops, loopType).KeepAlive();
        tween = easeType == Ease.Custom ? tween?.Ease(easeCurve) : tween?.Ease(easeType);
        if (isRelative && animationType is not (AnimationType.Color or AnimationType.Fade))
            tween?.Relative();
        return isFrom ? tween?.From() : tween;
    }

    private Tween? Build(SceneObject one) => animationType switch
    {
        AnimationType.Move => one.Box?.SlideTo(EndXY, duration).Snapped() ?? one.MoveTo(EndXY, duration),
        // On the map a whole unit is a stride; only the user interface snaps.
        AnimationType.LocalMove when one.Box == null => one.LocalMoveTo(EndXY, duration),
        AnimationType.LocalMove => one.LocalMoveTo(EndXY, duration).Snapped(),
        AnimationType.Rotate => Turn(one, one.Parent?.Rotation ?? 0),
        AnimationType.LocalRotate => Turn(one, 0),
        AnimationType.Scale => one.ScaleTo(optionalBool0 ? new Vector2(endValueFloat) : EndXY, duration),
        AnimationType.Color => one.Get<Drawable>()?.TintTo(endValueColor, duration),
        AnimationType.Fade => one.Get<CanvasGroup>()?.FadeTo(endValueFloat, duration)
            ?? one.Get<Drawable>()?.FadeTo(endValueFloat, duration),
        AnimationType.Text => one.Get<Label>()?.TypeTo(endValueString, duration, Scramble),
        AnimationType.PunchPosition => one.PunchPosition(EndXY, duration, optionalInt0, optionalFloat0),
        AnimationType.PunchRotation => one.PunchRotation(endValueV3.Z, duration, optionalInt0, optionalFloat0),
        AnimationType.PunchScale => one.PunchScale(EndXY, duration, optionalInt0, optionalFloat0),
        AnimationType.ShakePosition => one.ShakePosition(EndXY, duration, optionalInt0, optionalFloat0, optionalBool1),
        AnimationType.ShakeRotation =>
            one.ShakeRotation(endValueV3.Z, duration, optionalInt0, optionalFloat0, optionalBool1),
        AnimationType.ShakeScale => one.ShakeScale(EndXY, duration, optionalInt0, optionalFloat0, optionalBool1),
        AnimationType.CameraBackgroundColor => one.Get<Camera>()?.BackgroundTo(endValueColor, duration),
        AnimationType.CameraOrthoSize => one.Get<Camera>()?.ZoomTo(endValueFloat, duration),
        AnimationType.UIWidthHeight =>
            one.Box?.ResizeTo(optionalBool0 ? new Vector2(endValueFloat) : endValueV2, duration),
        AnimationType.Custom => Tweens.Number(0f, 1f, duration, _ => { }).OnStart(() => customEvent?.Invoke()),
        _ => null,
    };

    private ValueTween<float> Turn(SceneObject one, float above) =>
        isRelative || optionalRotationMode >= RotationMode.WorldAxisAdd
            ? one.RotateTo(endValueV3.Z, duration).Relative()
            : optionalRotationMode == RotationMode.Fast
                ? one.TurnTo(endValueV3.Z - above, duration)
                : one.RotateTo(endValueV3.Z - above, duration);
}

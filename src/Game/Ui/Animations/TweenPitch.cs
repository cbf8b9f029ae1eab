namespace Kelvory.Game.Ui.Animations;

/// <summary>One animation as a template describes it. <see cref="TweenAnims"/> plays lists of them.</summary>
[Record]
public sealed class TweenPitch
{
    private const string Upper = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const string Lower = "abcdefghijklmnopqrstuvwxyz";
    private const string Digits = "0123456789";

    /// <summary>Derived classes come before their bases.</summary>
    private static readonly (Type Class, TargetType Kind)[] TargetTypes =
    [
        (typeof(Camera), TargetType.Camera), (typeof(CanvasGroup), TargetType.CanvasGroup),
        (typeof(Label), TargetType.Label), (typeof(Graphic), TargetType.Image), (typeof(Box), TargetType.Box),
        (typeof(Picture), TargetType.Picture), (typeof(Drawable), TargetType.Drawable),
        (typeof(SceneObject), TargetType.Object), (typeof(Component), TargetType.OtherComponent),
    ];

    public AnimationType animationType;

    /// <summary>If unset, the type of <see cref="target"/>; without a target, whatever suits the animation.</summary>
    public TargetType targetType;

    public bool isActive = true;

    /// <summary>False marks a record that is not finished. It builds nothing.</summary>
    public bool isValid = true;

    public float delay;
    public float duration = .1f;
    public Ease easeType = Ease.OutQuad;

    /// <summary>Used with <see cref="Ease.Custom"/>.</summary>
    public Curve easeCurve = Curve.Straight;

    public LoopKind loopType;

    /// <summary>-1 loops forever.</summary>
    public int loops = 1;

    /// <summary>Whether the end value is relative to the start. Ignored for colours and fades.</summary>
    public bool isRelative;

    /// <summary>Plays from the end value to the current one.</summary>
    public bool isFrom;

    public float endValueFloat;

    /// <summary>A position, a scale or a strength in x and y; an angle in z.</summary>
    public Vector3 endValueV3;

    public Vector2 endValueV2;
    public Color endValueColor = Color.White;
    public string endValueString = "";
    public Rect endValueRect;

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

    /// <summary>The characters for <see cref="ScrambleMode.Custom"/>.</summary>
    public string optionalString = "";

    /// <summary>Raised when an animation of the custom kind starts.</summary>
    public event Action? customEvent;

    public enum AnimationType
    {
        None,

        /// <summary>Moves a rectangle's anchored position, and any other object's position in the scene.</summary>
        Move,
        LocalMove,
        Rotate,
        LocalRotate,
        Scale,
        Color,

        /// <summary>The canvas group if there is one, else the image or label.</summary>
        Fade,
        Text,
        PunchPosition,
        PunchRotation,
        PunchScale,
        ShakePosition,
        ShakeRotation,
        ShakeScale,
        CameraAspect,
        CameraBackgroundColor,
        CameraOrthoSize = 18,

        /// <summary>The viewport in units of the screen.</summary>
        CameraPixelRect,

        /// <summary>The viewport in fractions of the screen.</summary>
        CameraRect,
        UIWidthHeight,
        Custom,
    }

    public enum TargetType
    {
        Unset = 0,
        Camera = 1,
        CanvasGroup = 2,
        Image = 3,
        Box = 5,
        Drawable = 6,
        Picture = 7,
        Label = 10,
        Object = 11,

        /// <summary>A component that cannot be animated.</summary>
        OtherComponent = 16,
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

    /// <summary>The animated object. Its tween ends with it.</summary>
    public SceneObject? targetGO { get; set; }

    /// <summary>The animated component. Null takes the one on <see cref="targetGO"/>.</summary>
    public Component? target { get; set; }

    /// <summary>The tween that was built last; null once it is killed.</summary>
    public Tween? tween { get => field is { IsAlive: true } ? field : null; private set; }

    public SceneObject? Context { get; private set; }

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

    /// <summary>The target kind of a component class; that of <see cref="SceneObject"/> is its position.</summary>
    public static TargetType TypeToTargetType(Type type) =>
        Array.Find(TargetTypes, entry => type.IsAssignableTo(entry.Class)).Kind;

    /// <summary>Builds the tween of an active record, unless its last one is still alive.</summary>
    /// <param name="context">The object whose component holds the record.</param>
    public void Init(SceneObject context)
    {
        Context = context;
        if (isActive)
            CreateTween(regenerate: false);
    }

    /// <summary>Builds <see cref="tween"/>, which outlives its end.</summary>
    /// <param name="regenerate">Kills a tween that is still alive instead of keeping it.</param>
    public void CreateTween(bool regenerate)
    {
        if (!isValid)
        {
            if (regenerate)
                Log.Warning($"{Context}: an animation is not valid and is left out.");
            return;
        }

        if (tween != null && !regenerate)
            return;
        tween?.Kill();
        if (!targetGO.Exists())
        {
            Log.Warning($"{Context}: an animation has no target and is left out.");
            return;
        }

        if (targetType == TargetType.Unset && target != null)
            targetType = TypeToTargetType(target.GetType());
        tween = Build(targetGO)?.For(targetGO).Delay(delay).Loops(loops, loopType).KeepAlive();
        tween = easeType == Ease.Custom ? tween?.Ease(easeCurve) : tween?.Ease(easeType);
        if (isRelative && animationType is not (AnimationType.Color or AnimationType.Fade))
            tween?.Relative();
        if (isFrom)
            tween?.From();
    }

    /// <summary>The component to animate; null if the target is of another kind.</summary>
    private T? Target<T>()
        where T : Component =>
        (target?.Object ?? targetGO!).Components.Prepend(target).OfType<T>()
            .FirstOrDefault(one => targetType == TargetType.Unset || targetType == TypeToTargetType(one.GetType()));

    /// <summary>The object of the target, for the kinds that move or turn it.</summary>
    private SceneObject? TargetObject() =>
        targetType is TargetType.Unset or TargetType.Box or TargetType.Object ? target?.Object ?? targetGO : null;

    private Tween? Build(SceneObject one) => animationType switch
    {
        AnimationType.Move => Target<Box>()?.SlideTo(EndXY, duration).Snapped()
            ?? TargetObject()?.MoveTo(EndXY, duration),
        // On the map one unit is a long distance, so only the user interface snaps to whole units.
        AnimationType.LocalMove when one.Box == null => one.LocalMoveTo(EndXY, duration),
        AnimationType.LocalMove => one.LocalMoveTo(EndXY, duration).Snapped(),
        AnimationType.Rotate when TargetObject() is { } turned => Turn(turned, turned.Parent?.Rotation ?? 0),
        AnimationType.LocalRotate => Turn(one, 0),
        AnimationType.Scale => one.ScaleTo(optionalBool0 ? new Vector2(endValueFloat) : EndXY, duration),
        AnimationType.Color => Target<Drawable>()?.TintTo(endValueColor, duration),
        AnimationType.Fade => Target<CanvasGroup>()?.FadeTo(endValueFloat, duration)
            ?? Target<Drawable>()?.FadeTo(endValueFloat, duration),
        AnimationType.Text => Target<Label>()?.TypeTo(endValueString, duration, Scramble),
        AnimationType.PunchPosition => TargetObject()?.PunchPosition(EndXY, duration, optionalInt0, optionalFloat0),
        AnimationType.PunchRotation => one.PunchRotation(endValueV3.Z, duration, optionalInt0, optionalFloat0),
        AnimationType.PunchScale => one.PunchScale(EndXY, duration, optionalInt0, optionalFloat0),
        AnimationType.ShakePosition =>
            TargetObject()?.ShakePosition(EndXY, duration, optionalInt0, optionalFloat0, optionalBool1),
        AnimationType.ShakeRotation =>
            one.ShakeRotation(endValueV3.Z, duration, optionalInt0, optionalFloat0, optionalBool1),
        AnimationType.ShakeScale => one.ShakeScale(EndXY, duration, optionalInt0, optionalFloat0, optionalBool1),
        AnimationType.CameraBackgroundColor => Target<Camera>()?.BackgroundTo(endValueColor, duration),
        AnimationType.CameraOrthoSize => Target<Camera>()?.ZoomTo(endValueFloat, duration),
        AnimationType.CameraAspect when Target<Camera>() is { } camera =>
            Tweens.To(() => camera.Aspect, value => camera.Aspect = value, endValueFloat, duration),
        AnimationType.CameraPixelRect when Target<Camera>() is { } camera =>
            Tweens.To(() => camera.ScreenArea, value => camera.ScreenArea = value, endValueRect, duration),
        AnimationType.CameraRect when Target<Camera>() is { } camera =>
            Tweens.To(() => camera.Viewport, value => camera.Viewport = value, endValueRect, duration),
        AnimationType.UIWidthHeight =>
            Target<Box>()?.ResizeTo(optionalBool0 ? new Vector2(endValueFloat) : endValueV2, duration),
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

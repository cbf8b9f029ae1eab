namespace Kelvory.Engine.Tween;

/// <summary>How a tween's progress depends on its time. Templates may give the numbers: keep the order.</summary>
public enum Ease
{
    /// <summary>Nothing chosen: the same as <see cref="OutQuad"/>.</summary>
    Unset,
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    InElastic,
    OutElastic,
    InOutElastic,
    InBack,
    OutBack,
    InOutBack,
    InBounce,
    OutBounce,
    InOutBounce,

    /// <summary>There, back and there again.</summary>
    Flash,
    InFlash,
    OutFlash,
    InOutFlash,

    /// <summary>At the end from the first moment.</summary>
    Jump,

    /// <summary>Follows a <see cref="Curve"/>; straight without one.</summary>
    Custom,
}

namespace Kelvory.Engine.Tween;

/// <summary>How one run of a tween follows the other.</summary>
public enum LoopKind
{
    /// <summary>Each begins at the start.</summary>
    Restart,

    /// <summary>Every other one goes backwards.</summary>
    Yoyo,

    /// <summary>Each begins where the last one ended.</summary>
    Incremental,
}

namespace Kelvory.Game.Ui.Modules;

/// <summary>Says how a group is meant to appear. Nothing plays it yet.</summary>
public sealed class CanvasGroupAnimation : Component
{
    public ShowAnimType showAnimType;
    [Optional] public CanvasGroup? CG;

    public enum ShowAnimType
    {
        Empty,
        MoveType,
        ScaleX,
        ScaleY,
        ScaleAll,
    }
}

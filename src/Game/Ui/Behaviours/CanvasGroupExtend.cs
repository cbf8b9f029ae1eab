namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Shows and hides a group, for both drawing and pointer input.</summary>
public static class CanvasGroupExtend
{
    public static void Show(this CanvasGroup group) =>
        (group.Alpha, group.BlocksPointer, group.Interactable) = (1, true, true);

    public static void Hide(this CanvasGroup group) =>
        (group.Alpha, group.BlocksPointer, group.Interactable) = (0, false, false);
}

namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Shows and hides a group, for the eye and for the pointer alike.</summary>
public static class CanvasGroupExtend
{
    public static void Show(this CanvasGroup group) =>
        (group.Alpha, group.BlocksPointer, group.Interactable) = (1, true, true);

    public static void Hide(this CanvasGroup group) =>
        (group.Alpha, group.BlocksPointer, group.Interactable) = (0, false, false);
}

/*
 * Draws one portrait, grey and with a lock until its hero is owned, and marks it if it is the
 * chosen one; HeadSelectContent attaches the action for a tap.
 */
namespace Kelvory.Game.Home.Profile;

/// <summary>One portrait to choose from.</summary>
public sealed class HeadUI : UIBase
{
    [Node(".")] public Button btn = null!;
    public Image icon = null!;
    public SceneObject lockTag = null!;
    public SceneObject selectedTag = null!;

    public HeadUICtrl.HeadData? Head { get; private set; }

    public void Show(HeadUICtrl.HeadData head, bool isSelected)
    {
        Head = head;
        (icon.Sprite, icon.Look) = (HeadUICtrl.GetSprite(head.IconName), head.IsUnlock() ? Look.Normal : Look.Grey);
        (lockTag.Active, selectedTag.Active) = (!head.IsUnlock(), isSelected);
    }
}

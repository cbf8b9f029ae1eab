/*
 * Brings one home button on screen into line with its rules: visibility first, then the lock, the
 * red point and the button's own drawing. A hidden button is left as it was.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Buttons;

/// <summary>Draws one button of the home screen from its rules.</summary>
internal static class HomeButtonPainter
{
    public static void Draw(HomeButton rules)
    {
        var look = rules.Look;
        var button = rules.Button.Object;
        button.Active = look != HomeButtonLook.Hidden;
        if (look == HomeButtonLook.Hidden)
            return;
        DrawLock(button, look == HomeButtonLook.Locked);

        bool isOpen = look == HomeButtonLook.Open;
        var redPoints = GameApp.GetSystem<RedPointSystem>();
        // A locked button passes false, which clears a red point from before.
        if (isOpen && rules.RedPointCount is { } count)
            redPoints.Check(button, count);
        else
            redPoints.Check(button, isOpen && rules.HasRedPoint);
        if (isOpen)
            rules.Draw();
    }

    private static void DrawLock(SceneObject button, bool isLocked)
    {
        // The lock's own visibility serves as the memory of the last state, so the grey is
        // switched only on a change.
        if (button.Find("lockTag") is not { } lockTag || lockTag.Active == isLocked)
            return;
        UIManager.It.SetIsGray(button.Find("normal")!, isLocked);
        lockTag.Active = isLocked;
        button.Find("plate")?.Active = !isLocked;
    }
}

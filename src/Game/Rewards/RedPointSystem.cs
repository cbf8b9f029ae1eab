using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.Rewards;

/// <summary>Sets the red point on an element: a plain one, or one with a number.</summary>
public sealed class RedPointSystem : GameSystem
{
    /// <summary>A template's preview has no root of the user interface, and so no red points.</summary>
    public void Check(IPlaced target, bool has) => UIManager.It?.SetRedpoint(target, has);

    public void Check(IPlaced target, Func<bool> test) => Check(target, test());

    public void Check(IPlaced target, Archor archor, Vector2 offset, Func<bool> test) =>
        UIManager.It.SetRedpoint(target, test(), archor, offset);

    /// <summary>Shows the count; no red point for 0 or less.</summary>
    public void Check(IPlaced target, int count) => UIManager.It.SetRedpoint(target, count);

    /// <inheritdoc cref="Check(IPlaced, int)"/>
    public void Check(IPlaced target, Func<int> countTest) => Check(target, countTest());

    /// <summary>Checks in the next frame, when the current change is complete, if the target still exists.</summary>
    public void Delay1FrameCheck(IPlaced target, Func<bool> test)
    {
        Later().Forget();

        async Task Later()
        {
            await Wait.Frame(target.Object.Life);
            Check(target, test);
        }
    }
}

using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.Rewards;

/// <summary>Sets the red dot that draws the eye to an element: a plain one, or one with a number.</summary>
public sealed class RedPointSystem : GameSystem
{
    /// <summary>A picture of a template is drawn without the root of the user interface, and so without dots.</summary>
    public void Check(IPlaced target, bool has) => UIManager.It?.SetRedpoint(target, has);

    public void Check(IPlaced target, Func<bool> test) => Check(target, test());

    public void Check(IPlaced target, Archor archor, Vector2 offset, Func<bool> test) =>
        UIManager.It.SetRedpoint(target, test(), archor, offset);

    /// <summary>Shows the count; no dot for 0 or less.</summary>
    public void Check(IPlaced target, int count) => UIManager.It.SetRedpoint(target, count);

    /// <inheritdoc cref="Check(IPlaced, int)"/>
    public void Check(IPlaced target, Func<int> countTest) => Check(target, countTest());

    /// <summary>Tests in the next frame, when a change that is under way is complete, if the target still is.</summary>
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

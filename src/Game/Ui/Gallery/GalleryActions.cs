using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Ui.Gallery;

/// <summary>What the buttons of the gallery do, so that the widgets can be tried by hand.</summary>
public sealed class GalleryActions : Component
{
    [Node("counters/coins/countT")] private RunningNumber coins = null!;
    [Node("buttons/grey")] private FuncButton grey = null!;

    private double earned;

    public void Earn() => coins.RunTo(earned = earned * 3 + 250, seconds: 1);

    protected override void OnCreate()
    {
        Earn();
        grey.SetGray(true);
    }
}

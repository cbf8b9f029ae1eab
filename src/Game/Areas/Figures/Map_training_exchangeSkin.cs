using Kelvory.Engine.Animation;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Figures;

/// <summary>Gives its object's figure a fixed skin once the game has started, overriding the era's skin.</summary>
public sealed class Map_training_exchangeSkin : Component
{
    public string setSkin = "";

    protected override void OnStart() => Exchange().Forget();

    private async Task Exchange()
    {
        await Wait.Until(static () => Startup.Inited, Life);
        if (Object.Get<Figure>() is not { } figure)
            return;
        if (!figure.HasSkin(setSkin))
        {
            Log.Error($"{Object.Path} wears \"{figure.Skin}\" and has no skin \"{setSkin}\".");
            return;
        }

        figure.Skin = setSkin;
        figure.ResetSlots();
    }
}

namespace Kelvory.Game.Areas;

/// <summary>The root of the home base in the scene.</summary>
public sealed class Factory : Component
{
    /// <summary>None before the base is entered and while one era gives way to the next.</summary>
    public static Factory? It { get; private set; }

    protected override void OnCreate() => It = this;

    protected override void OnDestroy()
    {
        if (It == this)
            It = null;
    }
}

namespace Kelvory.Game.Home.Labels;

/// <summary>A label that shows the state of a T.</summary>
public abstract class HeadUIBase<T> : HeadUIBase
{
    public abstract void RefreshView(T target);
}

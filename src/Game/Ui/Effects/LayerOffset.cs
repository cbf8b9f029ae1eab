namespace Kelvory.Game.Ui.Effects;

/// <summary>Moves all that is drawn in its tree to the front or the back of the map, when it starts.</summary>
public sealed class LayerOffset : Component
{
    public int offset;

    public void Apply()
    {
        foreach (var drawable in Object.AllBelow<Drawable>())
            drawable.Order += offset;
    }

    public void ApplyAndDestroyThis()
    {
        Apply();
        Object.Remove(this);
    }

    protected override void OnStart() => Apply();
}

namespace Kelvory.Game.Ui.Effects;

/// <summary>Offsets the sorting order of everything in its tree, when it starts.</summary>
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

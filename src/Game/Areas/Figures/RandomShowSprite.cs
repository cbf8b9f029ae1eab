namespace Kelvory.Game.Areas.Figures;

/// <summary>Gives the renderer on its object a random one of several sprites.</summary>
public sealed class RandomShowSprite : Component
{
    public List<Sprite> sprites = [];

    protected override void OnStart()
    {
        if (sprites.Count > 0)
            Object.Get<Picture>()?.Sprite = sprites[Chance.Range(0, sprites.Count)];
    }
}
